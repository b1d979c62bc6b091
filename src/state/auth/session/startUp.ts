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

/** The start is over, which a link may have waited for. A visitor is only told what the quick order needs. */
const setAppReady = (): Thunk => (dispatch, getState) => {
  dispatch(authSlice.actions.FINISH_INITIAL_LOADING());
  const { currentUser, deepLinkUrl } = getState().auth;
  if (currentUser || isQuickOrderLink(deepLinkUrl)) dispatch(links.followKeptLink());
};

/** The session stays good for another try. Until then, whoever goes on does so as nobody. */
const offerRetry =
  (answer: Failure): Thunk =>
  dispatch => {
    const retry = () => {
      dispatch(resetToStart());
      return dispatch(startUp.initialLoading());
    };
    const goOn = () => dispatch(links.followKeptLink());
    dispatch(dialogActions.showDialog(messageDialogs.startAgain(messageOf(answer), retry, goOn)));
  };

/** Opens the menu of a customer, or that of the store to which a link leads. */
const openFirstScreen =
  ({ id }: User): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    dispatch(getRecentAddresses(id));
    // A linked store may not have all that is in it.
    await dispatch(cartActions.getStoredCart());
    const ownStore = getState().delivery.selectedStore;
    // That store comes first, and then its menu.
    const following = dispatch(links.followKeptLink()).then(() => true);
    const hasFollowed = await noLaterThan(2 * START_PATIENCE, following, false);
    if (getCurrentRouteName(getState().nav) === 'InitialLoading') dispatch(resetToHome());
    if (!hasFollowed) dispatch(tellFailure({ ok: false, problem: 'TIMEOUT_ERROR' }));
    // At a linked store the address is the store's own.
    if (getState().delivery.selectedStore === ownStore) dispatch(validateStoredAddress());
  };

/** Goes on with the session of a customer or a guest. */
const resume =
  (token: string): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    setAuthHeader(token);
    const answer = await dispatch(atStart(getUserInfo()));
    if (!answer?.ok) {
      removeUserHeaders();
      // Tokens that have only grown old may be refused, too.
      const isOver =
        !answer || (isRefusal(answer.problem) && (await authService.getSessionState()) !== 'renewable');
      if (isOver && (await authService.isCreatedGuest())) {
        // There is nobody to sign in as.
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
    // Otherwise it is told as soon as it is there.
    if (getState().pushNotifications.token) dispatch(pushNotificationActions.refreshToken());
    await dispatch(openFirstScreen(answer.data));
  };

export const startUp = {
  setAppReady,

  /** Goes on without anybody signed in. */
  openAsVisitor: (): Thunk => dispatch => {
    dispatch(resetToHome());
    dispatch(setAppReady());
  },

  /** The first load, up to the first screen. */
  initialLoading: (): Thunk<Promise<void>> => async dispatch => {
    apiSetup(() => dispatch(showMaintenance()));
    dispatch(restorePaymentMethod());
    await dispatch(deliveryActions.setUp());
    // Most starts lead to the menu, whose own code is still on its way.
    dispatch(getCatalogue());
    const tokens = await authService.getTokens();
    const token = tokens?.idToken ?? (await authService.getGuestToken());
    if (token) await dispatch(resume(token));
    else dispatch(startUp.openAsVisitor());
  },
};
