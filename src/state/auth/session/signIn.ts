import { apiConstants } from '@constants/apiErrors';
import { crashReporter } from '@platform/crashReporter';
import { authService } from '@services/auth';
import type { Credentials } from '@services/auth/normalisers';
import type { KnownCustomer } from '@services/auth/signIn';
import type { SessionTokens } from '@services/directory/credentials';
import type { SocialProvider } from '@services/directory/hostedSignIn';
import type { ApiResponse } from '@services/http/response';
import type { User } from '@services/models/user';
import { strings } from '@translations/home';
import { errorCodeOf } from '@utils/errorCode';
import { keysToCamelCase } from '@utils/keyCase';
import type { Thunk } from '../../core/actions';
import { deliveryActions } from '../../delivery/actions';
import { dialogActions } from '../../dialog/actions';
import { showFailure } from '../../dialog/failures';
import { navigate } from '../../nav/actions';
import { leavingOfScreen } from '../../nav/closing';
import { isOpen, resetToHome, resetToTab } from '../../nav/resets';
import { resumeOrders } from '../../order/followOrder';
import { pushNotificationActions } from '../../pushNotifications/actions';
import { updateAdvertisingId } from '../../pushNotifications/advertisingId';
import { getRecentAddresses } from '../account/activeAddress';
import { companies } from '../account/companies';
import { restoreLegalAge } from '../account/legalAge';
import { savedCards } from '../account/savedCards';
import { isLoggedUserSelector } from '../selectors';
import { authSlice, sessionFetches } from '../slice';
import { accountDialogs } from './dialogs';
import { redirectWithAddress } from './firstScreens';
import { clearUserSession, redirectGuestUser } from './signOut';
import { resendEmail } from './signUpCode';

const { CLEAR_ACCOUNT, COUNT_SESSION, DELETE_REDIRECT_GUEST_USER } = authSlice.actions;

export interface SignInOptions {
  /** Whether to show the current order next, because a guest has created the account after ordering. */
  goToCurrentOrder?: boolean;
}

/**
 * Whether the device's cart and address are another customer's. If a start finds that the session has ended, it opens the
 * sign-in, and nobody is signed in, but the device still holds that customer's tokens, cart and address. Whoever opens
 * the menu as a guest takes cart and address over.
 */
const isSomebodyElse =
  ({ user, tokens }: KnownCustomer): Thunk<Promise<boolean>> =>
  async (_, getState) => {
    if (isLoggedUserSelector(getState())) return getState().auth.currentUser?.id !== user.id;
    const left = isOpen(getState(), 'Home') ? null : await authService.getTokens();
    return left !== null && left.username.toLowerCase() !== tokens.username.toLowerCase();
  };

/** Starts the customer's session. Data of another customer are removed, those of a guest or visitor remain. */
const enter =
  (customer: KnownCustomer): Thunk<Promise<void>> =>
  async dispatch => {
    if (await dispatch(isSomebodyElse(customer))) {
      // The sign-out would keep the address, if nobody is signed in any more.
      await authService.removeActiveAddress().catch(crashReporter.report);
      await dispatch(clearUserSession());
    }
    await authService.enter(customer);
    dispatch(CLEAR_ACCOUNT());
  };

/** Restores the choice of store and address, and opens the customer's first screen. */
const openApp =
  (user: User, { goToCurrentOrder }: SignInOptions): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { selectedStore } = getState().delivery;
    await dispatch(deliveryActions.setUpForCustomer());
    if (goToCurrentOrder) {
      dispatch(resetToTab('ActiveOrders'));
      return;
    }
    dispatch(getRecentAddresses(user.id));
    if (selectedStore && getState().auth.linkedItem) dispatch(resetToHome());
    else await dispatch(redirectWithAddress(user));
  };

const rememberSocialLogin = async (userId: number) => {
  const userIds = (await authService.getSocialLogin()) ?? [];
  if (!userIds.includes(userId)) await authService.setSocialLogin([...userIds, userId]);
};

/** Loads a signed-in customer's further data. */
const completeSignIn =
  ({ id, socialLogin }: User): Thunk =>
  (dispatch, getState) => {
    dispatch(COUNT_SESSION());
    if (socialLogin) rememberSocialLogin(id);
    dispatch(restoreLegalAge(id));
    dispatch(pushNotificationActions.refreshToken());
    dispatch(savedCards.getCards());
    if (getState().cart.billCompany !== null) dispatch(companies.reloadCompanies());
    dispatch(redirectGuestUser());
    dispatch(updateAdvertisingId());
    dispatch(resumeOrders());
  };

interface SignIn extends SignInOptions {
  request: () => Promise<ApiResponse<KnownCustomer>>;
  /** The way of signing in: "KZ" stands for e-mail address and password, any other value for a social provider. */
  method: string;
}

/**
 * Signs a customer in. `currentUserLoading` stays set until the first screen is open. If the customer leaves the screen
 * before the answer arrives, the sign-in is dropped and the current session remains.
 */
const signIn =
  ({ request, method, ...options }: SignIn): Thunk<Promise<ApiResponse | null>> =>
  dispatch => {
    const hasLeft = dispatch(leavingOfScreen());
    let hasEntered = false;
    const isAbandoned = () => !hasEntered && hasLeft();
    const service = async (): Promise<ApiResponse<User>> => {
      const answer = await request();
      if (isAbandoned()) {
        dispatch(DELETE_REDIRECT_GUEST_USER());
        return { ok: false, problem: 'CANCEL_ERROR' };
      }
      if (!answer.ok) return answer;
      hasEntered = true;
      await dispatch(enter(answer.data));
      const user = { ...keysToCamelCase(answer.data.user), socialLogin: method !== 'KZ', method };
      await dispatch(openApp(user, options));
      return { ok: true, data: user };
    };
    return dispatch(
      sessionFetches.LOGIN({
        service,
        isAbandoned,
        injections: { withPostSuccess: (_, { data }) => dispatch(completeSignIn(data)) },
      }),
    );
  };

const login =
  (credentials: Credentials, options: SignInOptions = {}): Thunk<Promise<ApiResponse | null>> =>
  async dispatch => {
    const request = () => authService.login(credentials);
    const answer = await dispatch(signIn({ ...options, request, method: 'KZ' }));
    if (answer?.ok === false && errorCodeOf(answer.problem) === apiConstants.UserNotConfirmedException) {
      dispatch(navigate({ routeName: 'CodeVerification', params: { userData: credentials } }));
      // The code of the sign-up may have expired.
      dispatch(resendEmail(credentials.email));
    }
    return answer;
  };

export const signIns = {
  login,

  /** Signs in with a password. An account of the former system must be linked first. */
  loginOnboarding:
    (credentials: Credentials): Thunk<Promise<ApiResponse | null>> =>
    async dispatch => {
      const answer = await dispatch(
        sessionFetches.LOGIN_ONBOARDING({
          service: authService.onBoardingUser,
          payload: credentials,
          successSelector: ({ data }) => data ?? null,
          isAbandoned: dispatch(leavingOfScreen()),
        }),
      );
      // The former system may answer at the next attempt.
      if (!answer?.ok) return answer && { ok: false, problem: 'CONNECTION_ERROR' };
      const known = answer.data;
      if (!known || known.cognito_status === apiConstants.UNCONFIRMED) return dispatch(login(credentials));
      const dialog = accountDialogs.onboardingUser({ ...credentials, name: known.name });
      dispatch(dialogActions.showDialog(dialog));
      return answer;
    },

  /** Signs in with the tokens from a social provider's page. */
  socialLogin:
    (tokens: SessionTokens, method: SocialProvider): Thunk<Promise<void>> =>
    async dispatch => {
      const answer = await dispatch(signIn({ request: () => authService.socialLogin(tokens), method }));
      if (answer?.ok === false) dispatch(showFailure(strings.SOCIAL_LOGIN_ERROR()));
    },
};
