import { isRecordOf, orderService } from '@services/orders';
import { sentOrders } from '@services/orders/sentOrders';
import { ownTexts } from '@translations/tables';
import { isLoggedUserSelector } from '../auth/selectors';
import { redirectToCart } from '../auth/session/firstScreens';
import { signInAgain } from '../auth/session/signInAgain';
import { cartActions } from '../cart/actions';
import { placeSelector } from '../cart/pricedFor';
import { showBlockedItems } from '../cart/pricing';
import { type OrderRun, takeCart } from '../cart/takeCart';
import type { Thunk } from '../core/actions';
import { dialogActions } from '../dialog/actions';
import { messageDialogs } from '../dialog/entries/messages';
import { navigate } from '../nav/actions';
import { leavingOfScreen } from '../nav/closing';
import type { OrderArguments } from './confirmation';
import { checkOrder } from './confirmOrder';
import { confirmedOrderDialogs } from './dialogs';
import { verifyTime } from './orderTime';
import { refreshAndValidateCartItems } from './verifyCart';

const strings = ownTexts(
  { isEmptied: 'Pediste o vaciaste este carrito en otra pestaña.' },
  { isEmptied: 'Pediste ou esvaziaste este carrinho noutro separador.' },
);

/** Continues with the order, after asking for missing contact data. */
const proceed =
  (order: OrderArguments): Thunk<Promise<OrderRun | null>> =>
  async (dispatch, getState) => {
    const { currentUser } = getState().auth;
    const isRegistered = isLoggedUserSelector(getState());
    // A provider such as Apple may have told no name.
    if (isRegistered && currentUser?.phone && currentUser.name) {
      return dispatch(checkOrder({ ...order, acceptPoll: currentUser.acceptPoll }));
    }
    const { seen, privacyPolicies, companyId } = order;
    const params = { isUpdate: isRegistered, seen, privacyPolicies, companyId };
    dispatch(navigate({ routeName: 'GuestInformation', params }));
    return null;
  };

/**
 * Whether the backend knows an active order that makes this one look like a duplicate. Orders whose result the customer
 * doesn't know yet have a question of their own.
 */
const hasActiveOrder = (): Thunk<Promise<boolean>> => async (_, getState) => {
  if (!getState().auth.currentUser) return false;
  const answer = await orderService.getLastActiveOrder();
  const order = answer.ok ? answer.data : undefined;
  const untold = (await sentOrders.get()).filter(({ isTold }) => !isTold);
  return order !== undefined && !untold.some(sent => isRecordOf(sent, order));
};

/**
 * Leads from the checkout to the order. In this sequence, the customer signs in if another device has ended the
 * session, chooses another time if the store has closed, is told about products that are sold out, is asked about an
 * active order, and adds missing contact data.
 */
const validate = (order: OrderArguments) =>
  takeCart(async dispatch => {
    const hasLeft = dispatch(leavingOfScreen());
    const [isSecond, { missingItems }] = await Promise.all([
      dispatch(hasActiveOrder()),
      dispatch(refreshAndValidateCartItems()),
    ]);
    // The calls before may have shown that the session has ended.
    if ((await dispatch(signInAgain({ redirect: redirectToCart, hasLeft }))) || hasLeft()) return null;
    if (!(await dispatch(verifyTime()))) return null;
    if (missingItems.length > 0) dispatch(showBlockedItems(missingItems));
    else if (isSecond) {
      const onConfirm = () => dispatch(takeCart(proceed(order)));
      dispatch(dialogActions.showDialog(confirmedOrderDialogs.activeOrder({ onConfirm })));
    } else return dispatch(proceed(order));
    return null;
  });

/**
 * Orders the cart, unless it was ordered or emptied in another tab of the browser. The checkout asks for a missing address
 * when it opens, but the system's back button leads past that question.
 */
export const validateOrder =
  (order: OrderArguments = {}): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    await dispatch(cartActions.followOtherTab());
    if (getState().cart.prices.items.length === 0)
      dispatch(dialogActions.showDialog(messageDialogs.attention(strings.IS_EMPTIED())));
    else if (!placeSelector(getState()))
      dispatch(navigate({ routeName: 'EditAddress', params: { showCloseButton: true, goToCart: true } }));
    else await dispatch(validate(order));
  };
