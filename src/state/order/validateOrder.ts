import { authService } from '@services/auth';
import { isRecordOf, orderService } from '@services/orders';
import { sentOrders } from '@services/orders/sentOrders';
import { redirectToCart } from '../auth/session/firstScreens';
import { signOuts } from '../auth/session/signOut';
import { type OrderRun, takeCart } from '../cart/takeCart';
import type { Thunk } from '../core/actions';
import { dialogActions } from '../dialog/actions';
import { navigate } from '../nav/actions';
import { leavingOfScreen } from '../nav/closing';
import type { OrderArguments } from './confirmation';
import { checkOrder } from './confirmOrder';
import { confirmedOrderDialogs } from './dialogs';
import { refreshAndValidateCartItems, showBlockedItems } from './verifyCart';

/** Goes on to the order, or asks first for what isn't known of who orders. */
const proceed =
  (order: OrderArguments, isGuest: boolean): Thunk<Promise<OrderRun | null>> =>
  async (dispatch, getState) => {
    const { currentUser } = getState().auth;
    const isRegistered = currentUser !== null && !isGuest;
    if (isRegistered && currentUser.phone) {
      return dispatch(checkOrder({ ...order, acceptPoll: currentUser.acceptPoll }));
    }
    const { privacyPolicies, companyId } = order;
    const params = { isUpdate: isRegistered, privacyPolicies, companyId };
    dispatch(navigate({ routeName: 'GuestInformation', params }));
    return null;
  };

/** Whether an order is under way that makes a second one look like a mistake. Those that aren't told yet ask for themselves. */
const hasActiveOrder = (): Thunk<Promise<boolean>> => async (_, getState) => {
  if (!getState().auth.currentUser) return false;
  const answer = await orderService.getLastActiveOrder();
  const order = answer.ok ? answer.data : undefined;
  const untold = (await sentOrders.get()).filter(({ isTold }) => !isTold);
  return order !== undefined && !untold.some(sent => isRecordOf(sent, order));
};

/**
 * From the checkout to the order. Whom another device has signed out signs in first; then come what has sold out, an order
 * under way and missing data.
 */
export const validateOrder = (order: OrderArguments = {}) =>
  takeCart(async dispatch => {
    const hasLeft = dispatch(leavingOfScreen());
    const [session, isSecond, { missingItems }, isGuest] = await Promise.all([
      authService.getSessionState(),
      dispatch(hasActiveOrder()),
      dispatch(refreshAndValidateCartItems()),
      authService.isCreatedGuest(),
    ]);
    if (hasLeft()) return null;
    if (session === 'ended') dispatch(signOuts.loginFromGuest(redirectToCart));
    else if (missingItems.length > 0) dispatch(showBlockedItems(missingItems));
    else if (isSecond) {
      const onConfirm = () => dispatch(takeCart(proceed(order, isGuest)));
      dispatch(dialogActions.showDialog(confirmedOrderDialogs.activeOrder({ onConfirm })));
    } else return dispatch(proceed(order, isGuest));
    return null;
  });
