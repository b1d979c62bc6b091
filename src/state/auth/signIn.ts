import { apiConstants } from '@constants/apiErrors';
import { authService } from '@services/auth';
import { denormalizeLogin, type LoginValues } from '@services/auth/normalisers';
import type { SessionTokens } from '@services/directory/credentials';
import type { SocialProvider } from '@services/directory/hostedSignIn';
import type { ApiResponse } from '@services/http/response';
import type { User } from '@services/models/user';
import { strings } from '@translations/home';
import { keysToCamelCase } from '@utils/keyCase';
import { isRecord } from '@utils/records';
import type { UserRecord } from '@wire/users';
import type { FetchHooks, Thunk } from '../core/actions';
import { sliceActions } from '../core/sliceActions';
import { deliveryActions } from '../delivery/actions';
import { dialogActions } from '../dialog/actions';
import { showFailure } from '../dialog/failures';
import { getDialog } from '../dialog/registry';
import { navigate } from '../nav/actions';
import { resetToTab } from '../nav/resets';
import { getCurrentRouteName } from '../nav/selectors';
import { pushNotificationActions } from '../pushNotifications/actions';
import { updateAdvertisingId } from '../pushNotifications/advertisingId';
import { getRecentAddresses } from './activeAddress';
import { cards } from './cards';
import { countCustomerChange } from './customerFetch';
import { restoreLegalAge } from './legalAge';
import type { AuthState } from './reducer';
import { redirectWithAddress } from './routing';
import { session } from './session';
import { targets } from './targets';
import { authTypes as types } from './types';

const { fetch } = sliceActions<AuthState>();

export interface SignInOptions {
  /** The account was made after a guest's order, which is shown next. */
  goToCurrentOrder?: boolean;
}

/** Takes up the device's choice of a store and opens the customer's first screen. */
const openApp =
  (user: User, { goToCurrentOrder }: SignInOptions): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { selectedStore } = getState().delivery;
    await dispatch(deliveryActions.setUp());
    if (goToCurrentOrder) {
      dispatch(resetToTab('ActiveOrders'));
      return;
    }
    dispatch(getRecentAddresses(user.id));
    const { deepLinkParams } = getState().auth;
    if (selectedStore && deepLinkParams) dispatch(resetToTab('Menu', { queryParams: deepLinkParams }));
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
    dispatch(cards.getCards());
    dispatch(session.redirectGuestUser());
    dispatch(updateAdvertisingId());
  };

interface SignIn extends SignInOptions {
  request: () => Promise<ApiResponse<UserRecord>>;
  /** "KZ" for e-mail and password, else the provider. */
  method: string;
  onFailure: (problem: ApiResponse['problem']) => void;
}

/** The sign-in counts as running until the customer's first screen is open. */
const signIn =
  ({ request, method, onFailure, ...options }: SignIn): Thunk<Promise<void>> =>
  dispatch => {
    const service = async (): Promise<ApiResponse<User>> => {
      const { data, ...answer } = await request();
      if (!answer.ok || !data) return { ...answer, ok: false };
      countCustomerChange();
      const user = { ...keysToCamelCase(data), socialLogin: method !== 'KZ', method };
      await dispatch(openApp(user, options));
      return { ...answer, data: user };
    };
    const withPostSuccess: FetchHooks<User>['withPostSuccess'] = (_, { data }) => {
      if (data) dispatch(completeSignIn(data));
    };
    const withPostFailure: FetchHooks<User>['withPostFailure'] = (_, { problem }, { nav }) => {
      // A guest may have left the sign-in before its end.
      if (getCurrentRouteName(nav) !== 'Login') dispatch(session.resumeGuest());
      onFailure(problem);
    };
    return dispatch(
      fetch({
        type: types.LOGIN,
        target: targets.user,
        service,
        injections: { withPostSuccess, withPostFailure },
      }),
    );
  };

const login =
  (values: LoginValues, options: SignInOptions = {}): Thunk<Promise<void>> =>
  dispatch => {
    const credentials = denormalizeLogin(values);
    const { Username: email, Password: password } = credentials;
    return dispatch(
      signIn({
        ...options,
        request: () => authService.login(credentials),
        method: 'KZ',
        onFailure: problem => {
          if (isRecord(problem) && problem.code === apiConstants.UserNotConfirmedException)
            dispatch(navigate({ routeName: 'CodeVerification', params: { userData: { email, password } } }));
        },
      }),
    );
  };

export const signIns = {
  login,

  /** Signs in, unless the account is one of the former system, which is to be linked first. */
  loginOnboarding:
    (values: LoginValues): Thunk<Promise<void>> =>
    dispatch => {
      const credentials = denormalizeLogin(values);
      return dispatch(
        fetch({
          type: types.LOGIN_ONBOARDING,
          target: targets.onboardingUser,
          service: authService.onBoardingUser,
          payload: credentials,
          successSelector: ({ data }) => data ?? null,
          injections: {
            withPostSuccess: (_, { data }) => {
              if (!data || data.cognito_status === apiConstants.UNCONFIRMED) return dispatch(login(values));
              const { Username: email, Password: password } = credentials;
              const dialog = getDialog('onboardingUser')({ name: data.name, email, password });
              dispatch(dialogActions.showDialog(dialog));
            },
          },
        }),
      );
    },

  /** Signs in with what a provider's page has brought. */
  socialLogin:
    (tokens: SessionTokens | null, method: SocialProvider): Thunk<Promise<void>> =>
    dispatch =>
      dispatch(
        signIn({
          request: () => authService.socialLogin(tokens),
          method,
          onFailure: () => dispatch(showFailure(strings.SOCIAL_LOGIN_ERROR())),
        }),
      ),
};
