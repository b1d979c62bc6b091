import { CARD_TYPE, PAYMENT_METHODS } from '@constants/payments';
import { authService } from '@services/auth';
import { orderService } from '@services/orders';
import { strings } from '@translations/home';
import { keysToCamelCase } from '@utils/keyCase';
import { firstToUpper } from '@utils/texts';
import { logEvent } from '../analytics/actions';
import { EVENTS } from '../analytics/events';
import { authSlice } from '../auth/slice';
import { cartActions } from '../cart/actions';
import { clearCart } from '../cart/pricing';
import type { Thunk } from '../core/actions';
import { dialogActions } from '../dialog/actions';
import { paymentDialogs } from '../dialog/entries/payments';
import { showFailure } from '../dialog/failures';
import { unconfirmedPointsSelector } from '../loyalties/balance';
import { pointsSelector } from '../loyalties/selectors';
import { resetToTab } from '../nav/resets';
import { getActiveOrders } from '../order/activeOrders';
import { confirmedOrderDialogs } from '../order/dialogs';
import { getPastOrders } from '../order/pastOrders';
import { paymentActions } from './actions';
import { paymentSlice } from './slice';

const { LOG_SUCCESSFUL_PAYMENT, REMOVE_PROCESSING_ID, SET_TOKENIZE_CARD, SET_ONLINE_PAYMENT } =
  paymentSlice.actions;

export const refreshOrders = (): Thunk => dispatch => {
  dispatch(getActiveOrders());
  dispatch(getPastOrders());
};

/** The order is on its way. One that has been paid needs the cart no longer; any other goes with the message. */
export const onSuccesfullPayment =
  ({ isOnline }: { isOnline: boolean }): Thunk =>
  (dispatch, getState) => {
    const state = getState();
    const { prices } = state.cart;
    dispatch(LOG_SUCCESSFUL_PAYMENT(prices));
    if (prices.giftCard) dispatch(logEvent(EVENTS.USE_GIFT_CARD(prices)));
    dispatch(logEvent(EVENTS.ORDER_GENERATED));
    dispatch(
      dialogActions.showDialog(
        confirmedOrderDialogs.orderCreated({ isOnline, points: pointsSelector(state) }),
      ),
    );
    dispatch(refreshOrders());
    dispatch(authSlice.actions.UPDATE_CONFIRMED_POINTS(unconfirmedPointsSelector(state)));
    if (isOnline) {
      dispatch(resetToTab('ActiveOrders'));
      dispatch(clearCart());
    }
    dispatch(cartActions.orderLoaded());
  };

export interface PaidOrder {
  orderId: number;
  /** The method's key without a card's id. */
  method: string;
}

/** Nothing is under way any more: what has been started can be started anew. */
export const closePayment =
  ({ orderId }: Pick<PaidOrder, 'orderId'>): Thunk =>
  dispatch => {
    dispatch(REMOVE_PROCESSING_ID(orderId));
    dispatch(SET_ONLINE_PAYMENT(null));
    dispatch(cartActions.orderLoaded());
  };

export const onOnlinePaymentError =
  (payment: PaidOrder): Thunk =>
  dispatch => {
    dispatch(closePayment(payment));
    dispatch(logEvent(EVENTS.ORDER_ERROR));
    dispatch(showFailure(strings.ERROR_ONLINE_PAYMENT(firstToUpper(payment.method))));
    dispatch(refreshOrders());
  };

const SETTLED = ['completed', 'failed', 'unauthorized', 'cancelled', 'reversed'];
const LOOKS = 26;
const PAUSE = 2000;

const wait = (milliseconds: number) => new Promise(resolve => setTimeout(resolve, milliseconds));

/** Waits until the backend knows whether the order has been paid. */
const watchOrder = async (orderId: number) => {
  for (let looks = 1; looks <= LOOKS; looks += 1) {
    const answer = await orderService.getOrder(orderId);
    if (answer.ok && SETTLED.includes(answer.data.payment_status)) return answer.data;
    await wait(PAUSE);
  }
  return null;
};

/** The card that has just been saved pays next time too. */
const chooseSavedCard = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const { payment, auth } = getState();
  if (!payment.tokenizeCard) return;
  dispatch(SET_TOKENIZE_CARD(false));
  const answer = await authService.getCards();
  if (!answer.ok) return;
  const cards = keysToCamelCase(answer.data);
  dispatch(authSlice.actions.UPDATE_CARDS(cards));
  const newCard = cards.find(({ id }) => !auth.cards.some(card => card.id === id));
  if (newCard) dispatch(paymentActions.updatePaymentMethod(`${CARD_TYPE}${newCard.id}`));
};

const keepsCards = (method: string) => method.includes(PAYMENT_METHODS.INGENICO);

/**
 * Ends a payment as its status says. Where that says neither yes nor no, the order itself tells: what has been paid
 * must not be paid again.
 */
export const settlePayment =
  (payment: PaidOrder, status?: string): Thunk<Promise<void>> =>
  async dispatch => {
    const isClear = status !== undefined && SETTLED.includes(status);
    const order = isClear ? null : await watchOrder(payment.orderId);
    if (keepsCards(payment.method)) dispatch(chooseSavedCard());
    if ((order?.payment_status ?? status) === 'completed') {
      dispatch(closePayment(payment));
      dispatch(onSuccesfullPayment({ isOnline: true }));
    } else if (order?.external_error) {
      dispatch(closePayment(payment));
      dispatch(logEvent(EVENTS.ORDER_ERROR));
      dispatch(dialogActions.showDialog(paymentDialogs.paymentError(order.external_error)));
      dispatch(refreshOrders());
    } else dispatch(onOnlinePaymentError(payment));
  };
