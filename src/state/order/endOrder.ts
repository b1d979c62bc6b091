import { PAYMENT_STATUS, waits } from '@constants/orders';
import { PAYMENT_METHODS } from '@constants/payments';
import { without } from '@services/cart/lineList';
import { haveSameLine } from '@services/cart/sameLine';
import { orderService } from '@services/orders';
import { isGone, pendingTries } from '@services/orders/nextStep';
import { normalizeOrder } from '@services/orders/normalize';
import { isNews, isNotPaid, isPaidAtTheDoor, outcomeOfOrder } from '@services/orders/outcome';
import { type SentOrder, sentOrders } from '@services/orders/sentOrders';
import type { PaymentNews } from '@services/payments/steps';
import { strings } from '@translations/home';
import { ownTexts } from '@translations/tables';
import { retry } from '@utils/retry';
import type { ExternalError, OrderRecord } from '@wire/orders';
import { logEvent } from '../analytics/actions';
import { EVENTS } from '../analytics/events';
import { savedCards } from '../auth/account/savedCards';
import { getUserInfo } from '../auth/session/userInfo';
import { cartActions } from '../cart/actions';
import { clearCart, priceAnew, saveCart } from '../cart/pricing';
import { cartSlice } from '../cart/slice';
import type { Thunk } from '../core/actions';
import { deliveryActions } from '../delivery/actions';
import { dialogActions } from '../dialog/actions';
import { messageDialogs } from '../dialog/entries/messages';
import { paymentDialogs } from '../dialog/entries/payments';
import { showFailure } from '../dialog/failures';
import type { DialogDescriptor } from '../dialog/types';
import { isOpen, resetToTab } from '../nav/resets';
import { getCurrentRouteName } from '../nav/selectors';
import { type OrderPayment, paymentSlice } from '../payment/slice';
import type { RootState } from '../rootState';
import { getActiveOrders } from './activeOrders';
import { confirmedOrderDialogs } from './dialogs';
import { areWantedBeside, isOwnOrder } from './formerOrders';
import { getPastOrders } from './pastOrders';
import { orderSlice } from './slice';

const { ADD_PROCESSING_ID, LOG_SUCCESSFUL_PAYMENT, REMOVE_PROCESSING_ID, SET_TOKENIZE_CARD } =
  paymentSlice.actions;
const { ADD_ACTIVE_ORDER, ADD_TOLD_ID, SET_CANCELED_ORDER, SET_NEW_ORDER } = orderSlice.actions;

const texts = ownTexts(
  {
    restIsLeft: 'Lo que agregaste después no es parte de este pedido. Sigue en tu carrito.',
    notSent: 'Tu pedido no se envió. Revísalo y confirma de nuevo.',
  },
  {
    restIsLeft: 'O que adicionaste depois não faz parte deste pedido. Continua no teu carrinho.',
    notSent: 'O teu pedido não foi enviado. Revê-o e confirma de novo.',
  },
  { cr: { notSent: 'Tu pedido no se envió. Revisalo y confirmá de nuevo.' } },
);

export const refreshOrders = (): Thunk => dispatch => {
  dispatch(getActiveOrders());
  dispatch(getPastOrders());
};

/** Tells the customer that the cart holds what isn't part of the order. */
export const tellRestIsLeft = () =>
  dialogActions.showDialogs([{ ...messageDialogs.attention(texts.REST_IS_LEFT()), mustBeRead: true }]);

/** Removes the ordered lines from the cart. Lines that were added since then remain in the cart and on the device. */
const takeOutOrdered =
  (sent: SentOrder): Thunk =>
  (dispatch, getState) => {
    const ordered = sent.prices.items;
    const before = getState().cart.prices.items;
    // If the cart was filled again since then, it also keeps its code and its scheduled time.
    if (!haveSameLine(ordered, before) || areWantedBeside(before, sent)) return;
    const items = without(before, ordered);
    dispatch(clearCart());
    // The next order starts without a scheduled time.
    dispatch(deliveryActions.setDeliveryTime(null));
    if (items.length === 0) return;
    dispatch(cartSlice.actions.GET_STORED_CART({ prices: { items, total: 0 } }));
    dispatch(saveCart());
    dispatch(priceAnew({ isQuiet: true }));
    dispatch(tellRestIsLeft());
  };

/** Shows how an order has ended. No message, link or other order replaces this before the customer has read it. */
const showEnd = (dialog: DialogDescriptor) => dialogActions.showDialog({ ...dialog, mustBeRead: true });

/** Tells the customer that no order has come about, and why. */
export const tellNotPlaced = (reason: string) => showEnd(messageDialogs.onFailure(reason));

/** Tells the customer that the order wasn't sent, because the device has slept or has ended the app since "Confirmar". */
export const tellNotSent = () => tellNotPlaced(texts.NOT_SENT());

/** Tells the customer that the order has succeeded. This happens once, no matter which flow notices it first. */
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
    // The active orders replace the checkout before the cart is emptied. A customer who has moved to another screen
    // stays there.
    if (isOpen(getState(), 'Cart')) dispatch(resetToTab('ActiveOrders'));
    const isPaid = !record || !isPaidAtTheDoor(record);
    const leadsToOrders = !isPaid || getCurrentRouteName(getState().nav) !== 'ActiveOrders';
    const created = confirmedOrderDialogs.orderCreated({ leadsToOrders, points: sent?.points ?? 0 });
    dispatch(showEnd(created));
    // If its store has cancelled the order already, the next reading finds that it has left the active ones.
    if (record) dispatch(ADD_ACTIVE_ORDER(normalizeOrder(record)));
    dispatch(refreshOrders());
    if (!sent) return;
    // The balance isn't calculated: if the app was opened again since the order, it already lacks these points.
    if (sent.prices.pointsSpent) dispatch(getUserInfo());
    // The customer may have changed the cart in another tab, which would lose it to this one's older contents.
    const before = getState().cart.prices.items;
    const isFollowed = await dispatch(cartActions.followOrderedCart());
    if (!isFollowed || !sent.isTold) dispatch(takeOutOrdered(sent));
    else if (haveSameLine(sent.prices.items, before) && getState().cart.prices.items.length > 0)
      dispatch(tellRestIsLeft());
  };

/**
 * Tells the customer how an order has ended according to its record. If its store has cancelled it, the active orders
 * say so, and its dishes remain in the cart.
 */
export const tellOrder =
  (record: OrderRecord): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (!isGone(record)) return dispatch(tellSuccess(record.id, record));
    await sentOrders.forget({ id: record.id });
    if (isOpen(getState(), 'Cart')) dispatch(resetToTab('ActiveOrders'));
    dispatch(SET_CANCELED_ORDER(normalizeOrder(record)));
    dispatch(refreshOrders());
  };

/** Tells the customer that the payment has failed. The cart can be ordered again. */
export const tellNotPaid =
  ({ name }: Pick<OrderPayment, 'name'>, reason: ExternalError | null = null): Thunk =>
  dispatch => {
    dispatch(logEvent(EVENTS.ORDER_ERROR));
    dispatch(
      showEnd(
        reason
          ? paymentDialogs.paymentError(reason)
          : messageDialogs.onFailure(strings.ERROR_ONLINE_PAYMENT(name)),
      ),
    );
    dispatch(refreshOrders());
    // The card that was charged may have been deleted.
    dispatch(savedCards.getCards());
  };

/** Tells the customer that the order's result isn't known yet. The active orders will show it. */
export const tellUnknown =
  (message: string): Thunk =>
  dispatch => {
    dispatch(logEvent(EVENTS.ORDER_ERROR));
    dispatch(resetToTab('ActiveOrders'));
    // The order's end may still come, and then replaces this.
    dispatch(showFailure(message));
    dispatch(refreshOrders());
  };

/** Selects the card that was just saved for the next payment. */
const chooseSavedCard = (): Thunk => (dispatch, getState) => {
  if (!getState().payment.tokenizeCard) return;
  dispatch(SET_TOKENIZE_CARD(false));
  dispatch(savedCards.findNewCard({ isChosen: true }));
};

/** Marks the order's payment as being processed while the task runs. */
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

/**
 * Whether the customer is confirming an order, or paying it on the gateway's page. No news of an earlier order may cover
 * that. The confirmation checks the earlier orders itself.
 */
export const isOrdering = ({ cart, payment }: RootState) =>
  cart.loadingOrder || payment.onlinePayment !== null;

const keepsCards = (method: string) => method.includes(PAYMENT_METHODS.INGENICO);

/** Reads an order until it has ended, and at least once. Returns null if it hasn't ended within the given time. */
const watchOrder = (id: number, hasEnded: (order: OrderRecord) => boolean, patience: number) => {
  const readEnd = async () => {
    const answer = await orderService.getOrder(id);
    return answer.ok && hasEnded(answer.data) ? answer.data : null;
  };
  return retry(readEnd, { isEnough: Boolean, patience });
};

/**
 * Finds the result of a payment that may have succeeded. A clear answer of the gateway counts. Otherwise the order's
 * record decides, so that a paid order is never paid again. `isConfirming` is set for the payment of the order that is
 * being confirmed: the customer waits for its result, and for nothing else.
 */
export const settlePayment =
  (payment: OrderPayment, news: PaymentNews = {}, isConfirming = false): Thunk<Promise<void>> =>
  dispatch =>
    dispatch(whileProcessing(payment.orderId, settle(payment, news, isConfirming)));

const settle =
  (
    { orderId: id, method, name }: OrderPayment,
    news: PaymentNews,
    isConfirming: boolean,
  ): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { status, hasFailed, isWithoutPage } = news;
    const isPaid = status === PAYMENT_STATUS.COMPLETED;
    const isNotPaidForSure = news.isOver || isNotPaid(status);
    const endTry = () => sentOrders.learnOfTry(id, method, 'over');
    if (isNotPaidForSure) await endTry();
    const sent = await sentOrders.find({ id });
    // The record's latest refusal may belong to another attempt.
    const isOnlyTry = !sent || pendingTries(sent).length < 2;
    const isRefused = (order: OrderRecord) =>
      isGone(order) ||
      (outcomeOfOrder(order) === 'refused' && isOnlyTry) ||
      (isWithoutPage === true && order.payment_status === PAYMENT_STATUS.SECURE_VALIDATION);
    const hasEnded = (order: OrderRecord) =>
      isPaid || isNotPaidForSure || hasFailed || outcomeOfOrder(order) === 'done' || isRefused(order);
    const record = await watchOrder(id, hasEnded, isPaid ? 0 : waits.payment);
    if (keepsCards(method)) dispatch(chooseSavedCard());

    const isBusy = async () => !isConfirming && isOrdering(getState());
    const hasNews = isPaid || (record !== null && isNews(outcomeOfOrder(record)));
    // After a long time the active orders tell this result.
    if (hasNews && (await retry(isBusy, { isEnough: isStillBusy => !isStillBusy, patience: waits.follow })))
      return;
    // The customer may have signed out meanwhile, and somebody else learns nothing of the payment.
    if (sent && !isOwnOrder(getState(), sent)) return;
    if (hasNews) return dispatch(record ? tellOrder(record) : tellSuccess(id));
    if (record && isRefused(record)) await endTry();
    // Whoever orders something else by now could take this failure for the new order's. The active orders show it.
    if (await isBusy()) dispatch(refreshOrders());
    else dispatch(record ? tellNotPaid({ name }, record.external_error) : tellUnknown(strings.MAY_BE_PAID()));
  };
