import type { CamelCased } from '@utils/keyCase';
import type * as wire from '@wire/orders';
import type { CartLine } from './cart';

type Received = Omit<
  CamelCased<wire.OrderRecord>,
  'items' | 'offerItems' | 'giftCardItems' | 'paymentMethod' | 'status' | 'coupon'
>;

/** A line of an order, which can be added to the cart again. */
export type OrderLine = CartLine & { id?: number };

/** An order. Its `items` contain products, combos and gift cards in one list. */
export interface Order extends Partial<Received> {
  id: number;
  status: wire.OrderStatus;
  paymentMethod: string;
  /** The total with the tip. */
  totalPrice: number;
  delivery: number;
  /** The order's coupon, with the amount that it has saved. */
  coupon?: { code: string; value?: number } | null;
  items: OrderLine[];
}

export interface PastOrders {
  orders: readonly Order[];
  /** The number of the next page; null after the last one. */
  nextPage: number | null;
}
