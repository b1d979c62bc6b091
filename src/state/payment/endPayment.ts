import { PAYMENT_STATUS } from '@constants/orders';
import { PAYMENT_METHODS } from '@constants/payments';
import { orderService } from '@services/orders';
import { normalizeOrder } from '@services/orders/normalize';
import { isPaidAtTheDoor, outcomeOfOrder } from '@services/orders/outcome';
import { type OrderUnderWay, ordersUnderWay, signatureOf, withoutOrdered } from '@services/orders/underWay';
import type { PaymentNews } from '@services/payments/steps';
import { strings } from '@translations/home';
import { ownTexts } from '@translations/tables';
import { retry } from '@utils/retry';
import type { ExternalError, OrderRecord } from '@wire/orders';
import { logEvent } from '../analytics/actions';
import { EVENTS } from '../analytics/events';
import { savedCards } from '../auth/account/savedCards';
import { authSlice } from '../auth/slice';
import { cartActions } from '../cart/actions';
import { clearCart } from '../cart/pricing';
import { cartSlice } from '../cart/slice';
import type { Thunk } from '../core/actions';
import { deliverySlice } from '../delivery/slice';
import { dialogActions } from '../dialog/actions';
import { messageDialogs } from '../dialog/entries/messages';
import { paymentDialogs } from '../dialog/entries/payments';
import { showFailure } from '../dialog/failures';
import { unconfirmedPointsSelector } from '../loyalties/balance';
import { pointsMultiplierProductsSelector } from '../loyalties/selectors';
import { resetToTab } from '../nav/resets';
import { getActiveOrders } from '../order/activeOrders';
import { confirmedOrderDialogs } from '../order/dialogs';
import { getPastOrders } from '../order/pastOrders';
import { orderSlice } from '../order/slice';
import { type OrderPayment, paymentSlice } from './slice';

const { ADD_TOLD_ID, LOG_SUCCESSFUL_PAYMENT, REMOVE_PROCESSING_ID, SET_TOKENIZE_CARD, SET_ONLINE_PAYMENT } =
  paymentSlice.actions;
const { SET_NEW_ORDER } = orderSlice.actions;

const texts = ownTexts(
  { restIsLeft: 'Lo que agregaste después no es parte de este pedido. Sigue en tu carrito.' },
  { restIsLeft: 'O que adicionaste depois não faz parte deste pedido. Continua no teu carrinho.' },
);

export const refreshOrders = (): Thunk => dispatch => {
  dispatch(getActiveOrders());
  dispatch(getPastOrders());
};

/** The next order is wanted as soon as possible, unless the customer says otherwise. */
const emptyCart = (): Thunk => dispatch => {
  dispatch(clearCart());
  dispatch(deliverySlice.actions.CONFIRM_CHOICE({ requestedTime: null, deliveryTime: {} }));
};

/** What has been ordered leaves the cart; what was put in since stays, and is priced anew. */
const takeOutOrdered =
  (ordered: OrderUnderWay['lines']): Thunk =>
  (dispatch, getState) => {
    const before = getState().cart.prices.items;
    const items = withoutOrdered(before, ordered);
    // A cart that was filled since then keeps its code and its time, too.
    if (signatureOf(items) === signatureOf(before)) return;
    dispatch(emptyCart());
    if (items.length === 0) return;
    dispatch(cartSlice.actions.GET_STORED_CART({ prices: { items, total: 0 } }));
    dispatch(dialogActions.showDialogs([messageDialogs.attention(texts.REST_IS_LEFT())]));
  };

/** The order is on its way. `ordered` tells what it was made of, where that may be another cart by now. */
export const onSuccesfullPayment =
  ({ isOnline, ordered }: { isOnline: boolean; ordered?: OrderUnderWay['lines'] }): Thunk =>
  (dispatch, getState) => {
    const { prices } = getState().cart;
    const isOwnCart = ordered === undefined || ordered === signatureOf(prices.items);
    const points = isOwnCart ? pointsMultiplierProductsSelector(getState()).totalWithMultiply : 0;
    dispatch(logEvent(EVENTS.ORDER_GENERATED));
    dispatch(LOG_SUCCESSFUL_PAYMENT(prices));
    dispatch(SET_NEW_ORDER(null));
    dispatch(dialogActions.showDialog(confirmedOrderDialogs.orderCreated({ isOnline, points })));
    dispatch(refreshOrders());
    if (isOnline) dispatch(resetToTab('ActiveOrders'));
    if (isOwnCart) {
      if (prices.giftCard) dispatch(logEvent(EVENTS.USE_GIFT_CARD(prices)));
      dispatch(authSlice.actions.UPDATE_CONFIRMED_POINTS(unconfirmedPointsSelector(getState())));
      dispatch(emptyCart());
    } else dispatch(takeOutOrdered(ordered));
    dispatch(cartActions.orderLoaded());
  };

/** Nothing is under way any more: what has been started can be started anew. */
export const closePayment =
  ({ orderId }: Pick<OrderPayment, 'orderId'>): Thunk =>
  dispatch => {
    dispatch(REMOVE_PROCESSING_ID(orderId));
    dispatch(SET_ONLINE_PAYMENT(null));
    dispatch(cartActions.orderLoaded());
  };

/** Tells how an order has ended, once, whoever finds it out first. */
const tellEnd =
  (orderId: number, tell: Thunk): Thunk =>
  (dispatch, getState) => {
    if (getState().payment.toldIds.includes(orderId)) return;
    dispatch(ADD_TOLD_ID(orderId));
    dispatch(closePayment({ orderId }));
    ordersUnderWay.update({ id: orderId }, { isTold: true });
    dispatch(tell);
  };

interface MadeOrder {
  id: number;
  isOnline: boolean;
  /** Where somebody has read it. */
  record?: OrderRecord | null;
}

const tellSuccess =
  ({ id, isOnline, record }: MadeOrder): Thunk<Promise<void>> =>
  async dispatch => {
    const sent = await ordersUnderWay.find({ id });
    if (record) dispatch(SET_NEW_ORDER(normalizeOrder(record)));
    dispatch(tellEnd(id, onSuccesfullPayment({ isOnline, ordered: sent?.lines })));
  };

/** An order has come about. */
export const tellOrder = (record: OrderRecord) =>
  tellSuccess({ id: record.id, isOnline: !isPaidAtTheDoor(record), record });

const showOnlinePaymentError =
  ({ name }: OrderPayment, reason: ExternalError | null = null): Thunk =>
  dispatch => {
    dispatch(logEvent(EVENTS.ORDER_ERROR));
    dispatch(
      reason
        ? dialogActions.showDialog(paymentDialogs.paymentError(reason))
        : showFailure(strings.ERROR_ONLINE_PAYMENT(name)),
    );
    dispatch(refreshOrders());
    // The one that was to pay may be gone.
    dispatch(savedCards.getCards());
  };

/** The order hasn't been paid, and won't be: its cart can be ordered again. */
const onOnlinePaymentError = (payment: OrderPayment, reason: ExternalError | null) =>
  tellEnd(payment.orderId, showOnlinePaymentError(payment, reason));

/** The payment has come to nothing, but its order still waits for the money, and is the one that the next try pays. */
export const onUnbegunPayment =
  (payment: OrderPayment): Thunk =>
  dispatch => {
    dispatch(closePayment(payment));
    dispatch(showOnlinePaymentError(payment));
  };

/** Nobody knows whether the order has been paid. It is kept, and looked at before the cart is ordered again. */
const tellUnknown =
  (payment: OrderPayment): Thunk =>
  dispatch => {
    ordersUnderWay.update({ id: payment.orderId }, { money: 'possible' });
    dispatch(closePayment(payment));
    dispatch(resetToTab('ActiveOrders'));
    dispatch(showFailure(strings.MAY_BE_PAID()));
    dispatch(refreshOrders());
  };

/** The card that has just been saved pays next time too. */
const chooseSavedCard = (): Thunk => (dispatch, getState) => {
  if (!getState().payment.tokenizeCard) return;
  dispatch(SET_TOKENIZE_CARD(false));
  dispatch(savedCards.findNewCard({ isChosen: true }));
};

const keepsCards = (method: string) => method.includes(PAYMENT_METHODS.INGENICO);

/** How long the customer waits to be told how a payment has ended, in milliseconds. */
const PATIENCE = 120_000;

/** The orders' screen shows that the payment is being looked at. Until its end the cart can't be ordered again. */
export const showValidation = (): Thunk => dispatch => {
  dispatch(cartActions.orderLoading());
  dispatch(resetToTab('ActiveOrders'));
};

/** Looks at an order until it has ended, once at least. Null where it hasn't when patience is over. */
const watchOrder = (id: number, hasEnded: (order: OrderRecord) => boolean, patience: number) => {
  const readEnd = async () => {
    const answer = await orderService.getOrder(id);
    return answer.ok && hasEnded(answer.data) ? answer.data : null;
  };
  return retry(readEnd, { isEnough: Boolean, patience });
};

/**
 * Ends a payment whose money may have been taken. What the gateway says of a success counts; all else is read from the
 * order itself: what has been paid must not be paid again.
 */
export const settlePayment =
  (payment: OrderPayment, news: PaymentNews = {}): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { orderId: id, method } = payment;
    const { status, isOver, hasFailed, isWithoutPage } = news;
    const isPaid = status === PAYMENT_STATUS.COMPLETED;
    const lacksPage = (order: OrderRecord) =>
      Boolean(isWithoutPage) && order.payment_status === PAYMENT_STATUS.SECURE_VALIDATION;
    const hasEnded = (order: OrderRecord) =>
      isPaid || isOver || hasFailed || outcomeOfOrder(order) !== 'open' || lacksPage(order);
    const isKnown = isPaid && getState().order.newOrder?.id === id;
    const record = isKnown ? null : await watchOrder(id, hasEnded, isPaid ? 0 : PATIENCE);
    if (keepsCards(method)) dispatch(chooseSavedCard());
    const outcome = isPaid ? 'done' : record && outcomeOfOrder(record);
    if (outcome === 'done') await dispatch(tellSuccess({ id, isOnline: true, record }));
    else if (!record) dispatch(tellUnknown(payment));
    else if (outcome === 'refused') dispatch(onOnlinePaymentError(payment, record.external_error));
    else {
      await ordersUnderWay.update({ id }, { money: hasFailed ? 'possible' : undefined });
      dispatch(onUnbegunPayment(payment));
    }
  };
