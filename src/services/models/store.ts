import type { Weekday } from '@constants/days';
import type { PaymentMethodKey } from '@constants/payments';
import type { CamelCased } from '@utils/keyCase';
import type * as wire from '@wire/stores';

/**
 * A range of business hours. Its times are UTC texts on 1 January 2000, and their hour and minute are the store's local
 * time.
 */
export interface BusinessHours {
  id?: number;
  openingTime: string;
  closingTime: string;
}

/** A restaurant of the chain. */
export interface Store extends Omit<CamelCased<wire.Store>, 'businessHours' | 'paymentMethods'> {
  /** The store's position as numbers. */
  coordinate: { latitude: number; longitude: number };
  paymentMethods: readonly PaymentMethodKey[];
  /** The ranges of all seven days from Monday on, sorted by opening time. */
  businessHours: Readonly<Record<Weekday, readonly BusinessHours[]>>;
  /** When the record was loaded, in milliseconds. The store may have opened since. */
  readAt: number;
}
