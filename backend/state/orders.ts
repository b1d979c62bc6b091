import type { OrderRecord, PaymentStatus } from '../../wire/orders';
import type { IngenicoReturns } from '../../wire/payments';
import type { GatewayKey } from '../data/gateways';
import type { OrderTimes } from '../rules/orderSteps';

/** A stored order. Fields that depend on the time are added when it is read. */
export interface Order extends Omit<OrderRecord, 'user_id' | 'for_later' | 'tracking_info'>, OrderTimes {
  user_id: number;
  apartment_details: string | null;
  /** The customer whose invitation code it carries. */
  invited_by: number | null;
  /** The names that its gift cards' buyers have typed, in the order of the cards. */
  gift_card_senders: string[];
  /** The only online method that its coupon allows. */
  bound_to: string | null;
}

/** A customer's payment at a gateway. */
export interface Payment {
  id: string;
  gateway: GatewayKey;
  order_id: number;
  returns?: IngenicoReturns;
  saves_card?: boolean;
  /** What the customer has decided in the wallet, until the app confirms it. */
  decision?: 'completed' | 'failed';
  /** The payment's result, which can be set only once. */
  result?: PaymentStatus;
}

export interface Orders {
  /** Newest first. */
  list: Order[];
  payments: Payment[];
  /** The last total that each customer was shown for the cart, by the customer's id. */
  lastTotals: Record<number, number>;
}
