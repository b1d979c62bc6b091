/*
 * Holds the latest calls in memory, and provides the functions that shorten secrets before a call
 * is recorded. Entries are kept by reference, so their creator can still complete them.
 */
import { matchesPath } from './faults';

const KEPT = 2000;

export interface LogEntry {
  country: string;
  time: string;
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  body: unknown;
  status: number | null;
  marks: string[];
}

/**
 * Most words match anywhere in a name, but the token names must match whole: `id_token` is hidden,
 * `token_use` is not.
 */
const secrets =
  /password|cvc|card_number|secret_block|signature|code_verifier|confirmationcode|^(access|refresh|id)?_?token(_ws)?$/i;

/** Returns the end of a secret: enough to distinguish two, but not to use one. */
const hint = (text: string) => `…${text.length > 12 ? text.slice(-4) : ''}`;

export function withoutSecrets(value: unknown, name = ''): unknown {
  // Items of a list are judged by the list's name, whereas fields of an object are judged by their
  // own.
  if (Array.isArray(value)) return value.map(item => withoutSecrets(item, name));
  if (typeof value === 'object' && value !== null) {
    return Object.fromEntries(Object.entries(value).map(([key, item]) => [key, withoutSecrets(item, key)]));
  }
  if (typeof value !== 'string') return value;
  return secrets.test(name) ? hint(value) : value;
}

const headerSecrets = /^(authorization|x-job-authorization|cookie)$/;

export const safeHeaders = (headers: Record<string, string>) =>
  Object.fromEntries(
    Object.entries(headers).map(([name, value]) => [name, headerSecrets.test(name) ? hint(value) : value]),
  );

/** The log of the app's requests, oldest first. */
export class RequestLog {
  private entries: LogEntry[] = [];

  add(entry: LogEntry) {
    this.entries.push(entry);
    // The 2001st entry removes the oldest 500 at once, which leaves 1501.
    if (this.entries.length > KEPT) this.entries.splice(0, KEPT / 4);
  }

  list(country: string, path?: string) {
    return this.entries.filter(
      entry => entry.country === country && (path === undefined || matchesPath(path, entry.path)),
    );
  }

  clear() {
    this.entries = [];
  }
}
