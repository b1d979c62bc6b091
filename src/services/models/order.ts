import type { CartLine, Tax } from './cart';

/** An order as the app keeps it: `items` joins its products, combos and gift cards. */
export interface Order {
  id: number;
  status: string;
  paymentStatus?: string;
  externalError?: string | null;
  paymentMethod: string;
  dispatchMethod?: string;
  createdAt?: string;
  /** With the tip. */
  totalPrice: number;
  tip?: number | null;
  delivery: number;
  taxes?: Tax[] | null;
  coupon?: { code: string } | null;
  giftCard?: { code: string; amount: number } | null;
  items: CartLine[];
}
