/** Why a call brought no success; the first two come with an answer, the others without. */
export type Problem =
  | 'CLIENT_ERROR'
  | 'SERVER_ERROR'
  | 'TIMEOUT_ERROR'
  | 'CONNECTION_ERROR'
  | 'NETWORK_ERROR'
  | 'CANCEL_ERROR';

/** Why the user directory refused something: `code` is a name such as "NotAuthorizedException". */
export interface DirectoryProblem {
  code: string;
  message: string;
}

/** What every backend call resolves with. No call throws. */
export interface ApiResponse<Body = unknown> {
  ok: boolean;
  /** Absent when no answer came. */
  status?: number;
  problem?: Problem | DirectoryProblem | null;
  /** The answer's body; on a failure, usually an error record in place of it. */
  data?: Body;
  /** The answer's headers, names in lower case. */
  headers?: Readonly<Record<string, string>>;
}
