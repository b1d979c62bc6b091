import type { RouteName } from '@constants/routes';
import { appStore } from '../appStore';
import type { Dispatch } from '../core/actions';
import * as nav from './actions';
import type { NavRoute } from './navigators';

type FocusEvent = 'didFocus' | 'didBlur';

/** What every screen gets to move about. Each operation dispatches a navigation action into the store. */
export interface NavigationHandle {
  /** The screen's own route. */
  state: NavRoute;
  getParam: <Value>(name: string, fallback?: Value) => Value | undefined;
  setParams: (params: nav.Params) => void;
  navigate: (routeName: RouteName, params?: nav.Params) => void;
  push: (routeName: RouteName, params?: nav.Params) => void;
  replace: (routeName: RouteName, params?: nav.Params) => void;
  reset: (options: Parameters<typeof nav.reset>[0]) => void;
  /** Closes this screen, if it is the one on show. */
  goBack: () => void;
  pop: (n?: number) => void;
  popToTop: () => void;
  dispatch: Dispatch;
  isFocused: () => boolean;
  /** Tells when the screen comes on show or leaves it; gives back how to stop that. */
  addListener: (event: FocusEvent, listener: () => void) => () => void;
}

export interface ScreenProps {
  navigation: NavigationHandle;
}

/** What the navigation library's own handle is needed for. */
export interface FocusSource {
  isFocused: () => boolean;
  addListener: (event: 'focus' | 'blur', listener: () => void) => () => void;
}

export const navigationHandle = (route: NavRoute, focus: FocusSource): NavigationHandle => {
  const { dispatch } = appStore;
  return {
    state: route,
    getParam: <Value>(name: string, fallback?: Value) =>
      (route.params?.[name] as Value | undefined) ?? fallback,
    setParams: params => dispatch(nav.setParams({ params, key: route.key })),
    navigate: (routeName, params) => dispatch(nav.navigate({ routeName, params })),
    push: (routeName, params) => dispatch(nav.push({ routeName, params })),
    replace: (routeName, params) => dispatch(nav.replace({ routeName, params })),
    reset: options => dispatch(nav.reset(options)),
    goBack: () => dispatch(nav.back({ key: route.key })),
    pop: n => dispatch(nav.pop({ n })),
    popToTop: () => dispatch(nav.popToTop()),
    dispatch,
    isFocused: focus.isFocused,
    addListener: (event, listener) => focus.addListener(event === 'didFocus' ? 'focus' : 'blur', listener),
  };
};
