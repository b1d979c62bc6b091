import type * as wire from '@wire/orders';

/**
 * How an order stands: it is `done` once it is paid, or made and paid at the door; an `open` one waits for its money; of
 * a `refused` one the last payment has failed, though it can be paid again for a while; nothing more comes of one that is
 * `over`.
 */
export type Outcome = 'done' | 'open' | 'refused' | 'over';

const GIVEN_UP: readonly wire.OrderStatus[] = ['failed', 'canceled'];
const NOT_PAID: readonly wire.PaymentStatus[] = ['failed', 'unauthorized', 'cancelled', 'reversed'];

/** Whether a payment has clearly brought no money. */
export const isNotPaid = (status: string | undefined) => NOT_PAID.some(one => one === status);

export const isPaidAtTheDoor = ({ payment_method }: Pick<wire.OrderRecord, 'payment_method'>) =>
  payment_method === 'cash' || payment_method === 'card';

/** Only this record decides: what has been paid must never be paid again, or be told as failed. */
export const outcomeOfOrder = (
  order: Pick<wire.OrderRecord, 'status' | 'payment_status' | 'payment_method'>,
): Outcome => {
  if (order.payment_status === 'completed') return 'done';
  if (GIVEN_UP.includes(order.status)) return 'over';
  if (order.status === 'payment_failed' || isNotPaid(order.payment_status)) return 'refused';
  return isPaidAtTheDoor(order) ? 'done' : 'open';
};
