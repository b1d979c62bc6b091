import { PAYMENT_STATUS } from '@constants/orders';
import { PAYMENT_METHODS } from '@constants/payments';
import { orderService } from '@services/orders';
import { outcomeOfOrder, watchOrder } from '@services/orders/outcome';
import { orderUnderWay } from '@services/orders/underWay';
import type { PaymentNews } from '@services/payments/steps';
import { strings } from '@translations/home';
import type { ExternalError, OrderRecord } from '@wire/orders';
import { logEvent } from '../analytics/actions';
import { EVENTS } from '../analytics/events';
import { savedCards } from '../auth/account/savedCards';
import { authSlice } from '../auth/slice';
import { cartActions } from '../cart/actions';
import { clearCart } from '../cart/pricing';
import type { Thunk } from '../core/actions';
import { deliverySlice } from '../delivery/slice';
import { dialogActions } from '../dialog/actions';
import { paymentDialogs } from '../dialog/entries/payments';
import { showFailure } from '../dialog/failures';
import { unconfirmedPointsSelector } from '../loyalties/balance';
import { pointsMultiplierProductsSelector } from '../loyalties/selectors';
import { resetToTab } from '../nav/resets';
import { getActiveOrders } from '../order/activeOrders';
import { confirmedOrderDialogs } from '../order/dialogs';
import { getPastOrders } from '../order/pastOrders';
import { type OrderPayment, paymentSlice } from './slice';

const { ADD_TOLD_ID, LOG_SUCCESSFUL_PAYMENT, REMOVE_PROCESSING_ID, SET_TOKENIZE_CARD, SET_ONLINE_PAYMENT } =
  paymentSlice.actions;

export const refreshOrders = (): Thunk => dispatch => {
  dispatch(getActiveOrders());
  dispatch(getPastOrders());
};

/** The next order is wanted as soon as possible, unless the customer says otherwise. */
const emptyCart = (): Thunk => dispatch => {
  dispatch(clearCart());
  dispatch(deliverySlice.actions.CONFIRM_CHOICE({ requestedTime: null, deliveryTime: {} }));
};

/** What the cart tells of its order, before it is emptied. */
const closeCart = (): Thunk => (dispatch, getState) => {
  const state = getState();
  const { prices } = state.cart;
  dispatch(LOG_SUCCESSFUL_PAYMENT(prices));
  if (prices.giftCard) dispatch(logEvent(EVENTS.USE_GIFT_CARD(prices)));
  dispatch(authSlice.actions.UPDATE_CONFIRMED_POINTS(unconfirmedPointsSelector(state)));
  dispatch(emptyCart());
};

/** The order is on its way, and the cart is empty, unless the customer has filled it anew. */
export const onSuccesfullPayment =
  ({ isOnline, isOwnCart = true }: { isOnline: boolean; isOwnCart?: boolean }): Thunk =>
  (dispatch, getState) => {
    const points = isOwnCart ? pointsMultiplierProductsSelector(getState()).totalWithMultiply : 0;
    dispatch(logEvent(EVENTS.ORDER_GENERATED));
    dispatch(dialogActions.showDialog(confirmedOrderDialogs.orderCreated({ isOnline, points })));
    dispatch(refreshOrders());
    if (isOnline) dispatch(resetToTab('ActiveOrders'));
    if (isOwnCart) dispatch(closeCart());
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
export const tellEnd =
  (orderId: number, tell: Thunk): Thunk =>
  (dispatch, getState) => {
    if (getState().payment.toldIds.includes(orderId)) return;
    dispatch(ADD_TOLD_ID(orderId));
    dispatch(closePayment({ orderId }));
    orderUnderWay.forget(orderId);
    dispatch(tell);
  };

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

/** The payment hasn't begun. Its order still waits for the money, and is the one that the next try pays. */
export const onUnbegunPayment =
  (payment: OrderPayment): Thunk =>
  dispatch => {
    orderUnderWay.update(payment.orderId, { isPaying: false });
    dispatch(closePayment(payment));
    dispatch(showOnlinePaymentError(payment));
  };

/** Nobody knows whether the order has been paid. The list of orders will show it, and offer another try if not. */
const tellUnknown = ({ orderId }: OrderPayment): Thunk =>
  tellEnd(orderId, dispatch => {
    dispatch(resetToTab('ActiveOrders'));
    dispatch(emptyCart());
    dispatch(showFailure(strings.MAY_BE_PAID()));
    dispatch(refreshOrders());
  });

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

/**
 * Ends a payment whose money may have been taken. What the gateway says of a success counts; all else is read from the
 * order itself: what has been paid must not be paid again.
 */
export const settlePayment =
  (payment: OrderPayment, { status, isOver, isWithoutPage }: PaymentNews = {}): Thunk<Promise<void>> =>
  async dispatch => {
    const { orderId, method } = payment;
    orderUnderWay.update(orderId, { isPaying: true });
    const hasEnded = (order: OrderRecord) =>
      outcomeOfOrder(order) !== 'open' ||
      Boolean(isOver || (isWithoutPage && order.payment_status === PAYMENT_STATUS.SECURE_VALIDATION));
    const read = () => orderService.findOrder({ id: orderId });
    const isPaid = status === PAYMENT_STATUS.COMPLETED;
    const order = isPaid ? null : await watchOrder({ read, hasEnded, patience: PATIENCE });
    if (keepsCards(method)) dispatch(chooseSavedCard());
    if (isPaid || (order && outcomeOfOrder(order) === 'done')) {
      dispatch(tellEnd(orderId, onSuccesfullPayment({ isOnline: true })));
    } else dispatch(order ? onOnlinePaymentError(payment, order.external_error) : tellUnknown(payment));
  };
