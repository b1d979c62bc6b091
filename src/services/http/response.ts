import { isRecord } from '@utils/records';

/** Why a call brought no success; the first two come with an answer, the others without. */
export type Problem =
  | 'CLIENT_ERROR'
  | 'SERVER_ERROR'
  | 'TIMEOUT_ERROR'
  | 'CONNECTION_ERROR'
  | 'NETWORK_ERROR'
  | 'CANCEL_ERROR'
  /** The answer came, but isn't what was asked for. */
  | 'UNREADABLE_ANSWER';

/** Why the user directory refused something: `code` is a name such as "NotAuthorizedException". */
export interface DirectoryProblem {
  code: string;
  message: string;
}

interface Answer {
  /** Absent when no answer came, or when it came from the user directory. */
  status?: number;
  /** The answer's headers, names in lower case. */
  headers?: Readonly<Record<string, string>>;
}

export interface Success<Body = unknown> extends Answer {
  ok: true;
  data: Body;
}

export interface Failure extends Answer {
  ok: false;
  problem: Problem | DirectoryProblem;
  /** The answer's body, usually an error record. */
  data?: unknown;
}

/** What every backend call resolves with. No call throws. */
export type ApiResponse<Body = unknown> = Success<Body> | Failure;

/** The response with another body, where there is one. */
export const mapData = <Body, Mapped>(
  response: ApiResponse<Body>,
  map: (data: Body) => Mapped,
): ApiResponse<Mapped> => (response.ok ? { ...response, data: map(response.data) } : response);

/** Whether the backend has said no. All other failures may be gone in a minute. */
export const isRefusal = (problem: unknown) => problem === ('CLIENT_ERROR' satisfies Problem);

/** Why the backend refused a call. */
export interface ApiError {
  code?: number | string;
  /** The code's name, by which the app decides what to do. */
  description?: string;
  /** A text; for rejected lines of the cart a record that lists them. */
  message?: unknown;
  /** What the sentence for the customer is filled with. */
  metadata?: Readonly<Record<string, unknown>> | null;
}

const isError = (value: unknown): value is ApiError => isRecord(value) && Boolean(value.code);

/** The error record in a failed answer's body. */
export const errorRecordOf = (data: unknown): ApiError | undefined =>
  [data, isRecord(data) ? data.errors : undefined].find(isError);

/** Statuses that speak of the way to the backend, whoever sends them: a time-out, a request too early, one too many. */
const OF_THE_WAY: readonly (number | undefined)[] = [408, 425, 429];

/**
 * Whether the backend itself has answered. Without that nobody knows what has become of a request: servers on the way
 * have statuses and bodies of their own for their failures, but no error record.
 */
export const isAnswered = (response: ApiResponse) =>
  response.ok || (!OF_THE_WAY.includes(response.status) && errorRecordOf(response.data) !== undefined);
