import type { GuestValues } from '@services/auth/normalisers';
import type { CurrentOrder } from '@services/orders/nextStep';
import { type Orderer, type OrderToPlace, wishesOf } from '@services/orders/request';
import type { SentOrder } from '@services/orders/sentOrders';
import { getBackPaymentMethod } from '@services/payments/methods';
import { removeNumbers } from '@utils/texts';
import { isLoggedUserSelector } from '../auth/selectors';
import { cartPricingRequest } from '../cart/cartChange';
import { cartDeliveryType, placeSelector, requestedTimeSelector } from '../cart/pricedFor';
import { tipSelector } from '../cart/tips';
import { costSelector, shouldUseTipSelector } from '../cart/totals';
import type { ShownOrder } from '../cart/verifyPrices';
import type { ConfirmedOrder } from '../dialog/contents';
import { pointsMultiplierProductsSelector } from '../loyalties/selectors';
import type { RootState } from '../rootState';
import { type ChosenPayment, chosenPayment } from './startPayment';

/** The details of an order that the cart doesn't contain. */
export interface OrderArguments {
  /** What the checkout showed when the customer confirmed the order. */
  seen?: ShownOrder;
  privacyPolicies?: boolean;
  acceptPoll?: boolean;
  /** The id of the company that the bill is made out to. */
  companyId?: number;
  /** A name and a phone number for this order only, if the customer's profile lacks one of them. */
  userName?: string;
  userPhone?: string;
  /** The contact data of a guest. */
  guestUser?: GuestValues;
}

/**
 * An order as the customer has confirmed it. It is fixed when its prices have been verified: later changes affect the
 * cart, never this order.
 */
export interface Confirmation extends CurrentOrder, Pick<SentOrder, 'userId' | 'isGuest' | 'points'> {
  args: OrderArguments;
  order: OrderToPlace;
  payment: ChosenPayment;
  /** The request with which the prices were calculated. */
  question: ReturnType<typeof cartPricingRequest>;
  /** What the customer sees while the order is being sent. */
  onShow: ConfirmedOrder;
}

const ordererOf = ({ auth }: RootState, { guestUser, userName, userPhone }: OrderArguments): Orderer => {
  if (guestUser) return guestUser;
  const { name, email, phone } = auth.currentUser ?? {};
  return { name: userName ?? name, email, phone: userPhone ?? phone };
};

/** Collects the order's data from the current state. Returns null if nothing can be ordered. */
const orderToPlace = (state: RootState, args: OrderArguments): OrderToPlace | null => {
  const { auth, cart, delivery } = state;
  const { selectedStore, selectedPointDelivery } = delivery;
  const { items } = cart.prices;
  const type = cartDeliveryType(state);
  const { key, isFree } = chosenPayment(state);
  if (!selectedStore || !type || !key || items.length === 0) return null;
  return {
    user: ordererOf(state, args),
    storeId: selectedStore.id,
    type,
    point: selectedPointDelivery,
    address: auth.activeAddress,
    requestedTime: requestedTimeSelector(state),
    lines: items,
    code: cart.coupon,
    paymentMethod: isFree ? 'cash' : getBackPaymentMethod(key),
    tip: shouldUseTipSelector(state) && tipSelector(state),
    companyId: args.companyId,
    acceptPoll: args.acceptPoll,
    privacyPolicies: args.privacyPolicies,
  };
};

/** Fixes the order as it stands in the current state. Returns null if nothing can be ordered. */
export const confirmationOf = (state: RootState, args: OrderArguments): Confirmation | null => {
  const order = orderToPlace(state, args);
  if (!order) return null;
  const { prices } = state.cart;
  const payment = chosenPayment(state);
  const cost = costSelector(state);
  return {
    args,
    order,
    payment,
    prices,
    ...cost,
    wishes: wishesOf(order),
    method: removeNumbers(payment.key),
    userId: state.auth.currentUser?.id ?? 0,
    isGuest: !isLoggedUserSelector(state),
    points: pointsMultiplierProductsSelector(state).totalWithMultiply,
    question: cartPricingRequest(state),
    onShow: {
      items: prices.items,
      total: cost.total,
      deliveryType: order.type,
      place: placeSelector(state) ?? '',
      requestedTime: order.requestedTime,
    },
  };
};
