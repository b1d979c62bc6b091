import { Reply } from './reply';

interface ErrorRecord {
  code: number;
  description: string;
  message?: unknown;
  metadata?: Record<string, unknown>;
}

/** An answer that ends a call early: throw it from any depth of a rule or handler. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly record: ErrorRecord,
  ) {
    super(`${record.code} ${record.description}`);
  }

  toReply() {
    return new Reply(this.status, this.record);
  }
}

/** `details.message` is a text for the reader, except where the app expects a record there. */
export function refuse(
  status: number,
  code: number,
  description: string,
  details: Pick<ErrorRecord, 'message' | 'metadata'> = {},
): never {
  throw new Refusal(status, { code, description, message: description, ...details });
}

export const refuseField = (message: string, status = 400) =>
  refuse(status, 1001, 'FIELD_VALIDATION_ERROR', { message });

export const notFound = (message = 'Not found') => refuse(404, 1002, 'NOT_FOUND', { message });

/** The record, or a 404 that names what is missing. */
export const found = <T>(record: T | undefined, name = 'record'): T => record ?? notFound(`Unknown ${name}`);

/** Converts any thrown error to a refusal. Errors of this program are also shown in the terminal. */
export function asRefusal(error: unknown) {
  if (error instanceof Refusal) return error;
  console.error(error);
  const message = `Fault of the backend: ${error instanceof Error ? error.message : error}`;
  return new Refusal(500, { code: 9999, description: 'DEFAULT_ERROR', message });
}
