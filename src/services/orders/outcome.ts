import { retry } from '@utils/retry';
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

interface Watch {
  /** Gives nothing where the order can't be read. */
  read: () => Promise<wire.OrderRecord | undefined>;
  hasEnded?: (order: wire.OrderRecord) => boolean;
  /** For how many milliseconds. The first look is always taken. */
  patience: number;
}

/** Looks at an order until it has ended. Null where it hasn't when patience is over. */
export const watchOrder = ({
  read,
  hasEnded = order => outcomeOfOrder(order) !== 'open',
  patience,
}: Watch): Promise<wire.OrderRecord | null> => {
  const readEnd = async () => {
    const order = await read();
    return order && hasEnded(order) ? order : null;
  };
  return retry(readEnd, { isEnough: Boolean, patience });
};
