import { DELIVERY_TYPES, type DeliveryType } from '@constants/delivery';
import type { DispatchMethod } from '@wire/sets';

const { KZ_DELIVERY, IN_STORE, HOTSPOT, ZIDURUVAR } = DELIVERY_TYPES;

export const isDelivery = (type: string | undefined): type is typeof KZ_DELIVERY => type === KZ_DELIVERY;

export const isPickUp = (type: string | undefined): type is typeof IN_STORE => type === IN_STORE;

export const isHotspot = (type: string | undefined): type is typeof HOTSPOT => type === HOTSPOT;

export const isZiduruvar = (type: string | undefined): type is typeof ZIDURUVAR => type === ZIDURUVAR;

/** Whether the customer collects the order at a public place. */
export const isPointDeliveryType = (type: string | undefined): type is typeof HOTSPOT | typeof ZIDURUVAR =>
  isHotspot(type) || isZiduruvar(type);

/** Converts the customer's choice to the way of delivery for which the backend has menus and prices. */
export const replaceToDeliveryType = (type: DeliveryType): DispatchMethod => {
  if (isHotspot(type)) return KZ_DELIVERY;
  return isZiduruvar(type) ? IN_STORE : type;
};
