import { waits } from '@constants/orders';
import { getResponseError } from '@services/apiErrors';
import { isSameCost } from '@services/cart/cost';
import { haveSameLine } from '@services/cart/sameLine';
import type { Failure } from '@services/http/response';
import { orderService } from '@services/orders';
import { costOf, pendingTries } from '@services/orders/nextStep';
import { normalizeOrder } from '@services/orders/normalize';
import { awaitsPayment } from '@services/orders/outcome';
import type { OrderToPlace } from '@services/orders/request';
import { type SentOrder, sentOrders } from '@services/orders/sentOrders';
import { errorText } from '@translations/home/errorText';
import { strings } from '@translations/orders';
import { retry } from '@utils/retry';
import type { OrderRecord } from '@wire/orders';
import { logEvent } from '../analytics/actions';
import { EVENTS } from '../analytics/events';
import { companies } from '../auth/account/companies';
import { redirectToCart } from '../auth/session/firstScreens';
import { signInAgain } from '../auth/session/signInAgain';
import { getPrices } from '../cart/cartChange';
import { priceAnew } from '../cart/pricing';
import { type OrderRun, takeCart } from '../cart/takeCart';
import { tellNewCost, verifyPrices } from '../cart/verifyPrices';
import type { Thunk } from '../core/actions';
import { deliveryActions } from '../delivery/actions';
import { dialogActions } from '../dialog/actions';
import { messageDialogs } from '../dialog/entries/messages';
import { orderDialogs } from '../dialog/entries/orders';
import { messageOf } from '../dialog/failures';
import { leavingOfScreen } from '../nav/closing';
import { paymentActions } from '../payment/actions';
import { isFpayMissing } from '../payment/fpayApp';
import { getActiveOrders } from './activeOrders';
import { type Confirmation, confirmationOf, type OrderArguments } from './confirmation';
import { confirmedOrderDialogs } from './dialogs';
import { tellNotPlaced, tellNotSent, tellOrder, tellRestIsLeft, tellUnknown } from './endOrder';
import { followOrders } from './followOrder';
import { checkSentOrder, type FormerOrder, findFormerOrder, getSentOrders } from './formerOrders';
import { isTimeRefused, tellTimeIsGone } from './orderTime';
import { startOrderTimer } from './orderTimer';
import { orderSlice } from './slice';
import { startPayment } from './startPayment';
import { verifyCartItems } from './verifyCart';

/** Tells the customer why the order wasn't placed, or asks for a new sign-in if the session has ended. */
const tellRefusal =
  (answer: Failure, { companyId }: OrderToPlace): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    dispatch(getActiveOrders());
    dispatch(logEvent(EVENTS.ORDER_ERROR));
    if (await dispatch(signInAgain({ redirect: redirectToCart }))) return;
    // The company may have been deleted on another device.
    if (companyId !== undefined) dispatch(companies.reloadCompanies());
    const { description } = getResponseError(answer);
    if (isTimeRefused(description)) return dispatch(tellTimeIsGone());
    if (description === 'STORE_CLOSED') dispatch(deliveryActions.refreshStore());
    if (description === 'XXL_PIZZAS_DISABLED' && !(await dispatch(verifyCartItems()))) return;
    dispatch(tellNotPlaced(messageOf(answer, getState())));
  };

/**
 * Whether the dishes still cost what the customer confirmed, although the order's record has another total, for
 * instance by rounding.
 */
const areStillPriced = async ({ question, prices }: Confirmation) => {
  const answer = await getPrices(question);
  return answer.ok && isSameCost(answer.data, prices);
};

/**
 * Pays an order that the backend has created, if it costs what the customer confirmed. Otherwise the customer sees the
 * new price, and pays with the next press.
 */
const payOrder =
  (record: OrderRecord, confirmed: Confirmation): Thunk<Promise<void>> =>
  async dispatch => {
    dispatch(orderSlice.actions.SET_NEW_ORDER(normalizeOrder(record)));
    const isAsConfirmed =
      !awaitsPayment(record) || isSameCost(costOf(record), confirmed) || (await areStillPriced(confirmed));
    if (isAsConfirmed) return dispatch(startPayment(record, confirmed.payment));
    await dispatch(priceAnew());
    dispatch(tellNewCost(confirmed));
  };

/** Searches for an order whose answer was lost. */
const findLostOrder =
  (sent: SentOrder, confirmed: Confirmation): Thunk<Promise<void>> =>
  async dispatch => {
    const { seen } = await retry(() => dispatch(checkSentOrder(sent)), {
      isEnough: found => found.seen !== 'unknown',
      patience: waits.lostAnswer,
    });
    if (typeof seen === 'object') return dispatch(payOrder(seen, confirmed));
    if (seen === 'none') {
      dispatch(logEvent(EVENTS.ORDER_ERROR));
      dispatch(tellNotPlaced(errorText(undefined)));
      return;
    }
    dispatch(tellUnknown(strings.MAY_BE_ON_ITS_WAY()));
    dispatch(followOrders());
  };

/** Sends the order. The device stores what it needs to find the order again if the app is closed. */
const placeOrder =
  (confirmed: Confirmation): Thunk<Promise<void>> =>
  async dispatch => {
    const { order, prices, points, wishes, userId, isGuest } = confirmed;
    const scheduledFor = order.requestedTime ? Date.parse(order.requestedTime) : undefined;
    const about = { userId, isGuest, prices, points, wishes, scheduledFor };
    const sent: SentOrder = { ...about, sentAt: Date.now(), tries: [] };
    const placing = await orderService.createOrder(order, {
      beforePost: news => sentOrders.add({ ...sent, ...news }),
      onNews: news => sentOrders.learn(sent, news),
    });
    if (placing.end === 'uncertain') return dispatch(findLostOrder(sent, confirmed));
    if (placing.end === 'placed') {
      await sentOrders.learn(sent, { id: placing.order.id });
      // If the phone has slept since then, the store may have cancelled the order.
      const isLate = Date.now() > sent.sentAt + waits.orderJob;
      return dispatch(isLate ? findLostOrder(sent, confirmed) : payOrder(placing.order, confirmed));
    }
    await sentOrders.forget(sent);
    await dispatch(tellRefusal(placing.answer, order));
  };

/** Asks whether to send another order although an earlier one may still succeed. */
const askForSecondOrder =
  (sent: SentOrder, args: OrderArguments): Thunk =>
  dispatch => {
    const onConfirm = async () => {
      await sentOrders.learn(sent, { isLetGo: true });
      await dispatch(confirmOrder(args));
    };
    const openPayment = pendingTries(sent).at(-1)?.name;
    dispatch(dialogActions.showDialog(confirmedOrderDialogs.activeOrder({ onConfirm, openPayment })));
  };

/** Tells the customer that an earlier order has succeeded, and that the current one therefore isn't sent. */
const tellFormerOrder =
  (record: OrderRecord, { prices: ordered }: SentOrder, { prices }: Confirmation): Thunk<Promise<void>> =>
  async dispatch => {
    await dispatch(tellOrder(record));
    if (!haveSameLine(ordered.items, prices.items)) dispatch(tellRestIsLeft());
  };

/** Handles the current order as an earlier order requires. */
const actOnFormerOrder =
  ({ step, sent, record }: FormerOrder, confirmed: Confirmation): Thunk<unknown> =>
  dispatch => {
    if (record && step === 'tell') return dispatch(tellFormerOrder(record, sent, confirmed));
    if (record && step === 'pay') return dispatch(payOrder(record, confirmed));
    return dispatch(askForSecondOrder(sent, confirmed.args));
  };

/**
 * Sends the order, unless an earlier order prevents that. After the deadline nothing is sent, but an earlier order may
 * have succeeded, so it is looked for all the same.
 */
const sendUntil =
  (deadline: number, confirmed: Confirmation, toldBefore: readonly number[]): Thunk<Promise<void>> =>
  async dispatch => {
    const former = await dispatch(findFormerOrder(confirmed, toldBefore, waits.formerOrder));
    const wouldPay = !former || former.step === 'pay';
    if (wouldPay && Date.now() >= deadline) dispatch(tellNotSent());
    else await dispatch(former ? actOnFormerOrder(former, confirmed) : placeOrder(confirmed));
  };

/** Gives the customer some seconds to undo the order, and then sends it. */
const sendUnlessUndone =
  (confirmed: Confirmation, toldBefore: readonly number[]): OrderRun =>
  isLate =>
  async dispatch => {
    const sendWithin = (time: number) => dispatch(sendUntil(Date.now() + time, confirmed, toldBefore));
    if (isLate) return sendWithin(0);
    dispatch(logEvent(EVENTS.CONFIRM_ORDER));
    const timer = startOrderTimer();
    const dialog = orderDialogs.creatingOrder({ timer, order: confirmed.onShow });
    dispatch(dialogActions.showDialog(dialog));
    const end = await timer.end;
    if (end === 'due') dispatch(paymentActions.savePaymentMethod(confirmed.payment.key));
    if (end !== 'undone') await sendWithin(end === 'late' ? 0 : waits.sending);
    dispatch(dialogActions.closeDialog(0, dialog));
  };

/**
 * Checks the order and fixes its contents, for `takeCart`. If an earlier order already prevents it, the customer is
 * told at once. If the customer leaves the checkout meanwhile, the order is dropped.
 */
export const checkOrder =
  (args: OrderArguments): Thunk<Promise<OrderRun | null>> =>
  async (dispatch, getState) => {
    const hasLeft = dispatch(leavingOfScreen());
    const sentByCustomer = await getSentOrders(getState());
    const toldBefore = sentByCustomer.filter(({ isTold }) => isTold).map(({ sentAt }) => sentAt);
    if (!(await dispatch(verifyPrices(args.seen)))) return null;
    const confirmed = confirmationOf(getState(), args);
    if (!confirmed || hasLeft()) return null;
    if (await isFpayMissing(confirmed.method)) {
      dispatch(dialogActions.showDialog(messageDialogs.installFpay()));
      return null;
    }
    const former = await dispatch(findFormerOrder(confirmed, toldBefore));
    if (hasLeft()) return null;
    if (former?.step !== 'tell' && former?.step !== 'ask') return sendUnlessUndone(confirmed, toldBefore);
    await dispatch(actOnFormerOrder(former, confirmed));
    return null;
  };

/** Places the cart's order, which the customer confirms now or has confirmed before. Only one can be confirmed at a time. */
export const confirmOrder = (args: OrderArguments, confirmedAt?: number) =>
  takeCart(checkOrder(args), { confirmedAt });
