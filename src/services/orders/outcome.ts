import type * as wire from '@wire/orders';

/**
 * The state of an order:
 * - `done`: it is paid, or will be paid at the door
 * - `open`: it waits for its payment
 * - `refused`: its latest payment has failed, but it can still be paid for a while
 * - `canceled`: the customer counts on it, but nothing will come. Its money may be returned later
 * - `over`: it was never paid, and no longer can be
 */
export type Outcome = 'done' | 'open' | 'refused' | 'canceled' | 'over';

const GIVEN_UP: readonly wire.OrderStatus[] = ['failed', 'canceled'];
const NOT_PAID: readonly wire.PaymentStatus[] = ['failed', 'unauthorized', 'cancelled', 'reversed'];

/** Whether the payment has certainly failed. */
export const isNotPaid = (status: string | undefined) => NOT_PAID.some(one => one === status);

export const isPaidAtTheDoor = ({ payment_method }: Pick<wire.OrderRecord, 'payment_method'>) =>
  payment_method === 'cash' || payment_method === 'card';

/** Whether the customer must be told of an order: it has succeeded, or was cancelled although they count on it. */
export const isNews = (outcome: Outcome) => outcome === 'done' || outcome === 'canceled';

/**
 * Reads an order's state from the backend's record. Only this record decides: a paid order must never be paid again,
 * nor be shown as failed.
 */
export const outcomeOfOrder = (
  order: Pick<wire.OrderRecord, 'status' | 'payment_status' | 'payment_method'>,
): Outcome => {
  const wasPaid = order.payment_status === 'completed' || order.payment_status === 'reversed';
  if (GIVEN_UP.includes(order.status)) return wasPaid || isPaidAtTheDoor(order) ? 'canceled' : 'over';
  if (order.payment_status === 'completed') return 'done';
  if (order.status === 'payment_failed' || isNotPaid(order.payment_status)) return 'refused';
  return isPaidAtTheDoor(order) ? 'done' : 'open';
};

/** Whether a payment can start. An order that was paid or given up meanwhile must not be charged. */
export const awaitsPayment = (order: Parameters<typeof outcomeOfOrder>[0]) =>
  ['open', 'refused'].includes(outcomeOfOrder(order));
