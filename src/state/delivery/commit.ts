import { links } from '@platform/links';
import { authService } from '@services/auth';
import { deliveryService } from '@services/delivery';
import { detailsOf } from '@services/delivery/addresses';
import { formatLocation } from '@services/delivery/geocoding';
import type { Address } from '@services/models/address';
import type { DispatchChoice, Schedule } from '@services/models/delivery';
import { setActiveAddress } from '../auth/account/activeAddress';
import type { Thunk } from '../core/actions';
import { servingStore } from './dispatchRules';
import { deliverySlice } from './slice';

/** A complete choice of how the next order is delivered. It is stored as a whole or not at all. */
export interface DeliveryChange {
  choice: DispatchChoice;
  /** The address with the details for the courier. */
  address: Address;
  /** The time of a scheduled order; null for as soon as possible. */
  schedule: Schedule | null;
  /** Whether the change only lasts until the app is closed. The next start then restores the earlier choice. */
  isForNow?: boolean;
}

/** Returns the delivery's address. For a public place it is that place's. */
const addressOf = ({ choice: { store }, address }: DeliveryChange): Address =>
  'stores' in store
    ? {
        id: store.id,
        textAddress: store.textAddress,
        ...formatLocation(store),
        ...detailsOf({}),
        isPickUpPlace: true,
      }
    : address;

/** Stores the current choice for the app's next start, unless it ends with the app. */
export const keepChoice = (): Thunk => (_, getState) => {
  const { delivery, auth } = getState();
  const { selectedStore, deliveryType, selectedPointDelivery, deliveryTime, isForNow } = delivery;
  if (!selectedStore || !deliveryType || isForNow) return;
  // The next start restores this choice, and not the store of the link that has opened the app.
  links.forgetInitial();
  deliveryService.setStore(selectedStore);
  deliveryService.setDeliveryType(deliveryType);
  if (selectedPointDelivery) deliveryService.setPointDeliveryType(selectedPointDelivery);
  deliveryService.setDeliveryTime(deliveryTime);
  authService.setActiveAddress(auth.activeAddress as Address);
};

/** Stores the change in the state and on the device. */
export const commitDelivery =
  (change: DeliveryChange): Thunk =>
  (dispatch, getState) => {
    const { choice, schedule, isForNow = false } = change;
    const store = servingStore(choice);
    if (!store) return;
    const { delivery } = getState();
    const isPoint = 'stores' in choice.store;
    const selectedPointDelivery = isPoint ? (choice as typeof delivery.selectedPointDelivery) : null;
    dispatch(
      deliverySlice.actions.CONFIRM_CHOICE({
        selectedStore: store,
        deliveryType: choice.type,
        ...(selectedPointDelivery && { selectedPointDelivery }),
        deliveryTime: schedule,
        isForNow,
      }),
    );
    dispatch(setActiveAddress(addressOf(change)));
    dispatch(keepChoice());
  };
