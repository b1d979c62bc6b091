import type { ApiResponse, Failure, Success } from '@services/http/response';
import type { AppAction, RootState } from '../rootState';
import type { FetchKind } from './fetches';

export type Thunk<Result = void> = (dispatch: Dispatch, getState: () => RootState) => Result;

/**
 * Steps of a fetch that a caller can add or replace. `withPreFetch`, `withSuccess` and `withFailure` replace the normal
 * dispatches; the post hooks run after them. `withPostSuccess` only runs if `withSuccess` returns a truthy value, and a
 * promise counts as truthy. Hooks aren't awaited.
 */
export interface FetchHooks<Body> {
  withPreFetch?: (dispatch: Dispatch) => void;
  /** Replaces the answer, for instance if a refusal is as good as a success. */
  withOutcome?: (response: ApiResponse<Body>) => ApiResponse<Body>;
  withSuccess?: (dispatch: Dispatch, response: Success<Body>, state: RootState) => unknown;
  withPostSuccess?: (dispatch: Dispatch, response: Success<Body>, state: RootState) => unknown;
  withFailure?: FailureHook;
  withPostFailure?: FailureHook;
}

type FailureHook = (dispatch: Dispatch, response: Failure, state: RootState) => unknown;

/** A backend call whose result is stored in the state. The functions of `fetchesOf` create it. */
export interface FetchAction<Body = unknown, Argument = void> {
  readonly kind: FetchKind;
  service: (argument: Argument) => Promise<ApiResponse<Body>>;
  /**
   * The service's argument, or a function that reads it from the state after loading has begun. If the function's
   * result has changed when the answer arrives, the service is called again.
   */
  payload?: Argument | ((state: RootState) => Argument);
  /** Selects the value to store; by default the answer's body. */
  successSelector?: (response: Success<Body>, state: RootState) => unknown;
  /** Selects the error to store; by default the answer's `problem`. */
  failureSelector?: (response: Failure) => unknown;
  /** The part of the target that a reading concerns. Readings of other parts don't replace it. */
  part?: string | number;
  /**
   * Whether the customer no longer needs the answer. It is checked when the answer arrives, and then nothing happens.
   */
  isAbandoned?: () => boolean;
  injections?: FetchHooks<Body>;
}

export interface Dispatch {
  <Result>(thunk: Thunk<Result>): Result;
  /**
   * Runs a fetch, and returns its answer after all steps and hooks have been called. If a newer reading has replaced
   * this one, its answer is returned; if the fetch was abandoned, the result is null.
   */
  <Body, Argument>(fetch: FetchAction<Body, Argument>): Promise<ApiResponse<Body> | null>;
  <Action extends AppAction>(action: Action): Action;
}
