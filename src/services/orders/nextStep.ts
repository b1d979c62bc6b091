import { orderStatus, waits } from '@constants/orders';
import type { OrderRecord } from '@wire/orders';
import { type Cost, isSameCost } from '../cart/cost';
import { signatureOf } from '../cart/request';
import { outcomeOfOrder } from './outcome';
import { isOlderThan, type PaymentTry, type SentOrder } from './sentOrders';

/**
 * What the backend knows about an order that this device has sent: its record; `none` if no such order exists;
 * `unknown` if the answer didn't tell. It is `hidden` if somebody else placed the order: another guest of this device,
 * or the customer before signing in.
 */
export type OrderLookup = OrderRecord | 'none' | 'unknown' | 'hidden';

/** The order that the customer is confirming now. */
export interface CurrentOrder extends Cost, Pick<SentOrder, 'prices' | 'wishes'> {
  /** The payment method's key, without the id of a saved card. */
  method: string;
}

/**
 * What happens to the current order because of an earlier one that this device has sent. With several earlier orders,
 * the step that stands first in this list wins.
 */
const steps = [
  /** The earlier order succeeded: the customer is told so, and the current one isn't sent. */
  'tell',
  /** The earlier order may still be paid or created: the customer decides whether to send the current one. */
  'ask',
  /** The state of the earlier order isn't known yet: the app asks the backend again. */
  'wait',
  /** Both are the same order, and only its payment is missing: the customer pays the earlier one. */
  'pay',
  /** The earlier order has failed, was eaten, or the customer has given it up: the current one is sent. */
  'pass',
] as const;

export type NextStep = (typeof steps)[number];

/** Sorts steps by their priority. */
export const bySteps = (one: NextStep, other: NextStep) => steps.indexOf(one) - steps.indexOf(other);

/** Whether this attempt to pay may still succeed. */
const mayStillSucceed = ({ stage }: PaymentTry) =>
  stage === 'charged' || stage === 'open' || stage === 'claimed';

export const pendingTries = ({ tries }: Pick<SentOrder, 'tries'>) => tries.filter(mayStillSucceed);

/** Whether an order doesn't exist, or nothing will come of it any more. */
export const isGone = (seen: OrderLookup) =>
  typeof seen === 'string' ? seen === 'none' : ['canceled', 'over'].includes(outcomeOfOrder(seen));

/** Whether an order has failed: it is gone, or each attempt to pay it was refused. */
export const isOver = (sent: SentOrder, seen: OrderLookup) => {
  if (isGone(seen)) return true;
  // The record has only the latest refusal, and doesn't say which attempt it belongs to. An earlier attempt may still
  // succeed.
  const isOnlyRefused = sent.tries.length < 2 || pendingTries(sent).length === 0;
  return typeof seen === 'object' && outcomeOfOrder(seen) === 'refused' && isOnlyRefused;
};

/** Whether the customer has had this meal some time ago, so that the next order is another one. */
const wasServed = (sent: SentOrder, { status }: OrderRecord) =>
  status === orderStatus.PICKUP && isOlderThan(waits.servedOrder, sent);

export const costOf = ({ total_price, tip, points_spent }: OrderRecord): Cost => ({
  total: total_price + (tip ?? 0),
  pointsSpent: points_spent,
});

const isSameOrder = (sent: SentOrder, seen: OrderRecord, current: CurrentOrder) =>
  sent.wishes === current.wishes &&
  signatureOf(sent.prices.items) === signatureOf(current.prices.items) &&
  isSameCost(costOf(seen), current);

export const nextStep = (sent: SentOrder, seen: OrderLookup, current: CurrentOrder): NextStep => {
  const pending = pendingTries(sent);
  if (isOver(sent, seen)) return 'pass';
  if (typeof seen === 'string') {
    const hasFailedToPay = sent.tries.length > 0 && pending.length === 0;
    if (hasFailedToPay || sent.isLetGo) return 'pass';
    return seen === 'hidden' ? 'ask' : 'wait';
  }
  if (outcomeOfOrder(seen) === 'done') return wasServed(sent, seen) ? 'pass' : 'tell';
  const isSame = isSameOrder(sent, seen, current);
  const isPaidOnSamePage = pending.every(
    ({ method, stage }) => method === current.method && stage === 'open',
  );
  if (pending.length > 0 && !sent.isLetGo && !(isSame && isPaidOnSamePage)) return 'ask';
  return isSame ? 'pay' : 'pass';
};
