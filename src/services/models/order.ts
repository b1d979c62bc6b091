import type { CamelCased } from '@utils/keyCase';
import type * as wire from '@wire/orders';
import type { CartLine } from './cart';

type Received = Omit<
  CamelCased<wire.OrderRecord>,
  'items' | 'offerItems' | 'giftCardItems' | 'paymentMethod' | 'status' | 'coupon'
>;

/** A line of an order, which can go into the cart again. */
export type OrderLine = CartLine & { id?: number };

/** An order as the app keeps it: `items` joins its products, combos and gift cards. */
export interface Order extends Partial<Received> {
  id: number;
  status: wire.OrderStatus;
  paymentMethod: string;
  /** With the tip. */
  totalPrice: number;
  delivery: number;
  /** With what it has taken off. */
  coupon?: { code: string; value?: number } | null;
  items: OrderLine[];
}

export interface PastOrders {
  orders: readonly Order[];
  /** Null after the last page. */
  nextPage: number | null;
}
