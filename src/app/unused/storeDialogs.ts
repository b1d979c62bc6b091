import type { DeliveryType } from '@constants/delivery';
import type { Store } from '@services/models/store';
import type { DialogDescriptor } from '@state/dialog/types';
import { normalizeSchedules } from '@translations/schedules';

export const storeDialogs = {
  /** Tells the customer that the store takes no orders for this way of delivery at the moment. */
  notificationStoreClosed: (store: Store, deliveryType: DeliveryType): DialogDescriptor => ({
    dialogType: 'businessHours',
    dialogContent: {
      schedules: normalizeSchedules(store.businessHours),
      deliveryType,
      selectedStore: store,
    },
  }),

  /** Tells the customer that the store is closed, but takes scheduled orders. */
  futureOrderEnabled: (store: Store): DialogDescriptor => ({
    dialogType: 'businessHours',
    dialogContent: { schedules: normalizeSchedules(store.businessHours), futureOrder: true },
  }),
};
