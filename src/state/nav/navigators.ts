import type { Navigator } from '@constants/navigationTree';
import type { RouteName } from '@constants/routes';
import {
  type CommonActions,
  type NavigationState,
  type Router,
  type StackActionType,
  StackRouter,
  TabRouter,
} from '@react-navigation/routers';
import type { Params } from './params';

export interface NavRoute {
  key: string;
  name: RouteName;
  params?: Params;
  /** The state of the route's own navigator, if it has one. */
  state?: NavigatorState;
}

/** The navigation library's state of a navigator, always complete with the states of nested ones. */
export interface NavigatorState {
  key: string;
  index: number;
  routes: readonly NavRoute[];
  routeNames: readonly RouteName[];
  type: string;
  stale: false;
}

/** Converts to the library's own types, which are wider: any route name, and possibly incomplete nested states. */
export const toLibraryState = (state: NavigatorState) => state as unknown as NavigationState;
export const fromLibraryState = (state: NavigationState) => state as unknown as NavigatorState;

export type RouterAction = CommonActions.Action | StackActionType;

const routers = new Map<Navigator, Router<NavigationState, RouterAction>>();

const routerOf = (navigator: Navigator) => {
  const known = routers.get(navigator);
  if (known) return known;
  const made = (
    navigator.kind === 'stack'
      ? StackRouter({})
      : TabRouter({ backBehavior: navigator.remembersTabs ? 'history' : 'none' })
  ) as Router<NavigationState, RouterAction>;
  routers.set(navigator, made);
  return made;
};

const configOf = (navigator: Navigator) => ({
  routeNames: [...navigator.routes],
  routeParamList: {},
  routeGetIdList: {},
});

/** Adds the initial states of nested navigators that have none. */
const complete = (navigator: Navigator, state: NavigationState): NavigatorState => {
  const { routes, ...rest } = fromLibraryState(state);
  return {
    ...rest,
    routes: routes.map(route => {
      const nested = navigator.nested?.[route.name];
      return nested && !route.state ? { ...route, state: openNavigator(nested) } : route;
    }),
  };
};

/**
 * Creates a navigator's initial state: a stack contains one route, tabs contain all of theirs with their names as keys.
 */
export const openNavigator = (navigator: Navigator, routeName = navigator.routes[0]): NavigatorState => {
  const routes =
    navigator.kind === 'stack'
      ? [{ name: String(routeName) }]
      : navigator.routes.map(name => ({ name, key: name }));
  const index = routes.findIndex(({ name }) => name === routeName);
  return complete(navigator, routerOf(navigator).getRehydratedState({ index, routes }, configOf(navigator)));
};

/** Returns the navigator's next state, or null if the action doesn't concern it. */
export const takeStep = (
  navigator: Navigator,
  state: NavigatorState,
  action: RouterAction,
): NavigatorState | null => {
  const next = routerOf(navigator).getStateForAction(toLibraryState(state), action, configOf(navigator));
  return next && complete(navigator, next as NavigationState);
};

export const focusedRoute = (state: NavigatorState): NavRoute => {
  const route = state.routes[state.index];
  if (!route) throw new Error(`A navigator has no route at its index ${state.index}`);
  return route;
};

/** Lists the visible routes from the root to the screen. */
export const focusedPath = (state: NavigatorState): readonly NavRoute[] => {
  const route = focusedRoute(state);
  return route.state ? [route, ...focusedPath(route.state)] : [route];
};

export const withFocusedRoute = (
  state: NavigatorState,
  change: (route: NavRoute) => NavRoute,
): NavigatorState => ({
  ...state,
  routes: state.routes.map((route, index) => (index === state.index ? change(route) : route)),
});
