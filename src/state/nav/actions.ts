import type { RouteName } from '@constants/routes';
import type { NavigatorState } from './navigators';
import type { Params, ParamsOf } from './params';

/** A route with its params. */
export type Destination<Name extends RouteName = RouteName> = {
  [Route in Name]: {
    routeName: Route;
    params?: ParamsOf<Route>;
    /** The route to open inside this route's navigator. */
    action?: Destination;
  };
}[Name];

export type LastDestination = Destination & { action?: never };

export const navTypes = {
  NAVIGATE: 'Navigation/NAVIGATE',
  BACK: 'Navigation/BACK',
  RESET: 'Navigation/RESET',
  POP: 'Navigation/POP',
  POP_TO_TOP: 'Navigation/POP_TO_TOP',
  PUSH: 'Navigation/PUSH',
  REPLACE: 'Navigation/REPLACE',
  SET_PARAMS: 'Navigation/SET_PARAMS',
  FOLLOW: 'Navigation/FOLLOW',
  END_MAINTENANCE: 'Navigation/END_MAINTENANCE',
  COMPLETE_TRANSITION: 'Navigation/COMPLETE_TRANSITION',
} as const;

/** Opens a route anywhere in the tree. If it is already open, the app returns to it with the new params. */
export const navigate = (destination: Destination) => ({ type: navTypes.NAVIGATE, ...destination });

/** Closes the current screen. With a key it does so only if that is the current screen. */
export const back = ({ key }: { key?: string } = {}) => ({ type: navTypes.BACK, key });

interface Reset {
  index: number;
  actions: readonly Destination[];
}

/** Replaces the history of the stack that contains the named routes. */
export const reset = (options: Reset) => ({ type: navTypes.RESET, ...options });

export const pop = ({ n = 1 }: { n?: number } = {}) => ({ type: navTypes.POP, n });

export const popToTop = () => ({ type: navTypes.POP_TO_TOP });

/** Opens a route again, even if it is already open. */
export const push = (destination: LastDestination) => ({ type: navTypes.PUSH, ...destination });

export const replace = (destination: LastDestination) => ({ type: navTypes.REPLACE, ...destination });

/** Merges params into the route with the key, or into the current route. */
export const setParams = ({ params, key }: { params: Params; key?: string }) => ({
  type: navTypes.SET_PARAMS,
  params,
  key,
});

/** Stores a change that the navigation library has made itself, after a gesture or a press on a tab. */
export const follow = (state: NavigatorState, direction: 'navigate' | 'back') => ({
  type: navTypes.FOLLOW,
  state,
  direction,
});

/** Closes the maintenance screen. No other action does. */
export const endMaintenance = () => ({ type: navTypes.END_MAINTENANCE });

export const completeTransition = () => ({ type: navTypes.COMPLETE_TRANSITION });

export type NavAction =
  | ReturnType<typeof navigate>
  | ReturnType<typeof back>
  | ReturnType<typeof reset>
  | ReturnType<typeof pop>
  | ReturnType<typeof popToTop>
  | ReturnType<typeof push>
  | ReturnType<typeof replace>
  | ReturnType<typeof setParams>
  | ReturnType<typeof follow>
  | ReturnType<typeof endMaintenance>
  | ReturnType<typeof completeTransition>;
