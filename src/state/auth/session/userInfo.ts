import { authService } from '@services/auth';
import { removeUserHeaders, setEmailHeader } from '@services/http/clients';
import type { ApiResponse } from '@services/http/response';
import type { User } from '@services/models/user';
import { keysToCamelCase } from '@utils/keyCase';
import { noLaterThan } from '@utils/noLaterThan';
import type { Thunk } from '../../core/actions';
import { validateStoredAddress } from '../../delivery/validation';
import { resetToLogin, resetToTab } from '../../nav/resets';
import { getActiveOrders } from '../../order/activeOrders';
import { getRecentAddresses, setActiveAddress } from '../account/activeAddress';
import { restoreLegalAge } from '../account/legalAge';
import { authFetches } from '../slice';
import { redirectWithAddress } from './firstScreens';

/** The customer's record, with what only the device knows. */
const loadUser = async (): Promise<ApiResponse<User>> => {
  const answer = await authService.getUserInfo();
  if (!answer.ok) return answer;
  const socialLogins = (await authService.getSocialLogin()) ?? [];
  const socialLogin = socialLogins.includes(answer.data.id);
  return { ...answer, data: { ...keysToCamelCase(answer.data), socialLogin } };
};

/** The first screen of a customer who was signed in already. */
const openFirstScreen =
  (user: User): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    dispatch(getRecentAddresses(user.id));
    const { readNotifications } = getState().pushNotifications;
    const followsOrder = readNotifications.some(({ type }) => type === 'tracking');
    const address = await authService.getActiveAddress();
    const isPlaceKnown = getState().delivery.selectedStore !== null && address !== null;
    if (isPlaceKnown) {
      dispatch(setActiveAddress(address, false));
      dispatch(validateStoredAddress(address));
    }
    if (followsOrder) {
      dispatch(getActiveOrders());
      dispatch(resetToTab('Menu'));
    } else if (isPlaceKnown) {
      dispatch(resetToTab('Menu', { queryParams: getState().auth.deepLinkParams }));
    } else await dispatch(redirectWithAddress(user));
  };

export interface UserInfoOptions {
  redirect?: boolean;
  /** In milliseconds; as long as any request may take when left out. */
  patience?: number;
  /** Whether the customer has gone on without waiting. */
  isAbandoned?: () => boolean;
}

/**
 * Loads the customer; with `redirect` it also chooses the app's first screen. Where the customer can't be loaded then,
 * whoever goes on does so as nobody, though the device keeps the session.
 */
export const getUserInfo =
  ({ redirect = false, patience, isAbandoned }: UserInfoOptions = {}): Thunk<Promise<unknown>> =>
  dispatch =>
    dispatch(
      authFetches.USER_INFO({
        service: () =>
          patience ? noLaterThan(patience, loadUser(), { ok: false, problem: 'TIMEOUT_ERROR' }) : loadUser(),
        isAbandoned,
        injections: {
          withPostSuccess: async (_, { data: user }) => {
            setEmailHeader(user.email);
            dispatch(restoreLegalAge(user.id));
            if (redirect) await dispatch(openFirstScreen(user));
          },
          withPostFailure: () => {
            if (!redirect) return;
            removeUserHeaders();
            dispatch(resetToLogin());
          },
        },
      }),
    );
