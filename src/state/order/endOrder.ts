import { PAYMENT_STATUS, waits } from '@constants/orders';
import { PAYMENT_METHODS } from '@constants/payments';
import { without } from '@services/cart/lineList';
import { orderService } from '@services/orders';
import { aliveTries } from '@services/orders/nextStep';
import { normalizeOrder } from '@services/orders/normalize';
import { isNotPaid, isPaidAtTheDoor, outcomeOfOrder } from '@services/orders/outcome';
import { type SentOrder, sentOrders } from '@services/orders/sentOrders';
import type { PaymentNews } from '@services/payments/steps';
import { strings } from '@translations/home';
import { ownTexts } from '@translations/tables';
import { retry } from '@utils/retry';
import type { ExternalError, OrderRecord } from '@wire/orders';
import { logEvent } from '../analytics/actions';
import { EVENTS } from '../analytics/events';
import { savedCards } from '../auth/account/savedCards';
import { authSlice } from '../auth/slice';
import { clearCart, priceAnew, saveCart } from '../cart/pricing';
import { cartSlice } from '../cart/slice';
import type { Thunk } from '../core/actions';
import { deliverySlice } from '../delivery/slice';
import { dialogActions } from '../dialog/actions';
import { messageDialogs } from '../dialog/entries/messages';
import { paymentDialogs } from '../dialog/entries/payments';
import { showFailure } from '../dialog/failures';
import { getUnconfirmedPoints } from '../loyalties/balance';
import { isOpen, resetToTab } from '../nav/resets';
import { getCurrentRouteName } from '../nav/selectors';
import { type OrderPayment, paymentSlice } from '../payment/slice';
import { getActiveOrders } from './activeOrders';
import { confirmedOrderDialogs } from './dialogs';
import { getPastOrders } from './pastOrders';
import { orderSlice } from './slice';

const { ADD_PROCESSING_ID, LOG_SUCCESSFUL_PAYMENT, REMOVE_PROCESSING_ID, SET_TOKENIZE_CARD } =
  paymentSlice.actions;
const { ADD_TOLD_ID, SET_NEW_ORDER } = orderSlice.actions;

const texts = ownTexts(
  { restIsLeft: 'Lo que agregaste después no es parte de este pedido. Sigue en tu carrito.' },
  { restIsLeft: 'O que adicionaste depois não faz parte deste pedido. Continua no teu carrinho.' },
);

export const refreshOrders = (): Thunk => dispatch => {
  dispatch(getActiveOrders());
  dispatch(getPastOrders());
};

/** What has been ordered leaves the cart. What was put in since stays, with its prices, and on the device, too. */
const takeOutOrdered =
  ({ prices: ordered }: SentOrder): Thunk =>
  (dispatch, getState) => {
    const before = getState().cart.prices.items;
    const items = without(before, ordered.items);
    const left = items.reduce((sum, { quantity }) => sum + quantity, 0);
    // A cart that was filled since then keeps its code and its time, too.
    if (left === before.reduce((sum, { quantity }) => sum + quantity, 0)) return;
    dispatch(clearCart());
    // The next order is wanted as soon as possible, unless the customer says otherwise.
    dispatch(deliverySlice.actions.CONFIRM_CHOICE({ requestedTime: null, deliveryTime: {} }));
    if (items.length === 0) return;
    dispatch(cartSlice.actions.GET_STORED_CART({ prices: { items, total: 0 } }));
    dispatch(saveCart());
    dispatch(priceAnew({ isQuiet: true }));
    dispatch(dialogActions.showDialogs([messageDialogs.attention(texts.REST_IS_LEFT())]));
  };

/** The order is on its way, which is told once, whoever finds it out first. */
export const tellSuccess =
  (id: number, record?: OrderRecord): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const sent = await sentOrders.find({ id });
    if (getState().order.toldIds.includes(id)) return;
    dispatch(ADD_TOLD_ID(id));
    sentOrders.learn({ id }, { isTold: true });
    if (record) dispatch(SET_NEW_ORDER(normalizeOrder(record)));
    dispatch(logEvent(EVENTS.ORDER_GENERATED));
    if (sent) dispatch(LOG_SUCCESSFUL_PAYMENT(sent.prices));
    if (sent?.prices.giftCard) dispatch(logEvent(EVENTS.USE_GIFT_CARD(sent.prices)));
    dispatch(SET_NEW_ORDER(null));
    // The orders take the checkout's place before it is emptied. Who is elsewhere by now stays there.
    if (isOpen(getState(), 'Cart')) dispatch(resetToTab('ActiveOrders'));
    const isPaid = !record || !isPaidAtTheDoor(record);
    const leadsToOrders = !isPaid || getCurrentRouteName(getState().nav) !== 'ActiveOrders';
    const created = confirmedOrderDialogs.orderCreated({ leadsToOrders, points: sent?.points ?? 0 });
    dispatch(dialogActions.showDialog(created));
    dispatch(refreshOrders());
    if (!sent) return;
    const { currentUser } = getState().auth;
    dispatch(authSlice.actions.UPDATE_CONFIRMED_POINTS(getUnconfirmedPoints(currentUser, sent.prices)));
    dispatch(takeOutOrdered(sent));
  };

/** An order has come about, as its record says. */
export const tellOrder = (record: OrderRecord) => tellSuccess(record.id, record);

/** An order hasn't been paid: its cart can be ordered again. */
export const tellNotPaid =
  ({ name }: Pick<OrderPayment, 'name'>, reason: ExternalError | null = null): Thunk =>
  dispatch => {
    dispatch(logEvent(EVENTS.ORDER_ERROR));
    dispatch(
      reason
        ? dialogActions.showDialog(paymentDialogs.paymentError(reason))
        : showFailure(strings.ERROR_ONLINE_PAYMENT(name)),
    );
    dispatch(refreshOrders());
    // The card that was to pay may be gone.
    dispatch(savedCards.getCards());
  };

/** Nobody knows what has become of an order: the list of those under way will show it. */
export const tellUnknown =
  (message: string): Thunk =>
  dispatch => {
    dispatch(resetToTab('ActiveOrders'));
    dispatch(showFailure(message));
    dispatch(refreshOrders());
  };

/** The card that has just been saved pays next time too. */
const chooseSavedCard = (): Thunk => (dispatch, getState) => {
  if (!getState().payment.tokenizeCard) return;
  dispatch(SET_TOKENIZE_CARD(false));
  dispatch(savedCards.findNewCard({ isChosen: true }));
};

/** Shows for as long as it runs that the order's payment is under way. */
export const whileProcessing =
  <Result>(orderId: number, work: Thunk<Promise<Result>>): Thunk<Promise<Result>> =>
  async dispatch => {
    dispatch(ADD_PROCESSING_ID(orderId));
    try {
      return await dispatch(work);
    } finally {
      dispatch(REMOVE_PROCESSING_ID(orderId));
    }
  };

const keepsCards = (method: string) => method.includes(PAYMENT_METHODS.INGENICO);

/** Looks at an order until it has ended, once at least. Null where it hasn't when patience is over. */
const watchOrder = (id: number, hasEnded: (order: OrderRecord) => boolean, patience: number) => {
  const readEnd = async () => {
    const answer = await orderService.getOrder(id);
    return answer.ok && hasEnded(answer.data) ? answer.data : null;
  };
  return retry(readEnd, { isEnough: Boolean, patience });
};

/**
 * Ends a payment whose money may have been taken. What the gateway says clearly counts; all else is read from the order
 * itself: what has been paid must not be paid again.
 */
export const settlePayment =
  (payment: OrderPayment, news: PaymentNews = {}): Thunk<Promise<void>> =>
  dispatch =>
    dispatch(whileProcessing(payment.orderId, settle(payment, news)));

const settle =
  ({ orderId: id, method, name }: OrderPayment, news: PaymentNews): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { status, hasFailed, isWithoutPage } = news;
    const isPaid = status === PAYMENT_STATUS.COMPLETED;
    const isNotPaidForSure = news.isOver || isNotPaid(status);
    const endTry = () => sentOrders.learnOfTry(id, method, 'over');
    if (isNotPaidForSure) await endTry();
    const sent = await sentOrders.find({ id });
    // The record tells the last refusal, which may be that of another try.
    const isOnlyTry = !sent || aliveTries(sent).length < 2;
    const isRefused = (order: OrderRecord) =>
      outcomeOfOrder(order) === 'over' ||
      (outcomeOfOrder(order) === 'refused' && isOnlyTry) ||
      (isWithoutPage === true && order.payment_status === PAYMENT_STATUS.SECURE_VALIDATION);
    const hasEnded = (order: OrderRecord) =>
      isPaid || isNotPaidForSure || hasFailed || outcomeOfOrder(order) === 'done' || isRefused(order);
    const isKnown = isPaid && getState().order.newOrder?.id === id;
    const record = isKnown ? null : await watchOrder(id, hasEnded, isPaid ? 0 : waits.payment);
    if (keepsCards(method)) dispatch(chooseSavedCard());
    if (isPaid || (record && outcomeOfOrder(record) === 'done')) {
      await dispatch(tellSuccess(id, record ?? undefined));
    } else if (record) {
      if (isRefused(record)) await endTry();
      dispatch(tellNotPaid({ name }, record.external_error));
    } else dispatch(tellUnknown(strings.MAY_BE_PAID()));
  };
