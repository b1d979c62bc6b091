import type { ApiResponse } from '@services/http/response';
import type { RootState } from '../rootState';

/** An action that the reducers see. `target` names the key of the slice that it is about. */
export interface PlainAction {
  readonly type: string;
  readonly target?: string;
  readonly payload?: unknown;
  readonly [field: string]: unknown;
}

export type Thunk<Result = void> = (dispatch: Dispatch, getState: () => RootState) => Result;

/**
 * Steps of a fetch that a caller may add or replace. `withPreFetch`, `withSuccess` and `withFailure` run in
 * place of the plain dispatches; the post hooks run after them. `withSuccess` decides by its result whether
 * `withPostSuccess` runs: a falsy result skips it, a promise counts as truthy. Nobody waits for a hook.
 */
export interface FetchHooks<Body> {
  withPreFetch?: (dispatch: Dispatch) => void;
  /** Whether the call succeeded; without it, the answer's `ok` decides. */
  withOutcome?: (response: ApiResponse<Body>) => boolean;
  withSuccess?: FetchHook<Body, unknown>;
  withPostSuccess?: FetchHook<Body, void | Promise<void>>;
  withFailure?: FetchHook<Body, void | Promise<void>>;
  withPostFailure?: FetchHook<Body, void | Promise<void>>;
}

type FetchHook<Body, Result> = (dispatch: Dispatch, response: ApiResponse<Body>, state: RootState) => Result;

/**
 * One backend call whose result ends in the store: `TYPE` marks `target` as loading, `TYPE_SUCCESS` stores
 * the result under it, `TYPE_FAILURE` the error. The chain takes every action with a `service` for one.
 */
export interface FetchAction<Body = unknown, Argument = void> {
  type?: string;
  target?: string;
  service: (argument: Argument) => Promise<ApiResponse<Body>>;
  /** The service's argument, or how to find it in the state after the loading step. */
  payload?: Argument | ((state: RootState) => Argument);
  /** What to store; the answer's body when left out. */
  successSelector?: (response: ApiResponse<Body>) => unknown;
  /** What to store as the error; the answer's `problem` when left out. */
  failureSelector?: (response: ApiResponse<Body>) => unknown;
  /** Asked when the answer comes: if it no longer matters, neither its success nor its failure is handled. */
  isOvertaken?: () => boolean;
  injections?: FetchHooks<Body>;
}

export interface Dispatch {
  <Result>(thunk: Thunk<Result>): Result;
  /** Settles once the answer has come and every step and hook has been called. */
  <Body, Argument>(action: FetchAction<Body, Argument>): Promise<void>;
  <Action extends PlainAction>(action: Action): Action;
}
