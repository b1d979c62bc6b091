import type { ApiResponse, Failure, Success } from '@services/http/response';
import type { AppAction, RootState } from '../rootState';
import type { FetchKind } from './fetches';

export type Thunk<Result = void> = (dispatch: Dispatch, getState: () => RootState) => Result;

/**
 * Steps of a fetch that a caller may add or replace. `withPreFetch`, `withSuccess` and `withFailure` run in
 * place of the plain dispatches; the post hooks run after them. `withSuccess` decides by its result whether
 * `withPostSuccess` runs: a falsy result skips it, a promise counts as truthy. Nobody waits for a hook.
 */
export interface FetchHooks<Body> {
  withPreFetch?: (dispatch: Dispatch) => void;
  /** Gives the answer that counts in place of the one that came, such as a refusal that is as good as a success. */
  withOutcome?: (response: ApiResponse<Body>) => ApiResponse<Body>;
  withSuccess?: (dispatch: Dispatch, response: Success<Body>, state: RootState) => unknown;
  withPostSuccess?: (dispatch: Dispatch, response: Success<Body>, state: RootState) => unknown;
  withFailure?: FailureHook;
  withPostFailure?: FailureHook;
}

type FailureHook = (dispatch: Dispatch, response: Failure, state: RootState) => unknown;

/** One backend call whose result ends in the store, as the makers of `fetchesOf` give it. */
export interface FetchAction<Body = unknown, Argument = void> {
  readonly kind: FetchKind;
  service: (argument: Argument) => Promise<ApiResponse<Body>>;
  /**
   * The service's argument, or how to find it in the state after the loading step. Where that has changed when the
   * answer comes, the service is asked once more.
   */
  payload?: Argument | ((state: RootState) => Argument);
  /** What to store; the answer's body when left out. */
  successSelector?: (response: Success<Body>, state: RootState) => unknown;
  /** What to store as the error; the answer's `problem` when left out. */
  failureSelector?: (response: Failure) => unknown;
  /** Which part of the target a reading is about; readings of other parts don't overtake it. */
  part?: string | number;
  /** Asked when the answer comes: whether the customer has given up what it was for. Then nothing happens. */
  isAbandoned?: () => boolean;
  injections?: FetchHooks<Body>;
}

export interface Dispatch {
  <Result>(thunk: Thunk<Result>): Result;
  /**
   * Gives the answer that counted, once every step and hook has been called: that of a newer reading, where one has
   * overtaken it, and null where it was abandoned.
   */
  <Body, Argument>(fetch: FetchAction<Body, Argument>): Promise<ApiResponse<Body> | null>;
  <Action extends AppAction>(action: Action): Action;
}
