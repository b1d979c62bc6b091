import type { Navigator } from '@constants/navigationTree';
import type { RouteName } from '@constants/routes';
import { CommonActions, StackActions } from '@react-navigation/routers';

import {
  focusedPath,
  focusedRoute,
  type NavigatorState,
  type NavRoute,
  openNavigator,
  type RouterAction,
  takeStep,
  withFocusedRoute,
} from './navigators';
import type { Params } from './params';

/** A destination. Its params fit the route, because that was checked where it was created. */
interface NavigateOptions {
  routeName: RouteName;
  params?: Params;
  action?: NavigateOptions;
}

/** Lists the routes from the navigator to the named one. */
const pathTo = (navigator: Navigator, routeName: RouteName): readonly RouteName[] | undefined => {
  if (navigator.routes.includes(routeName)) return [routeName];
  for (const name of navigator.routes) {
    const nested = navigator.nested?.[name];
    const rest = nested && pathTo(nested, routeName);
    if (rest) return [name, ...rest];
  }
  return undefined;
};

/** Opens all routes on the way to a route, and lets the innermost navigator take the last step. */
const follow = (
  navigator: Navigator,
  state: NavigatorState,
  { routeName, params, action }: NavigateOptions,
  lastStep: (name: RouteName, params?: Params) => RouterAction,
): NavigatorState => {
  const [name, ...rest] = pathTo(navigator, routeName) ?? [];
  if (!name) return state;
  const arrived = rest.length === 0;
  const next = takeStep(navigator, state, arrived ? lastStep(name, params) : returnTo(name)) ?? state;
  const further = arrived ? action : { routeName, params, action };
  const nested = navigator.nested?.[name];
  if (!further || !nested) return next;
  return withFocusedRoute(next, route => ({
    ...route,
    state: follow(nested, route.state ?? openNavigator(nested), further, lastStep),
  }));
};

const returnTo = (name: RouteName, params?: Params) =>
  CommonActions.navigate(name, params, { merge: true, pop: true });

export const navigateTo = (navigator: Navigator, state: NavigatorState, options: NavigateOptions) =>
  follow(navigator, state, options, returnTo);

export const pushOnto = (navigator: Navigator, state: NavigatorState, options: NavigateOptions) =>
  follow(navigator, state, options, (name, params) => StackActions.push(name, params));

/** Returns the initial state of a navigator that is opened at a certain route. */
const openAt = (navigator: Navigator, options: NavigateOptions): NavigatorState => {
  const [name, ...rest] = pathTo(navigator, options.routeName) ?? [];
  const opened = openNavigator(navigator, name);
  const nested = name && navigator.nested?.[name];
  const further = rest.length > 0 ? options : options.action;
  return withFocusedRoute(opened, route => ({
    ...route,
    ...(rest.length === 0 && options.params && { params: options.params }),
    ...(nested && further && { state: openAt(nested, further) }),
  }));
};

/** Replaces the history of the stack that contains the first of the named routes. */
export const resetStack = (
  navigator: Navigator,
  state: NavigatorState,
  index: number,
  actions: readonly NavigateOptions[],
): NavigatorState => {
  const [first] = actions;
  if (!first) return state;
  if (navigator.routes.includes(first.routeName)) {
    const entries = actions.map(action => openAt(navigator, action));
    return { ...openNavigator(navigator), index, routes: entries.flatMap(({ routes }) => routes) };
  }
  const [name] = pathTo(navigator, first.routeName) ?? [];
  const nested = name && navigator.nested?.[name];
  if (!nested) return state;
  return withFocusedRoute(takeStep(navigator, state, returnTo(name)) ?? state, route => ({
    ...route,
    state: resetStack(nested, route.state ?? openNavigator(nested), index, actions),
  }));
};

/** Offers an action to the visible navigators, from the innermost to the outermost, until one handles it. */
const innermost = (
  navigator: Navigator,
  state: NavigatorState,
  step: (navigator: Navigator, state: NavigatorState) => NavigatorState | null,
): NavigatorState | null => {
  const { name, state: inner } = focusedRoute(state);
  const nested = navigator.nested?.[name];
  const next = nested && inner && innermost(nested, inner, step);
  return next ? withFocusedRoute(state, route => ({ ...route, state: next })) : step(navigator, state);
};

export const goBack = (navigator: Navigator, state: NavigatorState, key?: string) => {
  const asked = key === undefined || focusedPath(state).some(route => route.key === key);
  const next = asked && innermost(navigator, state, (one, at) => takeStep(one, at, CommonActions.goBack()));
  return next || state;
};

/** Applies an action to the stack of the current screen. If the stack can't handle it, nothing happens. */
export const stepOnStack = (navigator: Navigator, state: NavigatorState, action: RouterAction) =>
  innermost(navigator, state, (one, at) =>
    one.kind === 'stack' ? (takeStep(one, at, action) ?? at) : null,
  ) ?? state;

/** Merges params into the route with the key. */
export const mergeParams = (state: NavigatorState, key: string, params: Params): NavigatorState => ({
  ...state,
  routes: state.routes.map((route): NavRoute => {
    if (route.key === key) return { ...route, params: { ...route.params, ...params } };
    return route.state ? { ...route, state: mergeParams(route.state, key, params) } : route;
  }),
});
