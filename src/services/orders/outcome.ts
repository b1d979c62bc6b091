import type * as wire from '@wire/orders';

/**
 * The state of an order:
 * - `done`: it is paid, or will be paid at the door
 * - `open`: it waits for its payment
 * - `refused`: its latest payment has failed, but it can still be paid for a while
 * - `over`: it was cancelled or has failed for good, so nothing will come
 */
export type Outcome = 'done' | 'open' | 'refused' | 'over';

const GIVEN_UP: readonly wire.OrderStatus[] = ['failed', 'canceled'];
const NOT_PAID: readonly wire.PaymentStatus[] = ['failed', 'unauthorized', 'cancelled', 'reversed'];

/** Whether the payment has certainly failed. */
export const isNotPaid = (status: string | undefined) => NOT_PAID.some(one => one === status);

export const isPaidAtTheDoor = ({ payment_method }: Pick<wire.OrderRecord, 'payment_method'>) =>
  payment_method === 'cash' || payment_method === 'card';

/**
 * Reads an order's state from the backend's record. Only this record decides: a paid order must never be paid again,
 * nor be shown as failed.
 */
export const outcomeOfOrder = (
  order: Pick<wire.OrderRecord, 'status' | 'payment_status' | 'payment_method'>,
): Outcome => {
  // A cancelled order may have been paid: its money is returned later.
  if (GIVEN_UP.includes(order.status)) return 'over';
  if (order.payment_status === 'completed') return 'done';
  if (order.status === 'payment_failed' || isNotPaid(order.payment_status)) return 'refused';
  return isPaidAtTheDoor(order) ? 'done' : 'open';
};
