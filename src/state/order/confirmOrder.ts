import { getResponseError } from '@services/apiErrors';
import type { GuestValues } from '@services/auth/normalisers';
import { isPointDeliveryType } from '@services/delivery/dispatchTypes';
import type { Failure } from '@services/http/response';
import { orderService } from '@services/orders';
import type { Wish } from '@services/orders/formerOrder';
import { normalizeOrder } from '@services/orders/normalize';
import type { Orderer, OrderToPlace } from '@services/orders/request';
import { descriptionOf, type OrderUnderWay, ordersUnderWay } from '@services/orders/underWay';
import { getBackPaymentMethod } from '@services/payments/methods';
import { strings as home } from '@translations/home';
import { strings } from '@translations/orders';
import { removeNumbers } from '@utils/texts';
import type { OrderRecord } from '@wire/orders';
import { logEvent } from '../analytics/actions';
import { EVENTS } from '../analytics/events';
import { cartActions } from '../cart/actions';
import { cartSlice } from '../cart/slice';
import { tipSelector } from '../cart/tips';
import { shouldUseTipSelector, totalPriceSelector } from '../cart/totals';
import { verifyPrices } from '../cart/verifyPrices';
import type { Thunk } from '../core/actions';
import { deliveryActions } from '../delivery/actions';
import { dialogActions } from '../dialog/actions';
import type { ConfirmedOrder } from '../dialog/contents';
import { messageDialogs } from '../dialog/entries/messages';
import { orderDialogs } from '../dialog/entries/orders';
import { messageOf, showFailure } from '../dialog/failures';
import { resetToTab } from '../nav/resets';
import { paymentActions } from '../payment/actions';
import { tellOrder } from '../payment/endPayment';
import { isFpayMissing } from '../payment/fpayApp';
import { type ChosenPayment, chosenPayment, startPayment } from '../payment/startPayment';
import type { RootState } from '../rootState';
import { getActiveOrders } from './activeOrders';
import { confirmedOrderDialogs } from './dialogs';
import { followOrders } from './followOrder';
import { type FormerOrder, findFormerOrder } from './formerOrders';
import { isTimeRefused, tellTimeIsGone } from './orderTime';
import { startOrderTimer } from './orderTimer';
import { orderSlice } from './slice';
import { verifyCartItems } from './verifyCart';

/** What an order's confirmation needs besides the cart. */
export interface OrderArguments {
  privacyPolicies?: boolean;
  acceptPoll?: boolean;
  /** The company that gets the bill. */
  companyId?: number;
  /** For this order alone, from a customer whose record has none. */
  userPhone?: string;
  /** The guest who orders. */
  guestUser?: GuestValues;
  /** The orders whose money may still come, as the customer knows; by their moments. */
  besides?: readonly number[];
}

/** The order as it is told while it can still be undone. */
const orderSelector = (state: RootState): ConfirmedOrder => {
  const { deliveryType, selectedStore, selectedPointDelivery } = state.delivery;
  const place = () => {
    if (isPointDeliveryType(deliveryType)) return selectedPointDelivery?.store.name;
    return deliveryType === 'in_store' ? selectedStore?.name : state.auth.activeAddress.textAddress;
  };
  return { total: totalPriceSelector(state), deliveryType, place: place() ?? '' };
};

const ordererOf = ({ auth }: RootState, { guestUser, userPhone }: OrderArguments): Orderer => {
  if (guestUser) return guestUser;
  const { name, email, phone } = auth.currentUser ?? {};
  return { name, email, phone: userPhone ?? phone };
};

/** All of the order as it stands at this moment; null where nothing is left to order. */
const orderToPlace = (state: RootState, order: OrderArguments): OrderToPlace | null => {
  const { auth, cart, delivery } = state;
  const { selectedStore, deliveryType, selectedPointDelivery, requestedTime } = delivery;
  const { items } = cart.prices;
  const { key, isFree } = chosenPayment(state);
  if (!selectedStore || !deliveryType || !key || items.length === 0) return null;
  return {
    user: ordererOf(state, order),
    storeId: selectedStore.id,
    type: deliveryType,
    point: selectedPointDelivery,
    address: auth.activeAddress,
    requestedTime,
    lines: items,
    code: cart.coupon,
    paymentMethod: isFree ? 'cash' : getBackPaymentMethod(key),
    tip: shouldUseTipSelector(state) && tipSelector(state),
    companyId: order.companyId,
    acceptPoll: order.acceptPoll,
    privacyPolicies: order.privacyPolicies,
  };
};

/** An order as the customer has confirmed it. */
interface Confirmation extends OrderArguments {
  confirmedAt: number;
}

const wishOf = (
  order: OrderToPlace,
  { besides, confirmedAt }: Confirmation,
  { key }: ChosenPayment,
): Wish => ({ ...descriptionOf(order), method: removeNumbers(key), besides, confirmedAt });

/** Where an order ends that hasn't been placed: the cart can be used again, and the customer knows why. */
const giveUp =
  (tell: Thunk<unknown>): Thunk =>
  dispatch => {
    dispatch(cartActions.orderLoaded());
    dispatch(getActiveOrders());
    dispatch(logEvent(EVENTS.ORDER_ERROR));
    dispatch(tell);
  };

/** Nobody knows what becomes of an order that was sent: the list of those under way will show it. */
const tellUncertain =
  (message: string): Thunk =>
  dispatch => {
    dispatch(resetToTab('ActiveOrders'));
    dispatch(showFailure(message));
    dispatch(followOrders());
  };

const tellRefusal =
  (answer: Failure): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { description } = getResponseError(answer);
    if (isTimeRefused(description)) return dispatch(tellTimeIsGone());
    if (description === 'STORE_CLOSED') dispatch(deliveryActions.refreshStore());
    if (description === 'XXL_PIZZAS_DISABLED' && !(await dispatch(verifyCartItems()))) return;
    dispatch(showFailure(messageOf(answer, getState())));
  };

/** Pays an order that the backend has. */
const payOrder =
  (record: OrderRecord, chosen: ChosenPayment): Thunk<Promise<void>> =>
  dispatch => {
    dispatch(orderSlice.actions.SET_NEW_ORDER(normalizeOrder(record)));
    return dispatch(startPayment(record, chosen));
  };

/** Sends the order. The device keeps what helps to find it again, in case that the app is closed. */
const placeOrder =
  (order: OrderToPlace, chosen: ChosenPayment): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const userId = getState().auth.currentUser?.id ?? 0;
    const sent = { userId, ...descriptionOf(order), sentAt: Date.now() };
    const placing = await orderService.createOrder(order, {
      beforePost: before => ordersUnderWay.add({ ...sent, before }),
      onNews: news => ordersUnderWay.update(sent, news),
    });
    if (placing.end === 'placed') {
      await ordersUnderWay.update(sent, { id: placing.order.id });
      await dispatch(payOrder(placing.order, chosen));
    } else if (placing.end === 'uncertain') {
      dispatch(giveUp(tellUncertain(strings.MAY_BE_ON_ITS_WAY())));
    } else {
      ordersUnderWay.forget(sent);
      dispatch(giveUp(tellRefusal(placing.answer)));
    }
  };

/** Asks whether to order something else, though the money of an order that was sent before may still come. */
const askBesides =
  ({ name, sentAt }: OrderUnderWay, args: OrderArguments): Thunk =>
  dispatch => {
    const onConfirm = () => {
      dispatch(cartActions.orderLoaded());
      return dispatch(confirmOrder({ ...args, besides: [...(args.besides ?? []), sentAt] }));
    };
    dispatch(dialogActions.showDialog(confirmedOrderDialogs.activeOrder({ onConfirm, openPayment: name })));
  };

/** An order that was sent before decides what becomes of this confirmation. */
const heed =
  ({ sent, order, meaning }: FormerOrder, args: OrderArguments, chosen: ChosenPayment): Thunk<unknown> =>
  dispatch => {
    if (!order || meaning === 'unclear') {
      const message = sent.money ? home.MAY_BE_PAID() : strings.MAY_BE_ON_ITS_WAY();
      return dispatch(giveUp(tellUncertain(message)));
    }
    if (meaning === 'done') return dispatch(tellOrder(order));
    return dispatch(meaning === 'open' ? askBesides(sent, args) : payOrder(order, chosen));
  };

/** How long an order that was sent before is looked for while its end is unclear, in milliseconds. */
const PATIENCE = 100_000;

/** Leaves the customer at the checkout, where they can confirm anew. */
const leaveOrder = (): Thunk => dispatch => {
  dispatch(dialogActions.closeDialog());
  dispatch(cartActions.orderLoaded());
};

const createOrder =
  (args: Confirmation): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const order = orderToPlace(getState(), args);
    if (!order) return dispatch(leaveOrder());
    const chosen = chosenPayment(getState());
    dispatch(paymentActions.savePaymentMethod(chosen.key));
    const former = await dispatch(findFormerOrder(wishOf(order, args, chosen), PATIENCE));
    await dispatch(former ? heed(former, args, chosen) : placeOrder(order, chosen));
  };

/** What is known already of an order that was sent before is told before the customer waits for this one. */
const isHeldUp =
  (args: Confirmation): Thunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const order = orderToPlace(getState(), args);
    const chosen = chosenPayment(getState());
    const former = order && (await dispatch(findFormerOrder(wishOf(order, args, chosen))));
    const isToldNow = former?.meaning === 'done' || former?.meaning === 'open';
    if (isToldNow) await dispatch(heed(former, args, chosen));
    return isToldNow;
  };

/** Gives the customer some seconds to undo the order, and then places it. One order is confirmed at a time. */
export const confirmOrder =
  (args: OrderArguments): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (getState().cart.isConfirmed) return;
    const order = { ...args, confirmedAt: Date.now() };
    dispatch(cartSlice.actions.CONFIRM_ORDER());
    if (!(await dispatch(verifyPrices()))) return;
    if (await isFpayMissing(getState().payment.paymentMethod)) {
      dispatch(cartActions.orderLoaded());
      dispatch(dialogActions.showDialog(messageDialogs.installFpay()));
      return;
    }
    if (await dispatch(isHeldUp(order))) return;
    dispatch(logEvent(EVENTS.CONFIRM_ORDER));
    const timer = startOrderTimer(
      () => dispatch(createOrder(order)),
      () => dispatch(leaveOrder()),
    );
    dispatch(dialogActions.showDialog(orderDialogs.creatingOrder({ timer, orderSelector })));
  };
