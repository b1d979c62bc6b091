import { isRecord } from '@utils/records';

/** Why a call failed. The first three problems come with an answer, the others without one. */
export type Problem =
  /** The backend has refused the call, and says why. */
  | 'REFUSED'
  | 'CLIENT_ERROR'
  | 'SERVER_ERROR'
  | 'TIMEOUT_ERROR'
  | 'CONNECTION_ERROR'
  | 'NETWORK_ERROR'
  | 'CANCEL_ERROR'
  /** An answer has arrived, but can't be read. */
  | 'UNREADABLE_ANSWER';

/** An error of the user directory. Its `code` is a name such as "NotAuthorizedException". */
export interface DirectoryProblem {
  code: string;
  message: string;
}

interface Answer {
  /** The HTTP status; absent if there was no answer, or if it came from the user directory. */
  status?: number;
  /** The answer's headers, with names in small letters. */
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

/** The result of every backend call. Calls never throw. */
export type ApiResponse<Body = unknown> = Success<Body> | Failure;

/** Converts the body of a successful answer. */
export const mapData = <Body, Mapped>(
  response: ApiResponse<Body>,
  map: (data: Body) => Mapped,
): ApiResponse<Mapped> => (response.ok ? { ...response, data: map(response.data) } : response);

/** Turns a success without a body into a failure. */
export const withBody = <Body>(response: ApiResponse<Body | null | undefined>): ApiResponse<Body> => {
  if (!response.ok) return response;
  const { data } = response;
  return data === null || data === undefined
    ? { ...response, ok: false, problem: 'UNREADABLE_ANSWER' }
    : { ...response, data };
};

/** Whether the backend has refused the call. Any other failure may be temporary. */
export const isRefusal = (problem: unknown) => problem === ('REFUSED' satisfies Problem);

/** The backend's error record. */
export interface ApiError {
  /** The backend's number or the user directory's name for the error. */
  code?: number | string;
  /** The error's name, by which the app decides how to react. */
  description?: string;
  /** A text or, if lines of the cart were rejected, a record that lists them. */
  message?: unknown;
  /** The values that are inserted into the customer's sentence. */
  metadata?: Readonly<Record<string, unknown>> | null;
}

const isError = (value: unknown): value is ApiError => isRecord(value) && Boolean(value.code);

/** Reads the error record from a failed answer's body. Its code may be sent as a text. */
export const errorRecordOf = (data: unknown): ApiError | undefined => {
  const record = [data, isRecord(data) ? data.errors : undefined].find(isError);
  return record && { ...record, code: Number(record.code) || record.code };
};

/**
 * The statuses that come from the connection and not from the backend itself: a time-out, a request too early, too many
 * requests, and an unavailable service.
 */
const OF_THE_WAY: readonly number[] = [408, 425, 429, 503];

/**
 * Classifies a failed answer. Only an error record proves that the backend has refused, because proxies use the same
 * statuses with other bodies.
 */
export const problemOf = (status: number, data: unknown): Problem => {
  if (!OF_THE_WAY.includes(status) && errorRecordOf(data)) return 'REFUSED';
  return status >= 500 ? 'SERVER_ERROR' : 'CLIENT_ERROR';
};

/** Whether the backend has refused the call with this error, whatever the HTTP status. */
export const isRefusedFor = (response: ApiResponse, description: string) =>
  !response.ok && isRefusal(response.problem) && errorRecordOf(response.data)?.description === description;

/** Whether the backend itself has answered. Otherwise nobody knows whether the request was processed. */
export const isAnswered = (response: ApiResponse) => response.ok || isRefusal(response.problem);
