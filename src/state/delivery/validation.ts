import { deliveryService } from '@services/delivery';
import { isSameAddress } from '@services/delivery/addresses';
import { isDelivery } from '@services/delivery/dispatchTypes';
import { normalizeHotspot, normalizeStore } from '@services/delivery/normalizeStore';
import { type ApiResponse, isRefusal, mapData } from '@services/http/response';
import type { Address } from '@services/models/address';
import type { Store } from '@services/models/store';
import { strings } from '@translations/stores';
import { logEvent } from '../analytics/actions';
import { EVENTS } from '../analytics/events';
import type { Thunk } from '../core/actions';
import { showFailure } from '../dialog/failures';
import { isSameServing, servingOf } from '../menu/catalogue';
import { renewMenu } from '../menu/renew';
import { isOpen, showHome } from '../nav/resets';
import { isPayingSelector } from '../payment/selectors';
import { deliveryActions, placeOf } from './actions';
import { keepChoice } from './commit';
import { isSameChoice, pickUpChoices, servingStore, settledChoice } from './dispatchRules';
import { type ConfirmedChoice, deliverySlice } from './slice';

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
  async (dispatch, getState) => {
    dispatch(logEvent(EVENTS.VALIDATE_STORED_ADDRESS(reason)));
    const loading = dispatch(deliveryActions.setGhostStore());
    // Nothing can be ordered without an address, and the menu asks for one.
    if (isOpen(getState(), 'Cart')) dispatch(showHome());
    dispatch(showFailure(strings.DIRECTION_WRONG()));
    await loading;
  };

/** Asks which store serves the choice at its address now. Undefined means that the choice is no longer available. */
const findStore = async (
  address: Address,
  delivery: ConfirmedChoice,
): Promise<ApiResponse<Store | undefined>> => {
  const { deliveryType } = delivery;
  if (isDelivery(deliveryType)) {
    const answer = await deliveryService.getDeliveryStoreByLocation(address);
    return mapData(answer, store => normalizeStore(store, deliveryType));
  }
  const answer = await deliveryService.getPointDeliveryTypeByLocation(address);
  return mapData(answer, places => {
    const settled = settledChoice(delivery);
    const choice = pickUpChoices(normalizeHotspot(places)).find(item => isSameChoice(settled, item));
    return choice && servingStore(choice);
  });
};

/**
 * Checks whether the choice still serves its address, after the start and after a long absence. It is only dropped if
 * the backend says so, and if the customer hasn't changed it or begun to order meanwhile.
 */
export const validateStoredAddress = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const { auth, delivery } = getState();
  const { selectedStore, deliveryType } = delivery;
  const serving = servingOf(getState());
  const address = auth.activeAddress as Address;
  // At a linked store the address is the store's own, so there is nothing to check.
  if (!selectedStore || !address.textAddress || isSameAddress(address, placeOf(selectedStore))) return;
  const answer = await findStore(address, delivery);
  const isSameNow =
    isSameServing(servingOf(getState()), serving) && isSameAddress(getState().auth.activeAddress, address);
  if (!isSameNow || isPayingSelector(getState())) return;
  if (!answer.ok) {
    const reason = isDelivery(deliveryType) ? 'noDeliveryStore' : 'noStore';
    if (isRefusal(answer.problem)) await dispatch(dropChoice(REASON_CHANGE_STORE[reason]));
    return;
  }
  if (!answer.data) return dispatch(dropChoice(REASON_CHANGE_STORE.noPickupStore));
  if (answer.data.id === selectedStore.id) return;
  dispatch(logEvent(EVENTS.VALIDATE_STORED_ADDRESS(REASON_CHANGE_STORE.setDeliveryStore)));
  dispatch(deliverySlice.actions.SET_STORE(answer.data));
  dispatch(keepChoice());
};

/** Reloads an old menu, and checks whether its store still serves the customer's address. */
export const renewAfterAbsence = (): Thunk<Promise<void>> => async dispatch => {
  if (await dispatch(renewMenu())) await dispatch(validateStoredAddress());
};
