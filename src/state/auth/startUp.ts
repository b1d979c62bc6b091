import { deepLinkKeywords } from '@constants/deepLinks';
import { authService } from '@services/auth';
import { setAuthHeader } from '@services/http/clients';
import { apiSetup } from '@services/http/setup';
import { noLaterThan } from '@utils/noLaterThan';
import type { Thunk } from '../core/actions';
import { deliveryActions } from '../delivery/actions';
import { resetToHome } from '../nav/resets';
import { updateAdvertisingId } from '../pushNotifications/advertisingId';
import { cards } from './cards';
import { links } from './links';
import { showMaintenance } from './routing';
import { targets } from './targets';
import { authTypes as types } from './types';
import { getUserInfo } from './userInfo';

/** How long the first screen waits for the store, in milliseconds; one that comes later still counts. */
const PATIENCE = 8000;

/** The start is over. A link to the quick order has waited for it. */
export const setAppReady = (): Thunk => (dispatch, getState) => {
  dispatch({ type: types.FINISH_INITIAL_LOADING, target: targets.initial });
  if (getState().auth.deepLinkUrl?.includes(deepLinkKeywords.QUICK_ORDER)) {
    dispatch(links.handleQuickOrderFromDeepLink());
  }
};

/** Takes up the session of a customer or a guest; without one, the app is ready at once. */
const setUp =
  (redirect = true): Thunk<Promise<void>> =>
  async dispatch => {
    const tokens = await authService.getTokens();
    const token = tokens?.idToken ?? (await authService.getGuestToken());
    if (!token) {
      if (redirect) dispatch(resetToHome());
      dispatch(setAppReady());
      return;
    }
    setAuthHeader(token);
    await dispatch(links.handleDeeplinkOnAppReady());
    await dispatch(getUserInfo({ redirect }));
    await dispatch(cards.getCards());
    dispatch(updateAdvertisingId());
  };

export const startUp = {
  setAppReady,
  setUp,

  /** Goes on without anybody signed in. */
  openAsVisitor: (): Thunk => dispatch => {
    dispatch(resetToHome());
    dispatch(setAppReady());
  },

  /** The first load; without `redirect` it leaves the screens alone. */
  initialLoading:
    (redirect = true): Thunk<Promise<void>> =>
    async dispatch => {
      apiSetup(() => dispatch(showMaintenance()));
      await noLaterThan(PATIENCE, dispatch(deliveryActions.setUp()), undefined);
      await dispatch(setUp(redirect));
    },
};
