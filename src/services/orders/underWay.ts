import { deviceRecord } from '@platform/storage';
import { isNumber, isText, type Shape, withFields } from '@utils/shapes';
import type * as wire from '@wire/orders';
import { requestLine } from '../cart/request';
import type { NewLine } from '../models/cart';
import type { OrderToPlace } from './request';

/** By which an order is known: its id, or else that it is new since a certain moment. */
export type SentOrder =
  | { id: number }
  | {
      id?: undefined;
      /** In milliseconds, by the device's clock. */
      sentAt: number;
      /** The customer's newest order until then. */
      before?: number;
    };

/** An order that has been sent, until its end is known. The device keeps it, since the app may be closed meanwhile. */
export interface OrderUnderWay {
  /** Who ordered. */
  userId: number;
  /** What it was made of. */
  lines: string;
  /** How, where and for whom it was wanted. */
  wishes: string;
  sentAt: number;
  before?: number;
  id?: number;
  /** Of an online payment: the gateway's key, and what the customer calls it. */
  method?: string;
  name?: string;
  /** Whether the money may be taken without anything more from the customer. */
  isPaying?: boolean;
}

const isOrder = withFields<OrderUnderWay>({ userId: isNumber, lines: isText, sentAt: isNumber });
const isOrderOrNone: Shape<OrderUnderWay | null> = value => value === null || isOrder(value);

const record = deviceRecord('@Order:underWay', isOrderOrNone);

/** How far apart the device's clock and the backend's may be, in milliseconds. */
const CLOCK_DIFFERENCE = 10 * 60_000;

/** The same for lines that are priced alike, whenever they are compared. */
export const signatureOf = (lines: readonly NewLine[]) => JSON.stringify(lines.map(requestLine));

/** By which an order is known again that is sent a second time; who orders is known from the session. */
export const descriptionOf = ({ lines, user: _, ...wishes }: OrderToPlace) => ({
  lines: signatureOf(lines),
  wishes: JSON.stringify(wishes),
});

export const orderUnderWay = {
  get: record.get,
  remember: record.set,

  /** It has got its id. */
  name: (id: number) => record.update(kept => kept && { ...kept, id }),

  /** Adds what has become known of an order. */
  update: (id: number, news: Partial<OrderUnderWay>) =>
    record.update(kept => (kept?.id === id ? { ...kept, ...news } : kept)),

  /** The end of this order is known, or of the one that has no id yet. */
  forget: (id?: number) => record.update(kept => (kept?.id === id ? null : kept)),
  forgetAll: record.remove,

  /** Whether this is the order that was sent. */
  isIt: (sent: SentOrder, { id, created_at }: wire.OrderRecord) =>
    sent.id === undefined
      ? id !== sent.before && Math.abs(Date.parse(created_at) - sent.sentAt) < CLOCK_DIFFERENCE
      : id === sent.id,
};
