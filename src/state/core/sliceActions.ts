import type { ApiResponse } from '@services/http/response';
import type { FetchAction } from './actions';

type Key<State> = keyof State & string;

/** A fetch whose selected result must fit its target. */
type SliceFetch<State, Target extends Key<State>, Body, Argument> = Omit<
  FetchAction<Body, Argument>,
  'target' | 'successSelector'
> & { target: Target } & ([Body] extends [State[Target]]
    ? { successSelector?: (response: ApiResponse<Body>) => State[Target] }
    : { successSelector: (response: ApiResponse<Body>) => State[Target] });

/**
 * Makers of a slice's actions that check `target` and `payload` against its state:
 * `const { set, fetch } = sliceActions<SettingsState>()`.
 */
export const sliceActions = <State extends object>() => ({
  set: <Target extends Key<State>>(type: string, target: Target, payload: State[Target]) => ({
    type,
    target,
    payload,
  }),
  fetch: <Target extends Key<State>, Body, Argument = void>(
    action: SliceFetch<State, Target, Body, Argument>,
  ): FetchAction<Body, Argument> => action as FetchAction<Body, Argument>,
});
