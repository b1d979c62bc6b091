import { authService } from '@services/auth';
import { cartService } from '@services/cart';
import { removeUserHeaders } from '@services/http/clients';
import { pushNotificationService } from '@services/pushNotifications';
import type { Thunk } from '../core/actions';
import { pushNotificationActions } from '../pushNotifications/actions';
import { settingsActions } from '../settings/actions';
import { authTypes } from './types';

export const session = {
  clearUserSession: (): Thunk<Promise<void>> => async (dispatch, getState) => {
    const email = getState().auth.currentUser?.email;
    const token = await pushNotificationService.getDeviceId();
    if (token) dispatch(pushNotificationActions.deleteToken(token));
    if (email) await authService.logout(email);
    removeUserHeaders();
    await authService.cleanLocalStorage();
    await cartService.removeCart();
    dispatch(settingsActions.resetLocalSettings());
    dispatch({ type: authTypes.LOGOUT, target: 'currentUser', payload: null });
  },
};
