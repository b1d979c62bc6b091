import type { Weekday } from '@constants/days';
import type { PaymentMethodKey } from '@constants/payments';
import type { CamelCased } from '@utils/keyCase';
import type * as wire from '@wire/stores';

/**
 * One opening range of a weekday. The times are UTC texts on 1 January 2000 whose hour and minute are the
 * store's wall clock.
 */
export interface BusinessHours {
  id?: number;
  openingTime: string;
  closingTime: string;
}

/** The restaurant that prepares an order. */
export interface Store extends Omit<CamelCased<wire.Store>, 'businessHours' | 'paymentMethods'> {
  /** The position as numbers. */
  coordinate: { latitude: number; longitude: number };
  paymentMethods: readonly PaymentMethodKey[];
  /** All seven days, Monday first, each with its ranges by opening time. */
  businessHours: Readonly<Record<Weekday, readonly BusinessHours[]>>;
  /** When this record came, in milliseconds: since then the store may have opened. */
  readAt: number;
}
