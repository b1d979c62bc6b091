import { DELIVERY_TYPES } from '@constants/delivery';
import { deliveryService } from '@services/delivery';
import { isDelivery } from '@services/delivery/dispatchTypes';
import { normalizeHotspot, normalizeStore } from '@services/delivery/normalizeStore';
import { isRefusal } from '@services/http/response';
import type { Address } from '@services/models/address';
import { strings } from '@translations/stores';
import { logEvent } from '../analytics/actions';
import { EVENTS } from '../analytics/events';
import type { Thunk } from '../core/actions';
import { showFailure } from '../dialog/failures';
import { deliveryActions } from './actions';
import { keepChoice } from './commit';
import { isStillOffered } from './dispatchRules';
import { deliverySlice } from './slice';

/** The reasons for which an earlier choice was dropped. */
const REASON_CHANGE_STORE = {
  setDeliveryStore: 'set_delivery_store',
  noDeliveryStore: 'no_delivery_store',
  noPickupStore: 'no_pickup_store',
  noStore: 'no_store',
} as const;

type Reason = (typeof REASON_CHANGE_STORE)[keyof typeof REASON_CHANGE_STORE];

const dropChoice =
  (reason: Reason): Thunk<Promise<void>> =>
  async dispatch => {
    dispatch(logEvent(EVENTS.VALIDATE_STORED_ADDRESS(reason)));
    await dispatch(deliveryActions.setGhostStore());
    dispatch(showFailure(strings.DIRECTION_WRONG()));
  };

const validateDelivery =
  (address: Address): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { selectedStore } = getState().delivery;
    const answer = await deliveryService.getDeliveryStoreByLocation(address);
    if (!selectedStore || getState().delivery.selectedStore !== selectedStore) return;
    if (!answer.ok) {
      if (isRefusal(answer.problem)) await dispatch(dropChoice(REASON_CHANGE_STORE.noDeliveryStore));
      return;
    }
    if (answer.data.id === selectedStore.id) return;
    dispatch(logEvent(EVENTS.VALIDATE_STORED_ADDRESS(REASON_CHANGE_STORE.setDeliveryStore)));
    dispatch(deliverySlice.actions.SET_STORE(normalizeStore(answer.data, DELIVERY_TYPES.KZ_DELIVERY)));
    dispatch(keepChoice());
  };

const validatePickUp =
  (address: Address): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { deliveryType, selectedStore, selectedPointDelivery } = getState().delivery;
    const answer = await deliveryService.getPointDeliveryTypeByLocation(address);
    if (!selectedStore || getState().delivery.selectedStore !== selectedStore) return;
    if (!answer.ok) {
      if (isRefusal(answer.problem)) await dispatch(dropChoice(REASON_CHANGE_STORE.noStore));
      return;
    }
    const places = normalizeHotspot(answer.data);
    if (!isStillOffered(deliveryType, selectedStore.id, selectedPointDelivery?.store.id, places)) {
      await dispatch(dropChoice(REASON_CHANGE_STORE.noPickupStore));
    }
  };

/**
 * Checks after the start whether the stored choice still serves the address. It is only dropped if the backend says so,
 * and if the customer hasn't changed it meanwhile.
 */
export const validateStoredAddress = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const { auth, delivery } = getState();
  const address = auth.activeAddress as Address;
  if (!delivery.selectedStore || !address.textAddress) return;
  await dispatch(isDelivery(delivery.deliveryType) ? validateDelivery(address) : validatePickUp(address));
};
