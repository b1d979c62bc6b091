import { build } from '@platform/build';
import { byCountry } from './countries';

/**
 * The ways in which an order reaches the customer, with the backend's names: `kz_delivery` is a courier, `in_store` a
 * pick-up, `hotspot` a public place, and `ziduruvar` the customer's car. The first two are also the tabs of the screen
 * where the customer chooses, in this order. Those from `DIGITAL` on only select texts and pictures.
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

/** The delivery partners that may bring a store's orders. */
export const EXTERNAL_DELIVERY_TYPES = {
  DEELIVERS: 'deelivers',
  PIDEPAYA: 'pidepaya',
  PEDIDOS_YA: 'pedidos_ya',
  TWO_GO: 'two_go',
} as const;

/** The store and way of delivery that apply until the customer has chosen: the country's first store. */
export const GHOST_STORE = { STORE_ID: build.STORE_ID, DELIVERY_TYPE: KZ_DELIVERY };

/** The kinds of saved addresses. A customer can have one address of each kind. */
export const ADDRESS_TYPES = { HOME: 'home', WORK: 'work', COUPLE: 'couple', OTHER: 'other' } as const;

/** The time in minutes until gift cards arrive by e-mail, if nothing else is ordered. */
export const DIGITAL_DISPATCH_TIME = 5;

const needsNote = byCountry({ pa: true, cr: true, gt: true }, false);

/** Whether a delivery needs a note for the courier, because streets have no numbers in this country. */
export const isDispatchNotesRequired = needsNote;

/** Whether any text counts as an address in this country. */
export const anyAddressIsValid = needsNote;

/** The ways of delivery that a customer can choose. */
export const deliveryTypes = [KZ_DELIVERY, IN_STORE, HOTSPOT, ZIDURUVAR] as const;

export type DeliveryType = (typeof deliveryTypes)[number];
