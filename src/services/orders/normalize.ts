import { PAYMENT_METHODS, PAYMENT_METHODS_BACKEND } from '@constants/payments';
import { keysToCamelCase } from '@utils/keyCase';
import { getKeyByValue } from '@utils/records';
import type * as wire from '@wire/orders';
import type { Order, OrderLine, PastOrders } from '../models/order';
import { outcomeOfOrder } from './outcome';

const appMethodOf = (name: string) => {
  const key = getKeyByValue(PAYMENT_METHODS_BACKEND, name);
  return key ? PAYMENT_METHODS[key] : name;
};

/**
 * An order that waits for its payment has the status that its payment says, although the backend may change the order's
 * own a little later.
 */
const statusOf = (order: wire.OrderRecord) => {
  const { status } = order;
  if (status !== 'pending_online_payment' && status !== 'payment_failed') return status;
  const outcome = outcomeOfOrder(order);
  if (outcome === 'done') return 'created';
  return outcome === 'refused' ? 'payment_failed' : status;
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
    status: statusOf(raw),
    paymentMethod: appMethodOf(paymentMethod),
    totalPrice: order.totalPrice + (order.tip ?? 0),
    items: lines as OrderLine[],
  };
};

export const normalizeActiveOrders = (orders: wire.OrderRecord[] = []) => orders.map(normalizeOrder);

export const normalizePastOrders = ({ page, next_page }: wire.OrdersPage): PastOrders => ({
  orders: (page ?? []).filter(({ status }) => status !== 'failed').map(normalizeOrder),
  nextPage: next_page ?? null,
});
