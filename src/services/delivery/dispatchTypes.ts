import { DELIVERY_TYPES, type DeliveryType } from '@constants/delivery';
import type { DispatchMethod } from '@wire/sets';

const { KZ_DELIVERY, IN_STORE, HOTSPOT, ZIDURUVAR } = DELIVERY_TYPES;

/** What customers choose as the backend composes menus and prices for it. */
export const replaceToDeliveryType = (type: DeliveryType): DispatchMethod => {
  if (type === HOTSPOT) return KZ_DELIVERY;
  return type === ZIDURUVAR ? IN_STORE : type;
};

/** Whether the food goes to a public place, where it is fetched. */
export const isPointDeliveryType = (type: DeliveryType | ''): type is typeof HOTSPOT | typeof ZIDURUVAR =>
  type === HOTSPOT || type === ZIDURUVAR;
