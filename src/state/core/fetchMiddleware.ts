import { crashReporter } from '@platform/crashReporter';
import type { Middleware } from '@reduxjs/toolkit';
import type { ApiResponse, Failure, Success } from '@services/http/response';
import { compareTwoObjects } from '@utils/records';
import { endsSession } from '../rootReducer';
import type { AppAction, RootState } from '../rootState';
import type { Dispatch, FetchAction, Thunk } from './actions';
import type { FetchStep, Step } from './fetches';
import { createRecords } from './records';

type AnyFetch = FetchAction<unknown, unknown>;

/** A fetch that is running. */
interface Request extends AnyFetch {
  /** Whether a newer request for the same target is running, so that the target still loads. */
  isOvertaken: () => boolean;
}

const isFetchAction = (action: unknown): action is AnyFetch =>
  typeof action === 'object' && action !== null && 'service' in action && 'kind' in action;

/** The key of the state's value that a fetch concerns. */
const recordOf = ({ kind, part }: AnyFetch, target = kind.target) =>
  `${kind.family}/${target ?? kind.type}/${part ?? ''}`;

const argumentOf = ({ payload }: AnyFetch, state: RootState): unknown =>
  typeof payload === 'function' ? payload(state) : payload;

/** Reports an answer that can't be read, and returns a failure. */
const unreadable = (error: unknown): Failure => {
  crashReporter.report(error);
  return { ok: false, problem: 'UNREADABLE_ANSWER' };
};

/** Stores the result, or lets the caller's hook do it. Returns whether the post hook should run. */
const store =
  (request: Request, response: Success): Thunk<unknown> =>
  (dispatch, getState) => {
    const { kind, successSelector = ({ data }) => data, injections } = request;
    if (injections?.withSuccess) {
      dispatch(tell(request, kind.settled()));
      return injections.withSuccess(dispatch, response, getState());
    }
    const payload = successSelector(response, getState());
    if (kind.target) dispatch(tell(request, kind.success(payload as never)));
    return true;
  };

const succeed =
  (request: Request, response: Success): Thunk<ApiResponse> =>
  (dispatch, getState) => {
    let followed: unknown;
    try {
      followed = dispatch(store(request, response));
    } catch (error) {
      return dispatch(fail(request, unreadable(error)));
    }
    if (followed) request.injections?.withPostSuccess?.(dispatch, response, getState());
    return response;
  };

const fail =
  (request: Request, response: Failure): Thunk<ApiResponse> =>
  (dispatch, getState) => {
    const { kind, failureSelector = ({ problem }) => problem, injections = {} } = request;
    if (injections.withFailure) {
      dispatch(tell(request, kind.settled()));
      injections.withFailure(dispatch, response, getState());
    } else if (kind.target) dispatch(tell(request, kind.failure(failureSelector(response))));
    injections.withPostFailure?.(dispatch, response, getState());
    return response;
  };

/** Dispatches a step. Its type fits the slice, because that was checked where the fetch was created. */
const tell =
  ({ isOvertaken }: Request, step: FetchStep<string, Step>): Thunk =>
  dispatch => {
    dispatch((isOvertaken() ? { ...step, isOvertaken: true } : step) as AppAction);
  };

/** Runs a fetch as a sequence of actions, each of which passes through all middleware. */
export const fetchMiddleware: Middleware<unknown, RootState, Dispatch> = ({ dispatch, getState }) => {
  const records = createRecords();
  const newestRequests = new Map<string, AnyFetch>();
  const newestReadings = new Map<string, Promise<ApiResponse | null>>();
  let sessions = 0;
  const userId = () => getState().auth.currentUser?.id;

  const ask = (action: AnyFetch, request: () => Promise<ApiResponse>): Promise<ApiResponse | null> => {
    const { changes } = action.kind;
    return changes
      ? records.change(
          changes.map(target => recordOf(action, target)),
          request,
        )
      : records.read(recordOf(action), request);
  };

  const run = async (action: AnyFetch): Promise<ApiResponse | null> => {
    const { kind, injections = {}, isAbandoned } = action;
    const target = `${kind.family}/${kind.target}`;
    const request: Request = { ...action, isOvertaken: () => newestRequests.get(target) !== request };
    newestRequests.set(target, request);
    const [session, user] = [sessions, userId()];
    const isInVain = () =>
      (kind.scope !== 'everybody' && session !== sessions) ||
      (kind.scope === 'customer' && user !== undefined && user !== userId()) ||
      isAbandoned?.();
    if (injections.withPreFetch) injections.withPreFetch(dispatch);
    else dispatch(tell(request, kind.start()));
    let asked: unknown;
    const response = await ask(action, async () => {
      try {
        asked = argumentOf(action, getState());
        return await action.service(asked);
      } catch (error) {
        return unreadable(error);
      }
    });
    // If a newer reading has replaced this one, the caller receives its answer.
    if (!response) return isInVain() ? null : (newestReadings.get(recordOf(action)) ?? null);
    if (isInVain()) {
      dispatch(tell(request, kind.settled()));
      return null;
    }
    if (!compareTwoObjects(argumentOf(action, getState()), asked)) return start(action);
    const outcome = injections.withOutcome?.(response) ?? response;
    return dispatch(outcome.ok ? succeed(request, outcome) : fail(request, outcome));
  };

  const start = (action: AnyFetch) => {
    const running = run(action);
    if (!action.kind.changes) newestReadings.set(recordOf(action), running);
    return running;
  };

  return next => action => {
    if (isFetchAction(action)) return start(action);
    if (endsSession(action)) sessions += 1;
    return next(action);
  };
};
