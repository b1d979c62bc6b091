import { authService } from '@services/auth';
import { removeUserHeaders, setAuthHeader } from '@services/http/clients';
import { inTime, START_PATIENCE } from '@services/http/inTime';
import { type Failure, isRefusal } from '@services/http/response';
import { apiSetup } from '@services/http/setup';
import type { User } from '@services/models/user';
import { noLaterThan } from '@utils/noLaterThan';
import { cartActions } from '../../cart/actions';
import type { FetchAction, Thunk } from '../../core/actions';
import { deliveryActions } from '../../delivery/actions';
import { validateStoredAddress } from '../../delivery/validation';
import { dialogActions } from '../../dialog/actions';
import { messageDialogs } from '../../dialog/entries/messages';
import { messageOf, tellFailure } from '../../dialog/failures';
import { getCatalogue } from '../../menu/catalogue';
import { retryFailedLoads } from '../../menu/reload';
import { resetToHome, resetToLogin, resetToStart } from '../../nav/resets';
import { getCurrentRouteName } from '../../nav/selectors';
import { resumeOrders } from '../../order/followOrder';
import { restorePaymentMethod } from '../../payment/choose';
import { pushNotificationActions } from '../../pushNotifications/actions';
import { updateAdvertisingId } from '../../pushNotifications/advertisingId';
import { getRecentAddresses } from '../account/activeAddress';
import { savedCards } from '../account/savedCards';
import { authSlice } from '../slice';
import { showMaintenance } from './firstScreens';
import { isQuickOrderLink, links } from './links';
import { getUserInfo } from './userInfo';

const atStart = <Body, Argument>(fetch: FetchAction<Body, Argument>): FetchAction<Body, Argument> => ({
  ...fetch,
  service: argument => inTime(fetch.service(argument)),
});

/**
 * Ends the start, and follows a link that has waited for it. A visitor with a link to the quick order is told what it
 * needs.
 */
const setAppReady = (): Thunk => (dispatch, getState) => {
  dispatch(authSlice.actions.FINISH_INITIAL_LOADING());
  const { currentUser, deepLinkUrl } = getState().auth;
  // Whoever has gone on to the menu after the session's end is a visitor from now on, also after the next start.
  if (!currentUser) authService.removeEndedTokens();
  if (currentUser || isQuickOrderLink(deepLinkUrl)) dispatch(links.followKeptLink());
};

/** Offers to try the start again. The session remains for that; customers who continue without it are visitors. */
const offerRetry =
  (answer: Failure): Thunk =>
  dispatch => {
    const retry = () => {
      dispatch(resetToStart());
      dispatch(retryFailedLoads());
      return dispatch(startUp.initialLoading());
    };
    const goOn = () => dispatch(links.followKeptLink());
    dispatch(dialogActions.showDialog(messageDialogs.startAgain(messageOf(answer), retry, goOn)));
  };

/** Opens the customer's menu, or that of the store in a link. */
const openFirstScreen =
  ({ id }: User): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    dispatch(getRecentAddresses(id));
    // The cart is restored first, because the linked store may not sell all of its products.
    await dispatch(cartActions.getStoredCart());
    // The link changes the store, whose menu must be loaded afterwards.
    const following = dispatch(links.followKeptLink()).then(() => true);
    const hasFollowed = await noLaterThan(2 * START_PATIENCE, following, false);
    if (getCurrentRouteName(getState().nav) === 'InitialLoading') dispatch(resetToHome());
    if (!hasFollowed) dispatch(tellFailure({ ok: false, problem: 'TIMEOUT_ERROR' }));
    dispatch(validateStoredAddress());
  };

/** Continues the session of a customer or a guest. */
const resume =
  (token: string): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    setAuthHeader(token);
    const answer = await dispatch(atStart(getUserInfo()));
    if (!answer?.ok) {
      removeUserHeaders();
      // A token that couldn't be renewed for lack of an answer may still be renewed later.
      const isOver =
        !answer || (isRefusal(answer.problem) && (await authService.getSessionState()) !== 'renewable');
      if (isOver && !(await authService.isLogged())) {
        // No session is left.
        await authService.removeGuestToken();
        dispatch(startUp.openAsVisitor());
        return;
      }
      dispatch(resetToLogin());
      if (!isOver) dispatch(offerRetry(answer));
      return;
    }
    dispatch(resumeOrders());
    dispatch(atStart(savedCards.getCards()));
    dispatch(updateAdvertisingId());
    // If the token arrives later, it is sent then.
    if (getState().pushNotifications.token) dispatch(pushNotificationActions.refreshToken());
    await dispatch(openFirstScreen(answer.data));
  };

export const startUp = {
  setAppReady,

  /** Continues without a session. */
  openAsVisitor: (): Thunk => dispatch => {
    dispatch(resetToHome());
    dispatch(setAppReady());
    dispatch(validateStoredAddress());
  },

  /** Loads what the app needs for its first screen, and opens it. */
  initialLoading: (): Thunk<Promise<void>> => async dispatch => {
    apiSetup({
      onMaintenance: () => dispatch(showMaintenance()),
      onSessionRenewed: () => dispatch(authSlice.actions.COUNT_SESSION()),
    });
    dispatch(restorePaymentMethod());
    await dispatch(deliveryActions.setUp());
    // Most starts lead to the menu, so it is requested while the screen's code is still loading.
    dispatch(getCatalogue());
    const tokens = await authService.getTokens();
    const token = tokens?.idToken ?? (await authService.getGuestToken());
    if (token) await dispatch(resume(token));
    else dispatch(startUp.openAsVisitor());
  },
};
