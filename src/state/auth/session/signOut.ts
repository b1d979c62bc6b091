import { authService } from '@services/auth';
import { cartService } from '@services/cart';
import { removeUserHeaders } from '@services/http/clients';
import { sentOrders } from '@services/orders/sentOrders';
import { paymentService } from '@services/payment';
import { pushNotificationService } from '@services/pushNotifications';
import { strings } from '@translations/home';
import type { Thunk } from '../../core/actions';
import { helpActions } from '../../help/actions';
import { navigate } from '../../nav/actions';
import type { ParamsOf } from '../../nav/params';
import { resetToLogin, resetToSignUp } from '../../nav/resets';
import { pushNotificationActions } from '../../pushNotifications/actions';
import { settingsActions } from '../../settings/actions';
import { authSlice, type GuestRedirect } from '../slice';

const { LOGOUT, SET_REDIRECT_GUEST_USER, DELETE_REDIRECT_GUEST_USER } = authSlice.actions;

/** Signs out, and forgets what belongs to whoever uses the app. */
export const clearUserSession = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const isVisitor = getState().auth.currentUser === null;
  const deviceToken = await pushNotificationService.getDeviceId();
  await authService.logout(
    deviceToken ? dispatch(pushNotificationActions.deleteToken(deviceToken)) : undefined,
  );
  removeUserHeaders();
  // Who leaves is signed out even if the device can't forget everything, for want of space for instance.
  await Promise.allSettled([
    authService.cleanLocalStorage(),
    paymentService.cleanLocalStorage(),
    cartService.removeCart(),
    sentOrders.forgetCustomer(),
    // A visitor's address belongs to whoever comes next: it is the same person, on the way to sign in.
    isVisitor || authService.removeActiveAddress(),
  ]);
  dispatch(settingsActions.resetLocalSettings());
  dispatch(LOGOUT());
};

/** Leaves at once for the sign-in, or the sign-up with what is known already; resolves when all is forgotten. */
const logout =
  (toSignUp = false, userData?: ParamsOf<'SignUp'>['userData']): Thunk<Promise<void>> =>
  dispatch => {
    const cleared = dispatch(clearUserSession());
    dispatch(toSignUp ? resetToSignUp({ userData }) : resetToLogin());
    return cleared;
  };

/** Goes on where a guest wanted to go before signing in. */
export const redirectGuestUser = (): Thunk => (dispatch, getState) => {
  const redirect = getState().auth.redirectGuestUser;
  if (!redirect) return;
  dispatch(DELETE_REDIRECT_GUEST_USER());
  redirect(dispatch);
};

export const signOuts = {
  clearUserSession,
  logout,
  redirectGuestUser,

  isGuestUser: (): Thunk<Promise<boolean>> => () => authService.isCreatedGuest(),

  /**
   * Lets a guest, or whom another device has signed out, sign in and then go on where `redirect` leads. Until then they
   * stay who they are.
   */
  loginFromGuest:
    (redirect: GuestRedirect): Thunk =>
    dispatch => {
      dispatch(SET_REDIRECT_GUEST_USER(redirect));
      dispatch(navigate({ routeName: 'Login', params: { isGuestUser: true } }));
    },

  /** A guest who leaves the sign-in as they came goes nowhere afterwards. */
  resumeGuest: (): Thunk => (dispatch, getState) => {
    const { currentUserLoading, redirectGuestUser: redirect } = getState().auth;
    // A sign-in that is still running decides by itself.
    if (redirect && !currentUserLoading) dispatch(DELETE_REDIRECT_GUEST_USER());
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
