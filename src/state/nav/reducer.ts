import { rootStack } from '@constants/navigationTree';
import { StackActions } from '@react-navigation/routers';
import type { UnknownAction } from '@reduxjs/toolkit';
import { type NavAction, navTypes } from './actions';
import { focusedPath, focusedRoute, type NavigatorState, openNavigator } from './navigators';
import { goBack, mergeParams, navigateTo, pushOnto, resetStack, stepOnStack } from './transitions';

/** The state of the root stack. `isTransitioning` is true while one screen replaces another. */
export interface NavState extends NavigatorState {
  isTransitioning: boolean;
}

const initialState: NavState = { ...openNavigator(rootStack), isTransitioning: false };

const navActionTypes = new Set<string>(Object.values(navTypes));

const isNavAction = (action: UnknownAction | NavAction): action is NavAction =>
  navActionTypes.has(action.type);

const next = (state: NavigatorState, action: NavAction): NavigatorState => {
  switch (action.type) {
    case navTypes.NAVIGATE:
      return navigateTo(rootStack, state, action);
    case navTypes.PUSH:
      return pushOnto(rootStack, state, action);
    case navTypes.RESET:
      return resetStack(rootStack, state, action.index, action.actions);
    case navTypes.BACK:
      return goBack(rootStack, state, action.key);
    case navTypes.POP:
      return stepOnStack(rootStack, state, StackActions.pop(action.n));
    case navTypes.POP_TO_TOP:
      return stepOnStack(rootStack, state, StackActions.popToTop());
    case navTypes.REPLACE:
      return stepOnStack(rootStack, state, StackActions.replace(action.routeName, action.params));
    case navTypes.SET_PARAMS:
      return mergeParams(state, action.key ?? focusedPath(state).at(-1)?.key ?? '', action.params);
    case navTypes.FOLLOW:
      return action.state;
    case navTypes.END_MAINTENANCE:
    case navTypes.COMPLETE_TRANSITION:
      return state;
  }
};

/** The actions that close a screen. */
const stepsBack = new Set<string>([navTypes.BACK, navTypes.POP, navTypes.POP_TO_TOP, navTypes.FOLLOW]);

/** Keeps the maintenance screen on top until the maintenance is over. Other screens open below it. */
const belowMaintenance = (state: NavigatorState, action: NavAction): NavigatorState => {
  if (stepsBack.has(action.type)) return state;
  const below = { ...state, index: state.index - 1, routes: state.routes.slice(0, -1) };
  if (action.type === navTypes.END_MAINTENANCE) return below;
  const changed = next(below, action);
  if (changed === below) return state;
  return { ...changed, index: changed.index + 1, routes: [...changed.routes, focusedRoute(state)] };
};

/** Returns a key for the visible screens. When it changes, a transition runs. Changing tabs has no transition. */
const screenOnShow = (state: NavigatorState): string => {
  const { key, state: inner } = state.routes[state.index] ?? {};
  return `${state.type === 'stack' ? key : ''}/${inner ? screenOnShow(inner) : ''}`;
};

export const navReducer = (state: NavState = initialState, action: UnknownAction | NavAction): NavState => {
  if (!isNavAction(action)) return state;
  const isClosed = focusedRoute(state).name === 'Maintenance';
  const changed = (isClosed ? belowMaintenance : next)(state, action);
  const isTransitioning =
    action.type !== navTypes.COMPLETE_TRANSITION &&
    (state.isTransitioning || screenOnShow(changed) !== screenOnShow(state));
  return changed === state && isTransitioning === state.isTransitioning
    ? state
    : { ...changed, isTransitioning };
};
