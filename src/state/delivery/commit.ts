import { authService } from '@services/auth';
import { deliveryService } from '@services/delivery';
import { formatLocation, isSameAddress } from '@services/delivery/geocoding';
import type { Address } from '@services/models/address';
import type { DispatchChoice } from '@services/models/delivery';
import { compareTwoObjects } from '@utils/records';
import { setActiveAddress } from '../auth/account/activeAddress';
import type { Thunk } from '../core/actions';
import { servingStore } from './dispatchRules';
import { requestedTimeOf, type Schedule } from './schedule';
import { deliverySlice } from './slice';

/** All that a customer settles about the way of an order. It counts as a whole, or not at all. */
export interface DeliveryChange {
  choice: DispatchChoice;
  /** With the details for the courier. */
  address: Address;
  /** When the order is wanted; null for as soon as possible. */
  schedule: Schedule | null;
  /** Until the app is closed: the next start finds what the customer has chosen before. */
  isForNow?: boolean;
}

/** Whoever fetches the food at a public place has that place for an address. */
const addressOf = ({ choice: { store }, address, schedule }: DeliveryChange): Address => {
  if (!('stores' in store)) return { ...address, scheduledTime: schedule ?? {} };
  return {
    id: store.id,
    textAddress: store.textAddress,
    ...formatLocation(store),
    apartmentDetails: '',
    dispatchNote: '',
    scheduledTime: {},
  };
};

const detailsOf = ({ apartmentDetails, dispatchNote, scheduledTime }: Partial<Address>) => [
  apartmentDetails ?? '',
  dispatchNote ?? '',
  scheduledTime ?? {},
];

/** Lets the next start begin where the next order would go now. */
export const keepChoice = (): Thunk => (_, getState) => {
  const { delivery, auth } = getState();
  const { selectedStore, deliveryType, selectedPointDelivery } = delivery;
  if (!selectedStore || !deliveryType) return;
  deliveryService.setStore(selectedStore);
  deliveryService.setDeliveryType(deliveryType);
  if (selectedPointDelivery) deliveryService.setPointDeliveryType(selectedPointDelivery);
  authService.setActiveAddress(auth.activeAddress as Address);
};

/** Makes the change count. */
export const commitDelivery =
  (change: DeliveryChange): Thunk =>
  (dispatch, getState) => {
    const { choice, schedule } = change;
    const store = servingStore(choice);
    if (!store) return;
    const { delivery, auth } = getState();
    const isPoint = 'stores' in choice.store;
    const selectedPointDelivery = isPoint ? (choice as typeof delivery.selectedPointDelivery) : null;
    dispatch(
      deliverySlice.actions.CONFIRM_CHOICE({
        selectedStore: store,
        deliveryType: choice.type,
        ...(selectedPointDelivery && { selectedPointDelivery }),
        requestedTime: schedule && requestedTimeOf(schedule),
        deliveryTime: schedule ?? {},
      }),
    );
    const address = addressOf(change);
    if (
      !isSameAddress(address, auth.activeAddress) ||
      !compareTwoObjects(detailsOf(address), detailsOf(auth.activeAddress))
    ) {
      dispatch(setActiveAddress(address, false));
    }
    if (!change.isForNow) dispatch(keepChoice());
  };
