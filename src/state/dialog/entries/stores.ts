import type { DeliveryType } from '@constants/delivery';
import type { Store } from '@services/models/store';
import { normalizeSchedules } from '@translations/schedules';
import type { DialogDescriptor } from '../types';

export const storeDialogs = {
  /** The store can't take an order that gets to the customer in this way now. */
  notificationStoreClosed: (store: Store, deliveryType: DeliveryType): DialogDescriptor => ({
    dialogType: 'businessHours',
    dialogContent: {
      schedules: normalizeSchedules(store.businessHours),
      deliveryType,
      selectedStore: store,
    },
  }),

  /** The store is closed, but takes orders for later. */
  futureOrderEnabled: (store: Store): DialogDescriptor => ({
    dialogType: 'businessHours',
    dialogContent: { schedules: normalizeSchedules(store.businessHours), futureOrder: true },
  }),
};
