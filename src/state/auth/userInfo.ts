import { authService } from '@services/auth';
import { setEmailHeader } from '@services/http/clients';
import type { ApiResponse } from '@services/http/response';
import type { User } from '@services/models/user';
import { keysToCamelCase } from '@utils/keyCase';
import type { Thunk } from '../core/actions';
import { sliceActions } from '../core/sliceActions';
import { deliveryActions } from '../delivery/actions';
import { getUnconfirmedPoints, loyaltiesActions } from '../loyalties/actions';
import { resetToLogin, resetToTab } from '../nav/resets';
import { orderActions } from '../order/lateActions';
import { getRecentAddresses, setActiveAddress } from './activeAddress';
import { ofCustomer } from './customerFetch';
import { restoreLegalAge } from './legalAge';
import type { AuthState } from './reducer';
import { redirectWithAddress } from './routing';
import { targets } from './targets';
import { authTypes as types } from './types';

const { fetch } = sliceActions<AuthState>();

/** The customer's record, with what only the device knows. */
const loadUser = async (): Promise<ApiResponse<User>> => {
  const { data, ...answer } = await authService.getUserInfo();
  if (!answer.ok || !data) return { ...answer, ok: false };
  const socialLogins = (await authService.getSocialLogin()) ?? [];
  return { ...answer, data: { ...keysToCamelCase(data), socialLogin: socialLogins.includes(data.id) } };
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
      dispatch(deliveryActions.validateStoredAddress(address, user));
    }
    if (followsOrder) {
      dispatch(orderActions.getActiveOrders());
      dispatch(resetToTab('Menu'));
    } else if (isPlaceKnown) {
      dispatch(resetToTab('Menu', { queryParams: getState().auth.deepLinkParams }));
    } else await dispatch(redirectWithAddress(user));
  };

/** Loads the customer; with `redirect` it also chooses the app's first screen. */
export const getUserInfo =
  ({ redirect = false } = {}): Thunk<Promise<void>> =>
  (dispatch, getState) =>
    dispatch(
      ofCustomer(
        fetch({
          type: types.USER_INFO,
          target: targets.user,
          service: loadUser,
          injections: {
            withPostSuccess: async (_, { data: user }) => {
              if (!user) return;
              setEmailHeader(user.email);
              dispatch(restoreLegalAge(user.id));
              const points = getUnconfirmedPoints(user, getState().cart.prices);
              dispatch(loyaltiesActions.updateUnconfirmedPoints(points));
              if (redirect) await dispatch(openFirstScreen(user));
            },
            withPostFailure: () => {
              if (redirect) dispatch(resetToLogin());
            },
          },
        }),
      ),
    );
