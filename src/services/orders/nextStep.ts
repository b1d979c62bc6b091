import type { OrderRecord } from '@wire/orders';
import { signatureOf } from '../cart/request';
import { outcomeOfOrder } from './outcome';
import type { PaymentTry, SentOrder } from './sentOrders';

/**
 * What the backend tells of an order that was sent: its record, that there is none, or nothing that helps. One is `hidden`
 * if somebody else has given it: another guest of this device, or the customer before signing in.
 */
export type Sighting = OrderRecord | 'none' | 'unknown' | 'hidden';

/** The order that the customer confirms now. */
export interface Wish extends Pick<SentOrder, 'prices' | 'wishes'> {
  /** All that the customer pays, with the tip. */
  total: number;
  /** The key of the payment method without a card's id. */
  method: string;
}

/** What confirming the next order does about one that was sent before; the first that applies to any of them counts. */
const steps = [
  /** That order is on its way: the customer is told, and nothing is sent. */
  'tell',
  /** That order may still be paid or made: the customer decides whether another one is sent. */
  'ask',
  /** Nobody knows yet what becomes of it: it is looked at again. */
  'wait',
  /** It is the same order, and only lacks its money. */
  'pay',
  /** Nothing more comes of it, or the customer has let it go. */
  'pass',
] as const;

export type NextStep = (typeof steps)[number];

/** Sorts what decides first to the front. */
export const bySteps = (one: NextStep, other: NextStep) => steps.indexOf(one) - steps.indexOf(other);

/** Whether a try to pay may still bring money. */
const isAlive = ({ stage }: PaymentTry) => stage === 'charged' || stage === 'open' || stage === 'claimed';

export const aliveTries = ({ tries }: Pick<SentOrder, 'tries'>) => tries.filter(isAlive);

/** Whether nothing more can come of an order, whatever is done. */
export const isOver = (sent: SentOrder, seen: Sighting) => {
  if (typeof seen === 'string') return seen === 'none';
  const outcome = outcomeOfOrder(seen);
  // The record tells the last refusal, not which try was refused: an earlier one may still bring the money.
  const isRefused = outcome === 'refused' && (sent.tries.length < 2 || aliveTries(sent).length === 0);
  return outcome === 'over' || isRefused;
};

const HALF_A_CENT = 0.005;

export const costs = ({ total_price, tip }: OrderRecord, total: number) =>
  Math.abs(total_price + (tip ?? 0) - total) < HALF_A_CENT;

const isSameOrder = (sent: SentOrder, seen: OrderRecord, { prices, wishes, total }: Wish) =>
  sent.wishes === wishes &&
  signatureOf(sent.prices.items) === signatureOf(prices.items) &&
  costs(seen, total);

export const nextStep = (sent: SentOrder, seen: Sighting, wish: Wish): NextStep => {
  const alive = aliveTries(sent);
  if (isOver(sent, seen)) return 'pass';
  if (typeof seen === 'string') {
    const hasFailedToPay = sent.tries.length > 0 && alive.length === 0;
    if (hasFailedToPay || sent.isLetGo) return 'pass';
    return seen === 'hidden' ? 'ask' : 'wait';
  }
  if (outcomeOfOrder(seen) === 'done') return 'tell';
  const isSame = isSameOrder(sent, seen, wish);
  const isPaidOnSamePage = alive.every(({ method, stage }) => method === wish.method && stage === 'open');
  if (alive.length > 0 && !sent.isLetGo && !(isSame && isPaidOnSamePage)) return 'ask';
  return isSame ? 'pay' : 'pass';
};
