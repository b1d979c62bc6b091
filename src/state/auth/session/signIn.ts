import { apiConstants } from '@constants/apiErrors';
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
import { resetToHome, resetToTab } from '../../nav/resets';
import { resumeOrders } from '../../order/followOrder';
import { pushNotificationActions } from '../../pushNotifications/actions';
import { updateAdvertisingId } from '../../pushNotifications/advertisingId';
import { getRecentAddresses } from '../account/activeAddress';
import { restoreLegalAge } from '../account/legalAge';
import { savedCards } from '../account/savedCards';
import { isLoggedUserSelector } from '../selectors';
import { authSlice, sessionFetches } from '../slice';
import { accountDialogs } from './dialogs';
import { redirectWithAddress } from './firstScreens';
import { clearUserSession, redirectGuestUser } from './signOut';

const { CLEAR_ACCOUNT, DELETE_REDIRECT_GUEST_USER } = authSlice.actions;

export interface SignInOptions {
  /** The account was made after a guest's order, which is shown next. */
  goToCurrentOrder?: boolean;
}

/** Makes the app the customer's: nothing of another customer stays, while a guest or a visitor goes on. */
const enter =
  (customer: KnownCustomer): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isSomebodyElse =
      isLoggedUserSelector(getState()) && getState().auth.currentUser?.id !== customer.user.id;
    if (isSomebodyElse) await dispatch(clearUserSession());
    await authService.enter(customer);
    dispatch(CLEAR_ACCOUNT());
  };

/** Takes up where orders go and opens the customer's first screen. */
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

/** What a signed-in customer has besides the account. */
const completeSignIn =
  ({ id, socialLogin }: User): Thunk =>
  dispatch => {
    if (socialLogin) rememberSocialLogin(id);
    dispatch(restoreLegalAge(id));
    dispatch(pushNotificationActions.refreshToken());
    dispatch(savedCards.getCards());
    dispatch(redirectGuestUser());
    dispatch(updateAdvertisingId());
    dispatch(resumeOrders());
  };

interface SignIn extends SignInOptions {
  request: () => Promise<ApiResponse<KnownCustomer>>;
  /** "KZ" for e-mail and password, else the provider. */
  method: string;
}

/**
 * The sign-in counts as running until the customer's first screen is open. Who leaves the screen before the answer
 * has come has given it up: whoever they were, they stay.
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
    if (answer?.ok === false && errorCodeOf(answer.problem) === apiConstants.UserNotConfirmedException)
      dispatch(navigate({ routeName: 'CodeVerification', params: { userData: credentials } }));
    return answer;
  };

export const signIns = {
  login,

  /** Signs in, unless the account is one of the former system, which is to be linked first. */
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
      // Whatever keeps the former system from answering may be over at the next try.
      if (!answer?.ok) return answer && { ok: false, problem: 'CONNECTION_ERROR' };
      const known = answer.data;
      if (!known || known.cognito_status === apiConstants.UNCONFIRMED) return dispatch(login(credentials));
      const dialog = accountDialogs.onboardingUser({ ...credentials, name: known.name });
      dispatch(dialogActions.showDialog(dialog));
      return answer;
    },

  /** Signs in with what a provider's page has brought. */
  socialLogin:
    (tokens: SessionTokens, method: SocialProvider): Thunk<Promise<void>> =>
    async dispatch => {
      const answer = await dispatch(signIn({ request: () => authService.socialLogin(tokens), method }));
      if (answer?.ok === false) dispatch(showFailure(strings.SOCIAL_LOGIN_ERROR()));
    },
};
