import { deviceRecord } from '@platform/storage';
import { isNumber, isText, listOf, type Shape, withFields } from '@utils/shapes';
import type { CartLine } from '@wire/cartLines';
import type * as wire from '@wire/orders';
import { requestLine } from '../cart/request';
import type { NewLine } from '../models/cart';
import type { OrderToPlace } from './request';

/** An order that has been sent, with all that helps to find it again. */
export interface OrderUnderWay {
  /** Who ordered. */
  userId: number;
  /** What it was made of. */
  lines: string;
  /** How, where and for whom it was wanted. */
  wishes: string;
  /** In milliseconds, by the device's clock. */
  sentAt: number;
  /** The customer's newest order until then. */
  before?: number;
  /** When its request ended without an answer. */
  lostAt?: number;
  /** The job that makes the order, which then has an id. */
  job?: string;
  id?: number;
  /** Of an online payment: the gateway's key, and what the customer calls it. */
  method?: string;
  name?: string;
  /**
   * Whether money may still come: `possible` once the customer has seen the page or the wallet to pay in, `expected`
   * while a card is charged or a page says that it was paid.
   */
  money?: 'possible' | 'expected';
  /** Its end has been told. It counts on only for who was confirming the same in another window by then. */
  isTold?: boolean;
}

const isOrder = withFields<OrderUnderWay>({ userId: isNumber, lines: isText, sentAt: isNumber });
const isList = listOf(isOrder);

/** Older versions have kept one order alone. */
const isListOrOne: Shape<OrderUnderWay | OrderUnderWay[]> = value => isOrder(value) || isList(value);

const record = deviceRecord('@Order:underWay', isListOrOne);

const listed = (kept: OrderUnderWay | OrderUnderWay[] | null) => [kept ?? []].flat();

/** By which one of them is known: by its id, or, as long as it has none, by its moment. */
type Which = { id: number } | Pick<OrderUnderWay, 'sentAt'>;

const isThe = (which: Which) => (order: OrderUnderWay) =>
  'id' in which ? order.id === which.id : order.sentAt === which.sentAt;

/**
 * Whatever has been sent is kept on the device until the order's record has told its end, and the customer knows it:
 * the app may be closed meanwhile, and the next confirmation looks at it first.
 */
export const ordersUnderWay = {
  /** Newest first. */
  get: async () => listed(await record.get()),
  find: async (which: Which) => listed(await record.get()).find(isThe(which)),
  add: (order: OrderUnderWay) =>
    record.update(kept => [order, ...listed(kept).filter(({ isTold }) => !isTold)]),
  /** Adds what has become known of one. */
  update: (which: Which, news: Partial<OrderUnderWay>) =>
    record.update(kept => listed(kept).map(order => (isThe(which)(order) ? { ...order, ...news } : order))),
  forget: (which: Which) => record.update(kept => listed(kept).filter(order => !isThe(which)(order))),
  forgetAll: record.remove,
};

/** How far apart the device's clock and the backend's may be, in milliseconds. */
const CLOCK_DIFFERENCE = 10 * 60_000;

/** Whether the customer's newest order is one that was sent and whose id nobody knows. */
export const isNewOrder = (
  { before, sentAt }: Pick<OrderUnderWay, 'before' | 'sentAt'>,
  { id, created_at }: wire.OrderRecord,
) => id !== before && Math.abs(Date.parse(created_at) - sentAt) < CLOCK_DIFFERENCE;

/** The same for lines that are priced alike, whenever they are compared. */
export const signatureOf = (lines: readonly NewLine[]) => JSON.stringify(lines.map(requestLine));

/** By which an order is known again that is sent a second time; who orders is known from the session. */
export const descriptionOf = ({ lines, user: _, ...wishes }: OrderToPlace) => ({
  lines: signatureOf(lines),
  wishes: JSON.stringify(wishes),
});

const unitOf = (line: CartLine) => JSON.stringify({ ...line, quantity: 1 });

const quantityOf = (line: CartLine) => ('quantity' in line ? line.quantity : 1);

/** What is left of a cart once these lines have been ordered. */
export const withoutOrdered = <Line extends NewLine>(
  lines: readonly Line[],
  ordered: OrderUnderWay['lines'],
): Line[] => {
  const units = new Map<string, number>();
  for (const line of JSON.parse(ordered) as CartLine[]) {
    units.set(unitOf(line), (units.get(unitOf(line)) ?? 0) + quantityOf(line));
  }
  return lines.flatMap(line => {
    const unit = unitOf(requestLine(line));
    const taken = Math.min(units.get(unit) ?? 0, line.quantity);
    units.set(unit, (units.get(unit) ?? 0) - taken);
    return taken < line.quantity ? { ...line, quantity: line.quantity - taken } : [];
  });
};
