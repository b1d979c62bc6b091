import type { DeliveryType } from '@constants/delivery';
import { strings } from './cart';

const titles = {
  '': strings.PINNED_DELIVERY,
  kz_delivery: strings.PINNED_DELIVERY,
  in_store: strings.PICK_UP_STORE,
  hotspot: strings.HOTSPOT,
  ziduruvar: strings.ZIDURUVAR,
};

/** Names a way of delivery as the checkout does. */
export const dispatchTitle = (type: DeliveryType | '') => titles[type]();
