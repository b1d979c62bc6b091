import type { ApiResponse } from '@services/http/response';
import type { Middleware } from 'redux';
import type { RootState } from '../rootState';
import type { Dispatch, FetchAction, Thunk } from './actions';

type AnyFetch = FetchAction<unknown, unknown>;

const isFetchAction = (action: unknown): action is AnyFetch =>
  typeof action === 'object' &&
  action !== null &&
  'service' in action &&
  typeof action.service === 'function';

const argumentOf = ({ payload }: AnyFetch, state: RootState): unknown =>
  typeof payload === 'function' ? payload(state) : payload;

const startLoading = ({ type, target, injections }: AnyFetch, dispatch: Dispatch) => {
  if (injections?.withPreFetch) injections.withPreFetch(dispatch);
  else if (type) dispatch(target ? { type, target } : { type });
};

/** Stores a result under the target, if the action names both a type and a target. */
const store = (
  dispatch: Dispatch,
  { type, target }: AnyFetch,
  companion: 'SUCCESS' | 'FAILURE',
  payload: () => unknown,
) => {
  if (type && target) dispatch({ type: `${type}_${companion}`, target, payload: payload() });
  return true;
};

const succeed =
  (action: AnyFetch, response: ApiResponse): Thunk =>
  (dispatch, getState) => {
    const { successSelector = ({ data }) => data, injections = {} } = action;
    const succeeded = injections.withSuccess
      ? injections.withSuccess(dispatch, response, getState())
      : store(dispatch, action, 'SUCCESS', () => successSelector(response));
    if (succeeded) injections.withPostSuccess?.(dispatch, response, getState());
  };

const fail =
  (action: AnyFetch, response: ApiResponse): Thunk =>
  (dispatch, getState) => {
    const { failureSelector = ({ problem }) => problem, injections = {} } = action;
    if (injections.withFailure) injections.withFailure(dispatch, response, getState());
    else store(dispatch, action, 'FAILURE', () => failureSelector(response));
    injections.withPostFailure?.(dispatch, response, getState());
  };

const runFetch =
  (action: AnyFetch): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    startLoading(action, dispatch);
    const response = await action.service(argumentOf(action, getState()));
    if (action.isOvertaken?.()) return;
    const succeeded = action.injections?.withOutcome?.(response) ?? response.ok;
    dispatch(succeeded ? succeed(action, response) : fail(action, response));
  };

/** Turns an action with a `service` into its sequence of steps, which run through the whole chain. */
export const fetchMiddleware: Middleware<unknown, RootState, Dispatch> =
  ({ dispatch }) =>
  next =>
  action =>
    isFetchAction(action) ? dispatch(runFetch(action)) : next(action);
