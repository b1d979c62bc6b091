import { isRecord } from '@utils/records';

/** Why a call brought no success; the first three come with an answer, the others without. */
export type Problem =
  /** The backend itself has said no, and why. */
  | 'REFUSED'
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

/** One that lacks the body that was asked for is a failure. */
export const withBody = <Body>(response: ApiResponse<Body | null | undefined>): ApiResponse<Body> => {
  if (!response.ok) return response;
  const { data } = response;
  return data === null || data === undefined
    ? { ...response, ok: false, problem: 'UNREADABLE_ANSWER' }
    : { ...response, data };
};

/** Whether the backend has said no. All other failures may be gone in a minute. */
export const isRefusal = (problem: unknown) => problem === ('REFUSED' satisfies Problem);

/** Why the backend refused a call. */
export interface ApiError {
  /** A number of the backend's, or a name of the user directory's. */
  code?: number | string;
  /** The code's name, by which the app decides what to do. */
  description?: string;
  /** A text; for rejected lines of the cart a record that lists them. */
  message?: unknown;
  /** What the sentence for the customer is filled with. */
  metadata?: Readonly<Record<string, unknown>> | null;
}

const isError = (value: unknown): value is ApiError => isRecord(value) && Boolean(value.code);

/** The error record in a failed answer's body. Its code may come as a text. */
export const errorRecordOf = (data: unknown): ApiError | undefined => {
  const record = [data, isRecord(data) ? data.errors : undefined].find(isError);
  return record && { ...record, code: Number(record.code) || record.code };
};

/** Statuses that speak of the way to the backend: a time-out, a request too early, one too many, a closed door. */
const OF_THE_WAY: readonly number[] = [408, 425, 429, 503];

/** A refusal is known by its error record, whatever its status: servers on the way have bodies of their own. */
export const problemOf = (status: number, data: unknown): Problem => {
  if (!OF_THE_WAY.includes(status) && errorRecordOf(data)) return 'REFUSED';
  return status >= 500 ? 'SERVER_ERROR' : 'CLIENT_ERROR';
};

/** Whether the backend has refused a call for this reason, whatever the status. */
export const isRefusedFor = (response: ApiResponse, description: string) =>
  !response.ok && isRefusal(response.problem) && errorRecordOf(response.data)?.description === description;

/** Whether the backend itself has answered. Without that nobody knows what has become of a request. */
export const isAnswered = (response: ApiResponse) => response.ok || isRefusal(response.problem);
