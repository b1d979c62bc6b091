import { authService } from '@services/auth';
import { orderService } from '@services/orders';
import { redirectToCart } from '../auth/session/firstScreens';
import { signOuts } from '../auth/session/signOut';
import { cartActions } from '../cart/actions';
import type { Thunk } from '../core/actions';
import { dialogActions } from '../dialog/actions';
import { navigate } from '../nav/actions';
import { leavingOfScreen } from '../nav/closing';
import { confirmOrder, type OrderArguments } from './confirmOrder';
import { confirmedOrderDialogs } from './dialogs';
import { refreshAndValidateCartItems, showBlockedItems } from './verifyCart';

/** Confirms the order, or asks first for what isn't known of who orders. */
const proceed =
  (order: OrderArguments, isGuest: boolean): Thunk =>
  (dispatch, getState) => {
    const { currentUser } = getState().auth;
    const isRegistered = currentUser !== null && !isGuest;
    if (isRegistered && currentUser.phone) {
      dispatch(confirmOrder({ ...order, acceptPoll: currentUser.acceptPoll }));
      return;
    }
    const { privacyPolicies, companyId } = order;
    dispatch(
      navigate({
        routeName: 'GuestInformation',
        params: { isUpdate: isRegistered, privacyPolicies, companyId },
      }),
    );
    dispatch(cartActions.orderLoaded());
  };

/** Whether an order is under way that makes a second one look like a mistake. */
const hasActiveOrder = async () => {
  const answer = await orderService.getLastActiveOrder();
  return answer.ok && Boolean(answer.data);
};

/**
 * From the checkout to the order. Whom another device has signed out signs in first; then come what has sold out, an order
 * under way and missing data.
 */
export const validateOrder =
  (order: OrderArguments = {}): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const hasLeft = dispatch(leavingOfScreen());
    dispatch(cartActions.orderLoading());
    const [session, isSecond, { missingItems }, isGuest] = await Promise.all([
      authService.getSessionState(),
      getState().auth.currentUser !== null && hasActiveOrder(),
      dispatch(refreshAndValidateCartItems()),
      authService.isCreatedGuest(),
    ]);
    if (hasLeft()) {
      dispatch(cartActions.orderLoaded());
    } else if (session === 'ended') {
      dispatch(cartActions.orderLoaded());
      dispatch(signOuts.loginFromGuest(redirectToCart));
    } else if (missingItems.length > 0) {
      dispatch(showBlockedItems(missingItems));
      dispatch(cartActions.orderLoaded());
    } else if (isSecond) {
      const onConfirm = () => dispatch(proceed(order, isGuest));
      dispatch(dialogActions.showDialog(confirmedOrderDialogs.activeOrder({ onConfirm })));
    } else {
      dispatch(proceed(order, isGuest));
    }
  };
