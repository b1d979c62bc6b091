import type { DeliveryType } from '@constants/delivery';
import type { DateTime } from '@utils/dates';
import type { CamelCased } from '@utils/keyCase';
import type * as wire from '@wire/stores';
import type { Store } from './store';

/** A public place where customers collect orders, on foot or by car. */
export interface PublicSpace extends Omit<CamelCased<wire.PublicSpace>, 'stores'> {
  /** The stores that serve the place. The first one prepares the order. */
  stores: Store[];
}

export interface PickupPlaces {
  pickupStores: Store[];
  publicSpaces: PublicSpace[];
}

export type PointType = Extract<DeliveryType, 'hotspot' | 'ziduruvar'>;

/** A chosen public place, and whether the customer comes on foot or by car. */
export interface PointChoice {
  store: PublicSpace;
  type: PointType;
}

/** The time for which an order is scheduled. */
export interface Schedule {
  /** The chosen day. `id` and `option` are both the number of days from today. */
  scheduledDeliveryDay: { id: number; name: string; option: number; date: DateTime };
  /** The chosen slot. The UTC hours and minutes of its times are the store's local time. */
  scheduledDeliveryTime: { startTime: DateTime; endTime: DateTime; format: string; index: number };
}

/** A way of delivery with its store or its public place. */
export type DispatchChoice = { store: Store; type: Exclude<DeliveryType, PointType> } | PointChoice;

/** A tab of the screen where the customer chooses between delivery and pick-up, with its choices. */
export interface DispatchSection {
  title: 'kz_delivery' | 'in_store';
  items: readonly DispatchChoice[];
  /** The reason why the choices couldn't be loaded. */
  failure?: unknown;
}
