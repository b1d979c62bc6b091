import type { DateTime } from '@utils/dates';
import type * as wire from '@wire/users';

export type AddressKind = wire.SavedAddress['kind'];

/** The time for which an order is scheduled; empty for as soon as possible. */
export interface ScheduledTime {
  /** The chosen day. `id` and `option` are both the number of days from today. */
  scheduledDeliveryDay?: { id: number; name: string; option: number; date: DateTime };
  /** The chosen slot. The UTC hours and minutes of its times are the store's local time. */
  scheduledDeliveryTime?: { startTime: DateTime; endTime: DateTime; format: string; index: number };
}

/** What the courier is told about the door. */
export interface AddressDetails {
  apartmentDetails: string;
  dispatchNote: string;
}

/** An address to which orders are delivered. */
export interface Address extends Partial<AddressDetails> {
  id?: number;
  /** The address as the customer has typed or chosen it. */
  textAddress: string;
  /** The full address as the map service writes it. */
  formattedAddress?: string;
  latitude: number;
  longitude: number;
  kind?: AddressKind;
  streetNumber?: string;
  scheduledTime?: ScheduledTime;
}

/** An address that is saved in the customer's account. */
export interface SavedAddress extends Address {
  id: number;
  kind: AddressKind;
}
