import { ANALYTICS_CURRENCY_CODE } from '@constants/analytics';
import { MONEY_CODE } from '@constants/countryConstants';
import type { CartLine, Prices } from '@services/models/cart';
import type { Order } from '@services/models/order';
import { getTotalTaxes } from '@utils/prices';
import type { NavigatorState } from '../nav/navigators';
import { getCurrentRouteName } from '../nav/selectors';
import { EVENTS } from './events';
import { analyticsItem, BRAND, orderItems } from './items';

const currency = ANALYTICS_CURRENCY_CODE ?? MONEY_CODE;

export const addCartSerializer = (line: CartLine) => ({
  currency,
  value: line.total,
  items: [analyticsItem(line)],
});

export const beginCheckoutSerializer = ({ total, appliedPromos, items }: Prices) => ({
  currency,
  value: total,
  coupon: appliedPromos?.[0]?.appliedCoupon?.code ?? '',
  items: items.map(analyticsItem),
});

export const purchaseSerializer = (cartLines: readonly CartLine[], order: Order) => ({
  currency,
  transaction_id: String(order.id),
  value: order.totalPrice,
  affiliation: BRAND,
  coupon: order.coupon?.code ?? '',
  shipping: order.delivery,
  tax: getTotalTaxes(order.taxes),
  items: orderItems(cartLines, order),
});

export const addPaymentInfoSerializer = (cartLines: readonly CartLine[], order: Order) => ({
  currency,
  value: order.totalPrice,
  coupon: order.coupon?.code ?? '',
  payment_type: order.paymentMethod,
  items: orderItems(cartLines, order),
});

/** Converts a purchase for advertising services: in the country's currency, without tax and delivery. */
export const fbPurchaseSerializer = (order: Order) => ({
  event: EVENTS.PURCHASE,
  id: BRAND,
  affiliation: BRAND,
  coupon: order.coupon?.code ?? '',
  tax: 0,
  shipping: 0,
  transactionId: order.id,
  revenue: order.totalPrice,
  currency: MONEY_CODE,
});

export const screenViewSerializer = (nav: NavigatorState) => {
  const name = getCurrentRouteName(nav);
  return { screen_class: name, screen_name: name };
};
