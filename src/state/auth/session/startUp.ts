import { deepLinkKeywords } from '@constants/deepLinks';
import { authService } from '@services/auth';
import { removeUserHeaders, setAuthHeader } from '@services/http/clients';
import { isRefusal, type Problem } from '@services/http/response';
import { apiSetup } from '@services/http/setup';
import { noLaterThan } from '@utils/noLaterThan';
import type { Thunk } from '../../core/actions';
import { deliveryActions, START_PATIENCE } from '../../delivery/actions';
import { dialogActions } from '../../dialog/actions';
import { messageDialogs } from '../../dialog/entries/messages';
import { messageOf } from '../../dialog/failures';
import { getCatalogue } from '../../menu/catalogue';
import { leavingOfScreen } from '../../nav/closing';
import { resetToHome } from '../../nav/resets';
import { resumeOrders } from '../../order/followOrder';
import { restorePaymentMethod } from '../../payment/choose';
import { updateAdvertisingId } from '../../pushNotifications/advertisingId';
import { savedCards } from '../account/savedCards';
import { authSlice } from '../slice';
import { showMaintenance } from './firstScreens';
import { links } from './links';
import { getUserInfo, type UserInfoOptions } from './userInfo';

/** The start is over. A link to the quick order has waited for it. */
export const setAppReady = (): Thunk => (dispatch, getState) => {
  dispatch(authSlice.actions.FINISH_INITIAL_LOADING());
  if (getState().auth.deepLinkUrl?.includes(deepLinkKeywords.QUICK_ORDER)) {
    dispatch(links.handleQuickOrderFromDeepLink());
  }
};

/** Goes on with a session. Where the customer can't be loaded, it stays good for another try. */
const resume =
  (token: string, options: UserInfoOptions): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    setAuthHeader(token);
    await dispatch(getUserInfo(options));
    const { currentUser, currentUserError } = getState().auth;
    if (currentUser) {
      dispatch(resumeOrders());
      await dispatch(savedCards.getCards());
      await dispatch(restorePaymentMethod());
      dispatch(updateAdvertisingId());
    } else if (options.isAbandoned?.()) removeUserHeaders();
    else if (!isRefusal(currentUserError)) dispatch(offerRetry(token, currentUserError as Problem));
  };

const offerRetry =
  (token: string, problem: Problem): Thunk =>
  dispatch => {
    const retry = () => dispatch(resume(token, { redirect: true, isAbandoned: dispatch(leavingOfScreen()) }));
    dispatch(dialogActions.showDialog(messageDialogs.retry(messageOf({ ok: false, problem }), retry)));
  };

/** Takes up the session of a customer or a guest; without one, the app is ready at once. */
const setUp =
  (redirect = true): Thunk<Promise<void>> =>
  async dispatch => {
    const tokens = await authService.getTokens();
    const token = tokens?.idToken ?? (await authService.getGuestToken());
    if (!token) {
      if (redirect) dispatch(resetToHome());
      await dispatch(restorePaymentMethod());
      dispatch(setAppReady());
      return;
    }
    await noLaterThan(START_PATIENCE, dispatch(links.handleDeeplinkOnAppReady()), undefined);
    await dispatch(resume(token, { redirect, patience: START_PATIENCE }));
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
      // Most starts lead to the menu, whose own code is still on its way.
      dispatch(getCatalogue());
      await dispatch(setUp(redirect));
    },
};
