import type { DeliveryType } from '@constants/delivery';
import type { CamelCased } from '@utils/keyCase';
import type * as wire from '@wire/stores';
import type { Store } from './store';

/** A public place where orders are fetched, on foot or by car. */
export interface PublicSpace extends Omit<CamelCased<wire.PublicSpace>, 'stores'> {
  /** The first one prepares the order. */
  stores: Store[];
}

export interface PickupPlaces {
  pickupStores: Store[];
  publicSpaces: PublicSpace[];
}

export type PointType = Extract<DeliveryType, 'hotspot' | 'ziduruvar'>;

/** A public place, and how one comes there. */
export interface PointChoice {
  store: PublicSpace;
  type: PointType;
}

/** How an order gets to the customer, and from where or to which place. */
export type DispatchChoice = { store: Store; type: Exclude<DeliveryType, PointType> } | PointChoice;

/** The ways to the customer that one tab offers. */
export interface DispatchSection {
  title: 'kz_delivery' | 'in_store';
  items: readonly DispatchChoice[];
  /** Why nobody knows what there is to choose, where that couldn't be looked up. */
  failure?: unknown;
}
