import type { RouteName } from '@constants/routes';
import { appStore } from '../appStore';
import type { Dispatch } from '../core/actions';
import type { LastDestination } from './actions';
import * as nav from './actions';
import type { NavRoute } from './navigators';
import type { Params, ParamsOf } from './params';

type FocusEvent = 'didFocus' | 'didBlur';

/** The navigation functions that each screen receives. They dispatch actions to the store. */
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
  /** Closes this screen, if it is the current one. */
  goBack: () => void;
  pop: (n?: number) => void;
  popToTop: () => void;
  dispatch: Dispatch;
  isFocused: () => boolean;
  /** Calls the listener when the screen appears or disappears. Returns the function that unsubscribes. */
  addListener: (event: FocusEvent, listener: () => void) => () => void;
}

type Go = <Name extends RouteName>(routeName: Name, params?: ParamsOf<Name>) => void;

export interface ScreenProps<Name extends RouteName = RouteName> {
  navigation: NavigationHandle<ParamsOf<Name>>;
}

/** The part of the navigation library's own object that is needed here. */
export interface FocusSource {
  isFocused: () => boolean;
  addListener: (event: 'focus' | 'blur', listener: () => void) => () => void;
}

/**
 * Creates a screen's navigation functions. The type fits any screen, because each one reads only the params of its own
 * route.
 */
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
