import { authService } from '@services/auth';
import { cartService } from '@services/cart';
import { removeUserHeaders, setAuthHeader, setEmailHeader } from '@services/http/clients';
import { paymentService } from '@services/payment';
import { pushNotificationService } from '@services/pushNotifications';
import { strings } from '@translations/home';
import type { Thunk } from '../core/actions';
import { helpActions } from '../help/actions';
import { navigate } from '../nav/actions';
import { resetToLogin, resetToSignUp } from '../nav/resets';
import { pushNotificationActions } from '../pushNotifications/actions';
import { settingsActions } from '../settings/actions';
import { countCustomerChange } from './customerFetch';
import { plain } from './plain';
import type { GuestRedirect } from './reducer';
import { targets } from './targets';
import { authTypes as types } from './types';

/**
 * Signs out, and forgets what belongs to the customer. With somewhere to go on to after signing in, a guest and the
 * cart stay, and only the requests no longer speak for anybody.
 */
const clearUserSession =
  (redirect?: GuestRedirect): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { currentUser, redirectGuestUser } = getState().auth;
    if (!currentUser && redirectGuestUser) return;
    const deviceToken = await pushNotificationService.getDeviceId();
    if (deviceToken) dispatch(pushNotificationActions.deleteToken(deviceToken));
    if (currentUser?.email) await authService.logout(currentUser.email);
    removeUserHeaders();
    if (redirect) {
      dispatch(plain.setRedirectGuestUser(redirect));
      return;
    }
    // Who leaves is signed out even if the device can't forget everything, for want of space for instance.
    await Promise.allSettled([
      authService.cleanLocalStorage(),
      paymentService.cleanLocalStorage(),
      cartService.removeCart(),
    ]);
    dispatch(settingsActions.resetLocalSettings());
    countCustomerChange();
    dispatch({ type: types.LOGOUT, target: targets.user, payload: null });
  };

/** Leaves at once for the sign-in, or the sign-up with what is known already; resolves when all is forgotten. */
const logout =
  (toSignUp = false, userData?: object, redirect?: GuestRedirect): Thunk<Promise<void>> =>
  dispatch => {
    const cleared = dispatch(clearUserSession(redirect));
    dispatch(toSignUp ? resetToSignUp({ userData }) : resetToLogin());
    return cleared;
  };

export const session = {
  clearUserSession,
  logout,

  isGuestUser: (): Thunk<Promise<boolean>> => () => authService.isCreatedGuest(),

  /** Lets a guest sign in and then go on where `redirect` leads. */
  loginFromGuest:
    (redirect: GuestRedirect): Thunk =>
    dispatch => {
      dispatch(clearUserSession(redirect));
      dispatch(navigate({ routeName: 'Login', params: { isGuestUser: true } }));
    },

  /** A guest who leaves the sign-in as they came orders on as before. */
  resumeGuest: (): Thunk<Promise<void>> => async (dispatch, getState) => {
    const token = await authService.getGuestToken();
    const { currentUser, currentUserLoading, redirectGuestUser } = getState().auth;
    if (currentUserLoading) return;
    if (redirectGuestUser) dispatch(plain.deleteRedirectGuestUser());
    if (!token || !currentUser) return;
    setAuthHeader(token);
    setEmailHeader(currentUser.email);
  },

  /** Goes on where a guest wanted to go before signing in. */
  redirectGuestUser: (): Thunk => (dispatch, getState) => {
    const { redirectGuestUser } = getState().auth;
    if (!redirectGuestUser) return;
    dispatch(plain.deleteRedirectGuestUser());
    redirectGuestUser(dispatch);
  },

  /** The help desk deletes accounts. Signing out comes first, since it would close a dialog about a failure. */
  deleteAccount: (): Thunk<Promise<void>> => async (dispatch, getState) => {
    const { currentUser } = getState().auth;
    if (!currentUser) return;
    const { name, email } = currentUser;
    await dispatch(logout());
    const description = strings.DELETE_ACCOUNT_DESCRIPTION();
    await dispatch(helpActions.submitContactForm({ name, email, description, attachments: [] }));
  },
};
