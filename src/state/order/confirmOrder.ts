import { getResponseError } from '@services/apiErrors';
import type { GuestValues } from '@services/auth/normalisers';
import { isPointDeliveryType } from '@services/delivery/dispatchTypes';
import { orderService } from '@services/orders';
import { normalizeOrder } from '@services/orders/normalize';
import type { Orderer, OrderToPlace } from '@services/orders/request';
import { getBackPaymentMethod } from '@services/payments/methods';
import { strings } from '@translations/orders';
import { logEvent } from '../analytics/actions';
import { EVENTS } from '../analytics/events';
import { cartActions } from '../cart/actions';
import { tipSelector } from '../cart/tips';
import { shouldUseTipSelector, totalPriceSelector } from '../cart/totals';
import { verifyPrices } from '../cart/verifyPrices';
import type { Thunk } from '../core/actions';
import { deliverySlice } from '../delivery/slice';
import { dialogActions } from '../dialog/actions';
import type { ConfirmedOrder } from '../dialog/contents';
import { messageDialogs } from '../dialog/entries/messages';
import { orderDialogs } from '../dialog/entries/orders';
import { messageOf, showFailure } from '../dialog/failures';
import { resetToTab } from '../nav/resets';
import { paymentActions } from '../payment/actions';
import { isFpayMissing } from '../payment/fpayApp';
import { isFree, startPayment } from '../payment/startPayment';
import type { RootState } from '../rootState';
import { getActiveOrders } from './activeOrders';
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
  const { auth, cart, delivery, payment } = state;
  const { selectedStore, deliveryType, selectedPointDelivery, requestedTime } = delivery;
  const { items } = cart.prices;
  if (!selectedStore || !deliveryType || !payment.paymentMethod || items.length === 0) return null;
  return {
    user: ordererOf(state, order),
    storeId: selectedStore.id,
    type: deliveryType,
    point: selectedPointDelivery,
    address: auth.activeAddress,
    requestedTime,
    lines: items,
    code: cart.coupon,
    paymentMethod: isFree(state) ? 'cash' : getBackPaymentMethod(payment.paymentMethod),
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
    dispatch(paymentActions.savePaymentMethod(getState().payment.paymentMethod));
    const placing = await orderService.createOrder(order);
    if (placing.end === 'uncertain') {
      dispatch(giveUp(tellUncertain()));
    } else if (placing.end === 'placed') {
      const placed = normalizeOrder(placing.order);
      dispatch(orderSlice.actions.SET_NEW_ORDER(placed));
      // The next order is wanted as soon as possible, unless the customer says otherwise.
      dispatch(deliverySlice.actions.CONFIRM_CHOICE({ requestedTime: null, deliveryTime: {} }));
      await dispatch(startPayment(placed.id));
    } else {
      const { answer } = placing;
      const tellRefusal = (): Thunk<Promise<void>> => async (_, getNewState) => {
        const hasSoldOut = getResponseError(answer).description === 'XXL_PIZZAS_DISABLED';
        if (hasSoldOut && !(await dispatch(verifyCartItems()))) return;
        dispatch(showFailure(messageOf(answer, getNewState())));
      };
      dispatch(giveUp(tellRefusal()));
    }
  };

/** Gives the customer some seconds to undo the order, and then places it. */
export const confirmOrder =
  (order: OrderArguments): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (!(await dispatch(verifyPrices()))) return;
    if (await isFpayMissing(getState().payment.paymentMethod)) {
      dispatch(cartActions.orderLoaded());
      dispatch(dialogActions.showDialog(messageDialogs.installFpay()));
      return;
    }
    dispatch(cartActions.orderLoading());
    dispatch(logEvent(EVENTS.CONFIRM_ORDER));
    const timer = startOrderTimer(() => dispatch(createOrder(order)));
    dispatch(dialogActions.showDialog(orderDialogs.creatingOrder({ timer, orderSelector })));
  };
