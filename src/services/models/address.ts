import type { DateTime } from '@utils/dates';
import type * as wire from '@wire/users';

export type AddressKind = wire.SavedAddress['kind'];

/** When an order is wanted; empty for as soon as possible. */
export interface ScheduledTime {
  /** `id` and `option` are the days from today. */
  scheduledDeliveryDay?: { id: number; name: string; option: number; date: DateTime };
  /** The bounds' UTC hours and minutes are the store's wall clock. */
  scheduledDeliveryTime?: { startTime: DateTime; endTime: DateTime; format: string; index: number };
}

/** A place where orders are brought. */
export interface Address {
  id?: number;
  /** What the customer typed or chose. */
  textAddress: string;
  /** The whole address, as maps write it. */
  formattedAddress?: string;
  latitude: number;
  longitude: number;
  apartmentDetails?: string;
  dispatchNote?: string;
  kind?: AddressKind;
  streetNumber?: string;
  scheduledTime?: ScheduledTime;
}

/** One of the addresses that the customer's account keeps. */
export interface SavedAddress extends Address {
  id: number;
  kind: AddressKind;
}
