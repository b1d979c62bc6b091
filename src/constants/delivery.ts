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

/** What a customer can choose. */
export const deliveryTypes = [KZ_DELIVERY, IN_STORE, HOTSPOT, ZIDURUVAR] as const;

export type DeliveryType = (typeof deliveryTypes)[number];
