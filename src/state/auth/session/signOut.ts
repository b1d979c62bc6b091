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

/** Ends the session, and removes the data of whoever was using the app. */
export const clearUserSession = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const isVisitor = getState().auth.currentUser === null;
  const deviceToken = await pushNotificationService.getDeviceId();
  await authService.logout(
    deviceToken ? dispatch(pushNotificationActions.deleteToken(deviceToken)) : undefined,
  );
  removeUserHeaders();
  // The sign-out must succeed even if the device can't delete everything, for instance for lack of space.
  await Promise.allSettled([
    authService.cleanLocalStorage(),
    paymentService.cleanLocalStorage(),
    cartService.removeCart(),
    sentOrders.forgetCustomer(),
    // A visitor's address remains: the next customer is the same person, who is about to sign in.
    isVisitor || authService.removeActiveAddress(),
  ]);
  dispatch(settingsActions.resetLocalSettings());
  dispatch(LOGOUT());
};

/** Opens the sign-in at once, or the sign-up with known data. The promise resolves when all data have been removed. */
const logout =
  (toSignUp = false, userData?: ParamsOf<'SignUp'>['userData']): Thunk<Promise<void>> =>
  dispatch => {
    const cleared = dispatch(clearUserSession());
    dispatch(toSignUp ? resetToSignUp({ userData }) : resetToLogin());
    return cleared;
  };

/** Continues with what a guest wanted to do before signing in. */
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
   * Lets a guest sign in, or a customer whose session another device has ended, and then continues at `redirect`. The
   * current session lasts until then.
   */
  loginFromGuest:
    (redirect: GuestRedirect): Thunk =>
    dispatch => {
      dispatch(SET_REDIRECT_GUEST_USER(redirect));
      dispatch(navigate({ routeName: 'Login', params: { isGuestUser: true } }));
    },

  /** Drops the guest's redirect if the sign-in is closed without signing in. */
  resumeGuest: (): Thunk => (dispatch, getState) => {
    const { currentUserLoading, redirectGuestUser: redirect } = getState().auth;
    // A sign-in that is still running uses the redirect itself.
    if (redirect && !currentUserLoading) dispatch(DELETE_REDIRECT_GUEST_USER());
  },

  /**
   * Asks the help desk to delete the account, and removes what the device would keep for the next sign-in. The sign-out
   * comes first, because it would close a dialog about a failure.
   */
  deleteAccount: (): Thunk<Promise<void>> => async (dispatch, getState) => {
    const { currentUser } = getState().auth;
    if (!currentUser) return;
    const { id, name, email } = currentUser;
    await dispatch(logout());
    await authService.removeUserRecentAddresses(id);
    const description = strings.DELETE_ACCOUNT_DESCRIPTION();
    await dispatch(helpActions.submitContactForm({ name, email, description, attachments: [] }));
  },
};
