import { getResponseError } from '@services/apiErrors';
import type { GuestValues } from '@services/auth/normalisers';
import { isPointDeliveryType } from '@services/delivery/dispatchTypes';
import type { Failure } from '@services/http/response';
import { orderService } from '@services/orders';
import { normalizeOrder } from '@services/orders/normalize';
import { outcomeOfOrder } from '@services/orders/outcome';
import type { Orderer, OrderToPlace } from '@services/orders/request';
import { descriptionOf, orderUnderWay } from '@services/orders/underWay';
import { getBackPaymentMethod } from '@services/payments/methods';
import { strings } from '@translations/orders';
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
import { isFpayMissing } from '../payment/fpayApp';
import { type ChosenPayment, chosenPayment, startPayment } from '../payment/startPayment';
import type { RootState } from '../rootState';
import { getActiveOrders } from './activeOrders';
import { followOrder, getOrderUnderWay, tellOrder } from './followOrder';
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

/** Where an order ends that hasn't been placed: the cart can be used again, and the customer knows why. */
const giveUp =
  (tell: Thunk<unknown>): Thunk =>
  dispatch => {
    dispatch(cartActions.orderLoaded());
    dispatch(getActiveOrders());
    dispatch(logEvent(EVENTS.ORDER_ERROR));
    dispatch(tell);
  };

/** Nobody knows whether the order has been placed: the list of those under way will show it. */
const tellUncertain = (): Thunk => dispatch => {
  dispatch(resetToTab('ActiveOrders'));
  dispatch(showFailure(strings.MAY_BE_ON_ITS_WAY()));
  dispatch(followOrder());
};

/**
 * Keeps in mind what is being ordered, in case that the app is closed. True if the customer's newest order is this one
 * already: it has come about without anybody knowing, or still waits for its money. Then no second one is sent, so that
 * no two can be paid.
 */
const rememberOrder =
  (order: OrderToPlace, newest: OrderRecord | undefined): Thunk<Promise<boolean>> =>
  async (_, getState) => {
    const before = await getOrderUnderWay(getState());
    const description = descriptionOf(order);
    if (before && newest && orderUnderWay.isIt(before, newest)) {
      const outcome = outcomeOfOrder(newest);
      const isSame = before.lines === description.lines && before.wishes === description.wishes;
      if (outcome === 'done' || (outcome === 'open' && isSame)) return true;
    }
    const userId = getState().auth.currentUser?.id;
    if (userId !== undefined) {
      await orderUnderWay.remember({ userId, ...description, sentAt: Date.now(), before: newest?.id });
    }
    return false;
  };

const tellRefusal =
  (answer: Failure): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { description } = getResponseError(answer);
    if (description === 'STORE_CLOSED') dispatch(deliveryActions.refreshStore());
    if (description === 'XXL_PIZZAS_DISABLED' && !(await dispatch(verifyCartItems()))) return;
    dispatch(showFailure(messageOf(answer, getState())));
  };

/** Pays an order that the backend has. */
const payOrder =
  (record: OrderRecord, chosen: ChosenPayment): Thunk<Promise<void>> =>
  async dispatch => {
    const order = normalizeOrder(record);
    dispatch(orderSlice.actions.SET_NEW_ORDER(order));
    await orderUnderWay.name(order.id);
    await dispatch(startPayment(order.id, chosen));
  };

const createOrder =
  (args: OrderArguments): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const order = orderToPlace(getState(), args);
    if (!order) {
      dispatch(dialogActions.closeDialog());
      dispatch(cartActions.orderLoaded());
      return;
    }
    const chosen = chosenPayment(getState());
    dispatch(paymentActions.savePaymentMethod(chosen.key));
    const placing = await orderService.createOrder(order, newest => dispatch(rememberOrder(order, newest)));
    const before = placing.end === 'placed before' ? await getOrderUnderWay(getState()) : null;
    if (placing.end === 'uncertain') {
      dispatch(giveUp(tellUncertain()));
    } else if (placing.end === 'refused' || placing.end === 'not sent') {
      if (placing.end === 'refused') orderUnderWay.forget();
      dispatch(giveUp(tellRefusal(placing.answer)));
    } else if (before && outcomeOfOrder(placing.order) === 'done') {
      dispatch(tellOrder(before, placing.order));
    } else await dispatch(payOrder(placing.order, chosen));
  };

/** Gives the customer some seconds to undo the order, and then places it. One order is confirmed at a time. */
export const confirmOrder =
  (order: OrderArguments): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (getState().cart.isConfirmed) return;
    dispatch(cartSlice.actions.CONFIRM_ORDER());
    if (!(await dispatch(verifyPrices()))) return;
    if (await isFpayMissing(getState().payment.paymentMethod)) {
      dispatch(cartActions.orderLoaded());
      dispatch(dialogActions.showDialog(messageDialogs.installFpay()));
      return;
    }
    dispatch(logEvent(EVENTS.CONFIRM_ORDER));
    const timer = startOrderTimer(() => dispatch(createOrder(order)));
    dispatch(dialogActions.showDialog(orderDialogs.creatingOrder({ timer, orderSelector })));
  };
