import type { RouteName } from '@constants/routes';
import type { NavigatorState } from './navigators';
import type { Params, ParamsOf } from './params';

/** A route with the params that it takes. */
export type Destination<Name extends RouteName = RouteName> = {
  [Route in Name]: {
    routeName: Route;
    params?: ParamsOf<Route>;
    /** A further step inside the navigator that the route holds. */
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

/** Opens a route anywhere in the tree. One that is already open is returned to and takes the new params. */
export const navigate = (destination: Destination) => ({ type: navTypes.NAVIGATE, ...destination });

/** With the key of a screen, closes that screen if it is the one on show, and otherwise does nothing. */
export const back = ({ key }: { key?: string } = {}) => ({ type: navTypes.BACK, key });

interface Reset {
  index: number;
  actions: readonly Destination[];
}

/** Replaces the whole history of the stack that holds the named routes. */
export const reset = (options: Reset) => ({ type: navTypes.RESET, ...options });

export const pop = ({ n = 1 }: { n?: number } = {}) => ({ type: navTypes.POP, n });

export const popToTop = () => ({ type: navTypes.POP_TO_TOP });

/** Opens a route once more, also when it is open already. */
export const push = (destination: LastDestination) => ({ type: navTypes.PUSH, ...destination });

export const replace = (destination: LastDestination) => ({ type: navTypes.REPLACE, ...destination });

/** Merges params into the route with the key, by default into the one on show. */
export const setParams = ({ params, key }: { params: Params; key?: string }) => ({
  type: navTypes.SET_PARAMS,
  params,
  key,
});

/** Takes over what a gesture or a press on the navigator itself has changed. */
export const follow = (state: NavigatorState, direction: 'navigate' | 'back') => ({
  type: navTypes.FOLLOW,
  state,
  direction,
});

/** The backend is open again: nothing else closes the screen that tells of its maintenance. */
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
