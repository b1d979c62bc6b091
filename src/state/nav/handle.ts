import type { RouteName } from '@constants/routes';
import { appStore } from '../appStore';
import type { Dispatch } from '../core/actions';
import type { LastDestination } from './actions';
import * as nav from './actions';
import type { NavRoute } from './navigators';
import type { Params, ParamsOf } from './params';

type FocusEvent = 'didFocus' | 'didBlur';

/** What every screen gets to move about. Each operation dispatches a navigation action into the store. */
export interface NavigationHandle<Given = object> {
  /** The screen's own route. */
  state: NavRoute;
  getParam<Key extends keyof Given>(name: Key): Given[Key] | undefined;
  getParam<Key extends keyof Given>(name: Key, fallback: NonNullable<Given[Key]>): NonNullable<Given[Key]>;
  setParams(params: Partial<Given>): void;
  navigate: Go;
  push: Go;
  replace: Go;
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

type Go = <Name extends RouteName>(routeName: Name, params?: ParamsOf<Name>) => void;

export interface ScreenProps<Name extends RouteName = RouteName> {
  navigation: NavigationHandle<ParamsOf<Name>>;
}

/** What the navigation library's own handle is needed for. */
export interface FocusSource {
  isFocused: () => boolean;
  addListener: (event: 'focus' | 'blur', listener: () => void) => () => void;
}

/** It fits any screen, since each reads only the params that its route is opened with. */
export const navigationHandle = (route: NavRoute, focus: FocusSource): NavigationHandle<never> => {
  const { dispatch } = appStore;
  const to = (routeName: RouteName, params?: Params) => ({ routeName, params }) as LastDestination;
  return {
    state: route,
    getParam: (name: string, fallback?: unknown) => (route.params?.[name] ?? fallback) as never,
    setParams: params => dispatch(nav.setParams({ params, key: route.key })),
    navigate: (routeName, params) => dispatch(nav.navigate(to(routeName, params))),
    push: (routeName, params) => dispatch(nav.push(to(routeName, params))),
    replace: (routeName, params) => dispatch(nav.replace(to(routeName, params))),
    reset: options => dispatch(nav.reset(options)),
    goBack: () => dispatch(nav.back({ key: route.key })),
    pop: n => dispatch(nav.pop({ n })),
    popToTop: () => dispatch(nav.popToTop()),
    dispatch,
    isFocused: focus.isFocused,
    addListener: (event, listener) => focus.addListener(event === 'didFocus' ? 'focus' : 'blur', listener),
  };
};
