import { deviceRecord } from '@platform/storage';
import { isNumber, isText, listOf, withFields } from '@utils/shapes';
import { isPrices } from '../cart';
import type { Prices } from '../models/cart';

/**
 * How far a try to pay has come:
 * - `begun`: a page was asked for, which the customer hasn't seen
 * - `charged`: a saved card is being charged
 * - `open`: the customer has seen the page or the wallet
 * - `claimed`: the page or the wallet has said that the money was taken
 * - `over`: the gateway has said clearly that this try brings no money
 */
const stages = ['begun', 'charged', 'open', 'claimed', 'over'] as const;

export interface PaymentTry {
  /** The method's key without a card's id. */
  method: string;
  /** What the customer calls the method. */
  name: string;
  stage: (typeof stages)[number];
}

/** An order that was sent, and all that has become known of it since. */
export interface SentOrder {
  /** When it was sent, in milliseconds. No two orders share it, so it also tells them apart. */
  sentAt: number;
  /** Who has ordered. Guests of one device get an id for each e-mail. */
  userId: number;
  isGuest: boolean;
  /** What was ordered, and for how much. */
  prices: Prices;
  /** The points that the order earns. */
  points: number;
  /** How, where and for whom the order is wanted, in one text that is the same for the same wishes. */
  wishes: string;
  /** The id of the customer's newest order until then: 0 if there was none, absent if that couldn't be read. */
  before?: number;
  /** What has become of its latest request: a job makes the order, or the answer was lost at this time. */
  request?: { job: string } | { lostAt: number };
  /** The order's id, once the backend has made it. */
  id?: number;
  /** Oldest first. */
  tries: PaymentTry[];
  /** The customer knows that this order may still come, and wants another one all the same. */
  isLetGo?: boolean;
  /** The customer has been told that the order is on its way. */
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

/** By which an order is found: its id or, as long as it has none, the time at which it was sent. */
type Which = { id: number } | { sentAt: number };

const matches = (which: Which) => (order: SentOrder) =>
  'sentAt' in which ? order.sentAt === which.sentAt : order.id === which.id;

const change = (which: Which, next: (order: SentOrder) => SentOrder) =>
  record.update(orders => (orders ?? []).map(order => (matches(which)(order) ? next(order) : order)));

/** News are about the latest try with a method, and never take it back to an earlier stage. */
const withStage = (tries: PaymentTry[], method: string, stage: PaymentTry['stage']) => {
  const latest = tries.map(one => one.method).lastIndexOf(method);
  return tries.map((one, index) =>
    index === latest && stages.indexOf(stage) > stages.indexOf(one.stage) ? { ...one, stage } : one,
  );
};

/**
 * The facts about each order that this device has sent. They are kept until the customer knows how the order has ended,
 * since the app may be closed meanwhile. What they mean for the next press on "Confirmar" is told by `nextStep`.
 */
export const sentOrders = {
  /** Newest first. */
  get: async () => (await record.get()) ?? [],
  find: async (which: Which) => (await sentOrders.get()).find(matches(which)),
  /** What was told of older orders isn't needed any more once another one is sent. */
  add: (order: SentOrder) =>
    record.update(orders => [order, ...(orders ?? []).filter(({ isTold }) => !isTold)]),
  learn: (which: Which, news: Partial<Pick<SentOrder, 'request' | 'id' | 'isLetGo' | 'isTold'>>) =>
    change(which, order => ({ ...order, ...news })),
  addTry: (id: number, started: PaymentTry) =>
    change({ id }, order => ({ ...order, tries: [...order.tries, started] })),
  learnOfTry: (id: number, method: string, stage: PaymentTry['stage']) =>
    change({ id }, order => ({ ...order, tries: withStage(order.tries, method, stage) })),
  forget: (which: Which) => record.update(orders => (orders ?? []).filter(order => !matches(which)(order))),
  /**
   * Forgets guests, and all that is personal about the orders of a customer who signs out. Their payments stay known:
   * whoever comes back must not pay twice, and the wallet may still come back, too. The next one who signs out ends that.
   */
  forgetCustomer: () =>
    record.update(orders =>
      (orders ?? [])
        .filter(({ isGuest, isTold, wishes }) => !isGuest && !isTold && wishes !== '')
        .map(order => ({ ...order, wishes: '', prices: { items: [], total: 0 } })),
    ),
};
