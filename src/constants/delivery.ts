import { build } from '@platform/build';
import { byCountry } from './countries';

/**
 * How an order reaches the customer, as the backend names it. The first two title the tabs of the dispatch
 * chooser, in this order; those from `DIGITAL` on only choose texts and pictures.
 */
export const DELIVERY_TYPES = {
  KZ_DELIVERY: 'kz_delivery',
  IN_STORE: 'in_store',
  HOTSPOT: 'hotspot',
  ZIDURUVAR: 'ziduruvar',
  DIGITAL: 'digital',
  SCHEDULED: 'scheduled',
  KZ_DELIVERY_SCHEDULED: 'kz_delivery_scheduled',
  IN_STORE_SCHEDULED: 'in_store_scheduled',
} as const;

const { KZ_DELIVERY, IN_STORE, HOTSPOT, ZIDURUVAR } = DELIVERY_TYPES;

/** A store's deliveries may be carried out by one of these. */
export const EXTERNAL_DELIVERY_TYPES = {
  DEELIVERS: 'deelivers',
  PIDEPAYA: 'pidepaya',
  PEDIDOS_YA: 'pedidos_ya',
  TWO_GO: 'two_go',
} as const;

/** Where orders go until the customer chooses: to the country's first store. */
export const GHOST_STORE = { STORE_ID: build.STORE_ID, DELIVERY_TYPE: KZ_DELIVERY };

/** What a saved address is to the customer. Each kind serves one address. */
export const ADDRESS_TYPES = { HOME: 'home', WORK: 'work', COUPLE: 'couple', OTHER: 'other' } as const;

/** In minutes, where nothing but gift cards is ordered. */
export const DIGITAL_DISPATCH_TIME = 5;

const needsNote = byCountry({ pa: true, cr: true, gt: true }, false);

/** Where streets have no numbers, the courier finds the door by a note. */
export const isDispatchNotesRequired = needsNote;

/** Any text is an address there. */
export const anyAddressIsValid = needsNote;

/** What a customer can choose. */
export const deliveryTypes = [KZ_DELIVERY, IN_STORE, HOTSPOT, ZIDURUVAR] as const;

export type DeliveryType = (typeof deliveryTypes)[number];
