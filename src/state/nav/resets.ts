import type { Thunk } from '../core/actions';
import { type Destination, navigate, reset } from './actions';
import { focusedRoute } from './navigators';
import type { ParamsOf } from './params';

/** Leaves nothing to go back to. */
const startAt = (action: Destination) => reset({ index: 0, actions: [{ routeName: 'MainStack', action }] });

export const resetToLogin = () => startAt({ routeName: 'Login' });

export const resetToHome = () => startAt({ routeName: 'Home' });

/** Returns to the menu as the customer has left it, or opens it where nobody has been there yet. */
export const showHome = (): Thunk => (dispatch, getState) => {
  const isOpen = focusedRoute(getState().nav).state?.routes.some(({ name }) => name === 'Home');
  dispatch(isOpen ? navigate({ routeName: 'Home' }) : resetToHome());
};

/** Home and its tab get the same params. */
export const resetToTab = (routeName: 'Menu' | 'ActiveOrders', params?: ParamsOf<'Home'>) =>
  startAt({ routeName: 'Home', params, action: { routeName, params } as Destination });

export const resetToSignUp = (params: ParamsOf<'SignUp'>) => startAt({ routeName: 'SignUp', params });

export const resetToMaintenance = () => startAt({ routeName: 'Maintenance' });
