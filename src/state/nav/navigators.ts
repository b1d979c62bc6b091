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
  /** The state of the navigator that the route holds. */
  state?: NavigatorState;
}

/** A navigator's state as the navigation library keeps it, always with the states of all nested ones. */
export interface NavigatorState {
  key: string;
  index: number;
  routes: readonly NavRoute[];
  routeNames: readonly RouteName[];
  type: string;
  stale: false;
}

/** The library's own types are wider: any name, and nested states that may be incomplete. */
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

/** Opens the navigators of routes that came without a state. */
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

/** A navigator as it opens: a stack holds the one route, tabs are all there and keyed by their names. */
export const openNavigator = (navigator: Navigator, routeName = navigator.routes[0]): NavigatorState => {
  const routes =
    navigator.kind === 'stack'
      ? [{ name: String(routeName) }]
      : navigator.routes.map(name => ({ name, key: name }));
  const index = routes.findIndex(({ name }) => name === routeName);
  return complete(navigator, routerOf(navigator).getRehydratedState({ index, routes }, configOf(navigator)));
};

/** The navigator's next state, or null when it has nothing to do with the action. */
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

/** The routes on show, from the root's down to the screen's own. */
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
