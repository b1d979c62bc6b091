import { type Destination, reset } from './actions';
import type { ParamsOf } from './params';

/** Leaves nothing to go back to. */
const startAt = (action: Destination) => reset({ index: 0, actions: [{ routeName: 'MainStack', action }] });

export const resetToLogin = () => startAt({ routeName: 'Login' });

export const resetToHome = () => startAt({ routeName: 'Home' });

/** Home and its tab get the same params. */
export const resetToTab = (routeName: 'Menu' | 'ActiveOrders', params?: ParamsOf<'Home'>) =>
  startAt({ routeName: 'Home', params, action: { routeName, params } as Destination });

export const resetToSignUp = (params: ParamsOf<'SignUp'>) => startAt({ routeName: 'SignUp', params });

export const resetToMaintenance = () => startAt({ routeName: 'Maintenance' });
