import { PAYMENT_METHODS } from '@constants/payments';
import { keysToCamelCase } from '@utils/keyCase';
import type * as wire from '@wire/orders';
import type { Order, OrderLine, PastOrders } from '../models/order';

/** Methods that the backend calls otherwise once a payment has been started. */
const appMethods: Readonly<Record<string, string>> = {
  ingenico_payment: PAYMENT_METHODS.INGENICO,
  webpay_payment: PAYMENT_METHODS.WEBPAY,
  sodexo_payment: PAYMENT_METHODS.SODEXO,
};

export const normalizeOrder = (raw: wire.OrderRecord): Order => {
  const { items, offerItems, giftCardItems, paymentMethod, ...order } = keysToCamelCase(raw);
  const lines = [
    ...(items ?? []).map(line => ({ ...line, description: line.variantName, total: line.price })),
    ...(offerItems ?? []).map(line => ({ ...line, total: line.price })),
    ...(giftCardItems ?? []).map(line => ({
      ...line,
      isGiftCard: true,
      giftCardId: line.id,
      quantity: 1,
      total: line.price,
      buyer: { name: order.userName, email: order.userEmail },
    })),
  ];
  return {
    ...order,
    paymentMethod: appMethods[paymentMethod] ?? paymentMethod,
    totalPrice: order.totalPrice + (order.tip ?? 0),
    items: lines as OrderLine[],
  };
};

export const normalizeActiveOrders = (orders: wire.OrderRecord[] = []) => orders.map(normalizeOrder);

export const normalizePastOrders = ({ page, next_page }: wire.OrdersPage): PastOrders => ({
  orders: (page ?? []).filter(({ status }) => status !== 'failed').map(normalizeOrder),
  nextPage: next_page ?? null,
});
