import type { OrderStatus } from '../../wire/orders';

/** How an order reaches its customer. Gift cards go by e-mail. */
export type Way = 'home' | 'store' | 'car' | 'email';

interface Step {
  /** The number of seconds after which the order reaches this status. */
  after: number;
  status: OrderStatus;
}

const inTheKitchen: readonly Step[] = [
  { after: 0, status: 'created' },
  { after: 15, status: 'approved' },
  { after: 45, status: 'cooking' },
  { after: 90, status: 'prepared' },
];

const through = (status: OrderStatus): readonly Step[] => [
  ...inTheKitchen,
  { after: 135, status },
  { after: 255, status: 'fulfilled' },
];

const steps: Record<Way, readonly Step[]> = {
  home: through('in_transit'),
  store: through('ready'),
  car: through('dispatch_car'),
  email: [{ after: 0, status: 'fulfilled' }],
};

/** How many seconds an order waits for its online payment, also after a failed one. */
const PATIENCE = 10 * 60;

export interface OrderTimes {
  status: OrderStatus;
  way: Way;
  /** The time from which the order's steps are counted, or the waiting time of an unpaid order. */
  counts_from: string;
}

export const isUnpaid = ({ status }: Pick<OrderTimes, 'status'>) =>
  status === 'pending_online_payment' || status === 'payment_failed';

export const isOver = ({ status }: Pick<OrderTimes, 'status'>) =>
  status === 'fulfilled' || status === 'canceled' || status === 'failed';

const secondsOf = ({ counts_from }: OrderTimes, now: Date) =>
  (now.getTime() - Date.parse(counts_from)) / 1000;

/** Lists the steps that an order should have taken by now, but hasn't. An order never goes back. */
export function dueSteps(order: OrderTimes, now: Date): OrderStatus[] {
  const seconds = secondsOf(order, now);
  if (isUnpaid(order)) return seconds >= PATIENCE ? ['failed'] : [];
  const track = steps[order.way];
  const reached = track.findIndex(({ status }) => status === order.status);
  if (reached < 0 && order.status !== 'creation_scheduled') return [];
  return track
    .slice(reached + 1)
    .filter(({ after }) => after <= seconds)
    .map(({ status }) => status);
}

/** Returns after how many seconds an order reaches a status, or undefined if that doesn't happen by itself. */
export const secondsUntil = (way: Way, status: OrderStatus) =>
  steps[way].find(step => step.status === status)?.after;

/** Returns the part of the way that the courier has covered, from 0 to 1, or undefined if no courier is on the way. */
export function courierProgress(order: OrderTimes, now: Date) {
  if (order.status !== 'in_transit') return undefined;
  const [start = 0, end = 1] = [secondsUntil('home', 'in_transit'), secondsUntil('home', 'fulfilled')];
  return Math.min(1, Math.max(0, (secondsOf(order, now) - start) / (end - start)));
}
