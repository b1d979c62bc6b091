import { PAYMENT_METHODS } from '@constants/payments';
import { authService } from '@services/auth';
import { orderService } from '@services/orders';
import { outcomeOfOrder } from '@services/orders/outcome';
import { cartActions } from '../cart/actions';
import type { Thunk } from '../core/actions';
import { dialogActions } from '../dialog/actions';
import { navigate } from '../nav/actions';
import { leavingOfScreen } from '../nav/closing';
import { confirmOrder, type OrderArguments } from './confirmOrder';
import { confirmedOrderDialogs } from './dialogs';
import { getOrderUnderWay } from './followOrder';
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

/** Why a second order may be a mistake: one is being made, or can still be paid in the wallet. */
const getOtherOrder = (): Thunk<Promise<'active' | 'inWallet' | null>> => async (_, getState) => {
  const sent = await getOrderUnderWay(getState());
  const [active, inWallet] = await Promise.all([
    orderService.getLastActiveOrder(),
    sent?.method === PAYMENT_METHODS.FPAY ? orderService.findOrder(sent) : undefined,
  ]);
  if (inWallet && outcomeOfOrder(inWallet) === 'open') return 'inWallet';
  return active.ok && active.data ? 'active' : null;
};

/** From the checkout to the order: what has sold out, an order under way and missing data come first. */
export const validateOrder =
  (order: OrderArguments = {}): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const hasLeft = dispatch(leavingOfScreen());
    dispatch(cartActions.orderLoading());
    const [otherOrder, { missingItems }, isGuest] = await Promise.all([
      getState().auth.currentUser ? dispatch(getOtherOrder()) : null,
      dispatch(refreshAndValidateCartItems()),
      authService.isCreatedGuest(),
    ]);
    if (hasLeft()) {
      dispatch(cartActions.orderLoaded());
    } else if (missingItems.length > 0) {
      dispatch(showBlockedItems(missingItems));
      dispatch(cartActions.orderLoaded());
    } else if (otherOrder) {
      const onConfirm = () => dispatch(proceed(order, isGuest));
      dispatch(
        dialogActions.showDialog(
          confirmedOrderDialogs.activeOrder({ onConfirm, isInWallet: otherOrder === 'inWallet' }),
        ),
      );
    } else {
      dispatch(proceed(order, isGuest));
    }
  };
