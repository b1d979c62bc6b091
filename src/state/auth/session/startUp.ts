import { deepLinkKeywords } from '@constants/deepLinks';
import { authService } from '@services/auth';
import { setAuthHeader } from '@services/http/clients';
import { apiSetup } from '@services/http/setup';
import type { Thunk } from '../../core/actions';
import { deliveryActions } from '../../delivery/actions';
import { resetToHome } from '../../nav/resets';
import { resumeOrder } from '../../order/followOrder';
import { restorePaymentMethod } from '../../payment/choose';
import { updateAdvertisingId } from '../../pushNotifications/advertisingId';
import { savedCards } from '../account/savedCards';
import { authSlice } from '../slice';
import { showMaintenance } from './firstScreens';
import { links } from './links';
import { getUserInfo } from './userInfo';

/** The start is over. A link to the quick order has waited for it. */
export const setAppReady = (): Thunk => (dispatch, getState) => {
  dispatch(authSlice.actions.FINISH_INITIAL_LOADING());
  if (getState().auth.deepLinkUrl?.includes(deepLinkKeywords.QUICK_ORDER)) {
    dispatch(links.handleQuickOrderFromDeepLink());
  }
};

/** Takes up the session of a customer or a guest; without one, the app is ready at once. */
const setUp =
  (redirect = true): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const tokens = await authService.getTokens();
    const token = tokens?.idToken ?? (await authService.getGuestToken());
    if (!token) {
      if (redirect) dispatch(resetToHome());
      await dispatch(restorePaymentMethod());
      dispatch(setAppReady());
      return;
    }
    setAuthHeader(token);
    await dispatch(links.handleDeeplinkOnAppReady());
    await dispatch(getUserInfo({ redirect }));
    if (!getState().auth.currentUser) return;
    dispatch(resumeOrder());
    await dispatch(savedCards.getCards());
    await dispatch(restorePaymentMethod());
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
      await dispatch(deliveryActions.setUp());
      await dispatch(setUp(redirect));
    },
};
