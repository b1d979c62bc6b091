import type { RouteName } from '@constants/routes';
import { type NavigateOptions, type Params, reset } from './actions';

/** Leaves nothing to go back to. */
const startAt = (action: NavigateOptions) =>
  reset({ index: 0, actions: [{ routeName: 'MainStack', action }] });

export const resetToLogin = () => startAt({ routeName: 'Login' });

export const resetToHome = () => startAt({ routeName: 'Home' });

/** Home and its tab get the same params. */
export const resetToTab = (routeName: RouteName, params?: Params) =>
  startAt({ routeName: 'Home', params, action: { routeName, params } });

export const resetToSignUp = (params: Params) => startAt({ routeName: 'SignUp', params });

export const resetToMaintenance = () => startAt({ routeName: 'Maintenance' });
