import type * as wire from '@wire/orders';

/** Whether an order has come about, or never will; one that is `open` still waits for its money. */
export type Outcome = 'done' | 'refused' | 'open';

const GIVEN_UP: readonly wire.OrderStatus[] = ['payment_failed', 'failed', 'canceled'];
const NOT_PAID: readonly wire.PaymentStatus[] = ['failed', 'unauthorized', 'cancelled', 'reversed'];

export const isPaidAtTheDoor = ({ payment_method }: Pick<wire.OrderRecord, 'payment_method'>) =>
  payment_method === 'cash' || payment_method === 'card';

/** Only this record decides: what has been paid must never be paid again, or be told as failed. */
export const outcomeOfOrder = (
  order: Pick<wire.OrderRecord, 'status' | 'payment_status' | 'payment_method'>,
): Outcome => {
  if (order.payment_status === 'completed') return 'done';
  if (GIVEN_UP.includes(order.status) || NOT_PAID.includes(order.payment_status)) return 'refused';
  return isPaidAtTheDoor(order) ? 'done' : 'open';
};
