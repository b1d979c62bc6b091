import { waits } from '@constants/orders';
import { deviceRecord } from '@platform/storage';
import { isNumber, isText, listOf, withFields } from '@utils/shapes';
import { isPrices } from '../cart';
import type { Prices } from '../models/cart';

/**
 * The progress of an attempt to pay:
 * - `begun`: the gateway's page or the wallet was requested, but the customer hasn't seen it
 * - `charged`: a saved card is being charged
 * - `open`: the customer has seen the gateway's page or the wallet
 * - `claimed`: the page or the wallet reports that the customer has paid
 * - `over`: the gateway reports that this attempt has failed
 */
const stages = ['begun', 'charged', 'open', 'claimed', 'over'] as const;

export interface PaymentTry {
  /** The payment method's key, without the id of a saved card. */
  method: string;
  /** The payment method's name as the customer reads it. */
  name: string;
  stage: (typeof stages)[number];
}

/** An order that this device has sent, with everything that is known about it. */
export interface SentOrder {
  /**
   * The time at which the order was sent, in milliseconds. It is unique, so it serves as a key while the order has no
   * id.
   */
  sentAt: number;
  /** The time for which the order is scheduled, in milliseconds. */
  scheduledFor?: number;
  /** The id of the customer. A guest gets a new id for each e-mail address. */
  userId: number;
  isGuest: boolean;
  /** The lines of the order and their prices. */
  prices: Prices;
  /** The points that the order earns. */
  points: number;
  /** The text of `wishesOf`: how, where and for whom the order is wanted. */
  wishes: string;
  /** The id of the customer's newest order before this one: 0 if there was none, absent if it couldn't be read. */
  before?: number;
  /**
   * The latest request for this order: the token of the job that creates it, or the time at which its answer was lost.
   */
  request?: { job: string } | { lostAt: number };
  /** The order's id, once the backend has created it. */
  id?: number;
  /** All attempts to pay the order, oldest first. */
  tries: PaymentTry[];
  /** Whether the customer wants another order although this one may still succeed. */
  isLetGo?: boolean;
  /** Whether the customer has been told that the order has succeeded. */
  isTold?: boolean;
}

const isSentOrder = withFields<SentOrder>({
  sentAt: isNumber,
  userId: isNumber,
  prices: isPrices,
  wishes: isText,
  tries: listOf(withFields<PaymentTry>({ method: isText })),
});

const record = deviceRecord('@Order:underWay', listOf(isSentOrder));

/** Whether so much time, in milliseconds, has passed since the order was wanted. All times are the device's. */
export const isOlderThan = (time: number, { sentAt, scheduledFor = sentAt }: SentOrder) =>
  Date.now() >= Math.max(sentAt, scheduledFor) + time;

/** Whether the order can still matter: hours later the customer has had it, or has given it up. */
const isRecent = (order: SentOrder) => !isOlderThan(waits.news, order);

/** Identifies an order by its id or, while it has none, by the time at which it was sent. */
type OrderKey = { id: number } | { sentAt: number };

const matches = (which: OrderKey) => (order: SentOrder) =>
  'sentAt' in which ? order.sentAt === which.sentAt : order.id === which.id;

const change = (which: OrderKey, next: (order: SentOrder) => SentOrder) =>
  record.update(orders => (orders ?? []).map(order => (matches(which)(order) ? next(order) : order)));

/** Updates the latest attempt with this method. An attempt never returns to an earlier stage. */
const withStage = (tries: PaymentTry[], method: string, stage: PaymentTry['stage']) => {
  const latest = tries.map(one => one.method).lastIndexOf(method);
  return tries.map((one, index) =>
    index === latest && stages.indexOf(stage) > stages.indexOf(one.stage) ? { ...one, stage } : one,
  );
};

/**
 * The orders that this device has sent. Each is kept for some hours, because the app may be closed before the customer
 * has been told how it ended. `nextStep` decides what they mean for the next order.
 */
export const sentOrders = {
  /** Returns all recent orders, newest first. */
  get: async () => ((await record.get()) ?? []).filter(isRecent),
  /** Returns an order of any age: news of it may come late. */
  find: async (which: OrderKey) => (await record.get())?.find(matches(which)),
  /** Adds an order, and removes old ones. Those that were told remain, because their store may still cancel them. */
  add: (order: SentOrder) => record.update(orders => [order, ...(orders ?? []).filter(isRecent)]),
  learn: (which: OrderKey, news: Partial<Pick<SentOrder, 'request' | 'id' | 'isLetGo' | 'isTold'>>) =>
    change(which, order => ({ ...order, ...news })),
  addTry: (id: number, started: PaymentTry) =>
    change({ id }, order => ({ ...order, tries: [...order.tries, started] })),
  learnOfTry: (id: number, method: string, stage: PaymentTry['stage']) =>
    change({ id }, order => ({ ...order, tries: withStage(order.tries, method, stage) })),
  forget: (which: OrderKey) =>
    record.update(orders => (orders ?? []).filter(order => !matches(which)(order))),
  /**
   * Removes guests' orders and the personal data of the customer who signs out. Payments remain until the next
   * sign-out: a customer who returns must not pay twice, and the wallet may still report a payment.
   */
  forgetCustomer: () =>
    record.update(orders =>
      (orders ?? [])
        .filter(({ isGuest, isTold, wishes }) => !isGuest && !isTold && wishes !== '')
        .map(order => ({ ...order, wishes: '', prices: { items: [], total: 0 } })),
    ),
};
