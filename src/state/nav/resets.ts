import type { RouteName } from '@constants/routes';
import type { Thunk } from '../core/actions';
import type { RootState } from '../rootState';
import { type Destination, navigate, reset } from './actions';
import type { ParamsOf } from './params';

/** Replaces all screens, so that there is nothing to go back to. */
const startAt = (action: Destination) => reset({ index: 0, actions: [{ routeName: 'MainStack', action }] });

export const resetToLogin = () => startAt({ routeName: 'Login' });

/** Returns to the first screen, which decides where the customer continues. */
export const resetToStart = () => startAt({ routeName: 'InitialLoading' });

export const resetToHome = () => startAt({ routeName: 'Home' });

/** Whether a screen is open in the main stack, even below others. */
export const isOpen = ({ nav }: RootState, routeName: RouteName) =>
  nav.routes[0]?.state?.routes.some(({ name }) => name === routeName) ?? false;

/** Returns to the menu as the customer left it, or opens it for the first time. */
export const showHome = (): Thunk => (dispatch, getState) => {
  dispatch(isOpen(getState(), 'Home') ? navigate({ routeName: 'Home' }) : resetToHome());
};

/** Returns to the checkout as the customer left it, or opens it above the menu. */
export const showCart = (): Thunk => (dispatch, getState) => {
  if (!isOpen(getState(), 'Cart')) dispatch(showHome());
  dispatch(navigate({ routeName: 'Cart' }));
};

export const resetToTab = (routeName: 'Menu' | 'ActiveOrders') =>
  startAt({ routeName: 'Home', action: { routeName } });

export const resetToSignUp = (params: ParamsOf<'SignUp'>) => startAt({ routeName: 'SignUp', params });
