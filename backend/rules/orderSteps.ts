import type { OrderStatus } from '../../wire/orders';

/** How an order reaches its customer. Gift cards go by e-mail. */
export type Way = 'home' | 'store' | 'car' | 'email';

interface Step {
  /** Seconds. */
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

/** Seconds for which an order waits for its online payment, and for a second try. */
const PATIENCE = 10 * 60;

export interface OrderTimes {
  status: OrderStatus;
  way: Way;
  /** From here on its steps count; for an unpaid order, its patience. */
  counts_from: string;
}

export const isUnpaid = ({ status }: Pick<OrderTimes, 'status'>) =>
  status === 'pending_online_payment' || status === 'payment_failed';

export const isOver = ({ status }: Pick<OrderTimes, 'status'>) =>
  status === 'fulfilled' || status === 'canceled' || status === 'failed';

const secondsOf = ({ counts_from }: OrderTimes, now: Date) =>
  (now.getTime() - Date.parse(counts_from)) / 1000;

/** The steps that an order has yet to take to be where it should be by now. It never goes back. */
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

/** After how many seconds an order takes this step; undefined for what doesn't happen by itself. */
export const secondsUntil = (way: Way, status: OrderStatus) =>
  steps[way].find(step => step.status === status)?.after;

/** The part of the courier's way that is done, from 0 to 1; undefined before and after it. */
export function courierProgress(order: OrderTimes, now: Date) {
  if (order.status !== 'in_transit') return undefined;
  const [start = 0, end = 1] = [secondsUntil('home', 'in_transit'), secondsUntil('home', 'fulfilled')];
  return Math.min(1, Math.max(0, (secondsOf(order, now) - start) / (end - start)));
}
