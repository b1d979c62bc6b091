/*
 * Sets up examples of the notices about closed stores. The store selected by moveTo is copied with
 * changed opening flags, and the copy goes to the dialog, so the state itself stays untouched.
 */
import type { Store } from '@services/models/store';
import type { DialogDescriptor } from '@state/dialog/types';
import { store as appStore } from '@state/store';
import { storeDialogs } from '../../src/app/unused/storeDialogs';
import { moveTo } from '../../test/moving';
import { opening } from '../opening';

const about = (dialogOf: (store: Store) => DialogDescriptor, open: Partial<Store> = {}) =>
  opening(
    () => {
      const { selectedStore } = appStore.getState().delivery;
      if (!selectedStore) throw new Error('The backend doesn’t answer');
      // The order of the spreads matters: both services are closed first, then open may reopen
      // one. With deliveryOpen set to true, deliveries are open and pick-ups stay closed.
      return dialogOf({ ...selectedStore, deliveryOpen: false, pickUpOpen: false, ...open });
    },
    moveTo(7, 'kz_delivery'),
  );

export const examples = {
  'Closed for deliveries': about(store => storeDialogs.notificationStoreClosed(store, 'kz_delivery')),
  'Closed for pick-ups, too': about(store => storeDialogs.notificationStoreClosed(store, 'in_store')),
  'Only deliveries': about(store => storeDialogs.notificationStoreClosed(store, 'in_store'), {
    deliveryOpen: true,
  }),
  'Closed, but orders can be scheduled': about(storeDialogs.futureOrderEnabled),
};
