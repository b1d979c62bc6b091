import { pictures } from '@assets';
import { DELIVERY_TYPES, type DeliveryType } from '@constants/delivery';
import { strings } from '../strings';

const { KZ_DELIVERY, IN_STORE, HOTSPOT, ZIDURUVAR } = DELIVERY_TYPES;

/** The picture and the title of each way of delivery. */
export const deliveryTypesInfo: Record<DeliveryType, { icon: number; heading: string }> = {
  [KZ_DELIVERY]: { icon: pictures.ic_delivery, heading: strings.DELIVERY_TO() },
  [IN_STORE]: { icon: pictures.ic_local, heading: strings.PICK_UP_IN() },
  [HOTSPOT]: { icon: pictures['ic_local-hotspot'], heading: strings.DELIVERY_TO() },
  [ZIDURUVAR]: { icon: pictures.car, heading: strings.ZIDURUVAR_PICK_UP_IN() },
};
