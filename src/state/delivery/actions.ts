import { DELIVERY_TYPES, type DeliveryType, GHOST_STORE } from '@constants/delivery';
import { authService } from '@services/auth';
import { deliveryService } from '@services/delivery';
import { detailsOf } from '@services/delivery/addresses';
import { formatLocation, normalizeAddress } from '@services/delivery/geocoding';
import { normalizeStore } from '@services/delivery/normalizeStore';
import { START_PATIENCE } from '@services/http/inTime';
import { type ApiResponse, isRefusal, mapData } from '@services/http/response';
import type { Address } from '@services/models/address';
import type { Schedule } from '@services/models/delivery';
import type { Store } from '@services/models/store';
import type { User } from '@services/models/user';
import { strings } from '@translations/home';
import { noLaterThan } from '@utils/noLaterThan';
import { getActiveAddress } from '../auth/account/activeAddress';
import { authSlice } from '../auth/slice';
import type { Thunk } from '../core/actions';
import { showFailure, tellFailure } from '../dialog/failures';
import { isSameServing, servingOf } from '../menu/catalogue';
import { keepChoice } from './commit';
import { getKeptTime } from './schedule';
import { searches } from './searches';
import { deliverySlice } from './slice';

const { KZ_DELIVERY } = DELIVERY_TYPES;
const { CONFIRM_CHOICE, SET_STORE, SET_STORE_LOADING, SET_SCHEDULED_DELIVERY } = deliverySlice.actions;
const { SET_ACTIVE_ADDRESS } = authSlice.actions;

/** Loads a store. The result is ignored if the customer has chosen another one meanwhile. */
const loadStore =
  (id: number | string, type: DeliveryType): Thunk<Promise<ApiResponse<Store>>> =>
  async (dispatch, getState) => {
    const before = servingOf(getState());
    dispatch(SET_STORE_LOADING(true));
    const answer = await deliveryService.getStoreById(id, type);
    dispatch(SET_STORE_LOADING(false));
    if (!isSameServing(servingOf(getState()), before)) return { ok: false, problem: 'CANCEL_ERROR' };
    return mapData(answer, store => normalizeStore(store, type));
  };

/** The address of a store where orders are collected. */
export const placeOf = ({ id, textAddress, coordinate }: Store): Address => ({
  id,
  textAddress,
  ...coordinate,
  isPickUpPlace: true,
});

const setGhostStore = (): Thunk<Promise<void>> => async dispatch => {
  const { STORE_ID, DELIVERY_TYPE } = GHOST_STORE;
  authService.removeActiveAddress();
  dispatch(SET_ACTIVE_ADDRESS({}));
  dispatch(
    CONFIRM_CHOICE({
      selectedStore: null,
      deliveryType: DELIVERY_TYPE,
      deliveryTime: null,
      isForNow: false,
    }),
  );
  const answer = await dispatch(loadStore(STORE_ID, DELIVERY_TYPE));
  if (!answer.ok) return;
  dispatch(SET_STORE(answer.data));
  dispatch(SET_ACTIVE_ADDRESS({ ...placeOf(answer.data), textAddress: '' }));
};

const isComplete = ({ textAddress, latitude, longitude }: Partial<Address>) =>
  Boolean(textAddress && latitude && longitude);

/**
 * Restores the device's last choice. If the store no longer exists, the default one is used and the customer is told.
 */
const restore = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const [type, point, storeId, deliveryTime] = await Promise.all([
    deliveryService.getDeliveryType(),
    deliveryService.getPointDeliveryType(),
    deliveryService.getStore(),
    getKeptTime(),
  ]);
  await dispatch(getActiveAddress());
  if (storeId === null || !isComplete(getState().auth.activeAddress)) {
    if (!getState().delivery.selectedStore) await dispatch(setGhostStore());
    return;
  }
  dispatch(
    CONFIRM_CHOICE({
      selectedStore: null,
      deliveryType: type ?? KZ_DELIVERY,
      selectedPointDelivery: point,
      deliveryTime,
    }),
  );
  const answer = await dispatch(loadStore(storeId, type ?? KZ_DELIVERY));
  if (answer.ok) dispatch(SET_STORE(answer.data));
  else if (isRefusal(answer.problem)) {
    await dispatch(setGhostStore());
    dispatch(showFailure(strings.STORE_DOES_NOT_EXIST()));
  }
};

type CustomersAddress = NonNullable<User['address']>;

const wholeTextOf = (address: CustomersAddress) => {
  if ('fullAddress' in address) return address.fullAddress;
  return 'formattedAddress' in address ? address.formattedAddress : undefined;
};

export const deliveryActions = {
  ...searches,

  /** Stores the time chosen for a closed store until the choice is confirmed. */
  setScheduledDelivery: SET_SCHEDULED_DELIVERY,

  /** Sets the time of the next order; null means as soon as possible. */
  setDeliveryTime:
    (deliveryTime: Schedule | null): Thunk =>
    dispatch => {
      deliveryService.setDeliveryTime(deliveryTime);
      dispatch(CONFIRM_CHOICE({ deliveryTime }));
    },

  /** Drops the time of an order that was made in another tab of the browser, which has removed it from the device. */
  dropOrderedTime: (): Thunk<Promise<void>> => async dispatch => {
    if ((await deliveryService.getDeliveryTime()) === null) dispatch(CONFIRM_CHOICE({ deliveryTime: null }));
  },

  /** Restores the last choice. The start doesn't wait long for it, but a late answer still counts. */
  setUp: (): Thunk<Promise<void>> => dispatch => noLaterThan(START_PATIENCE, dispatch(restore()), undefined),

  /** Selects the default store's menu, as if nothing had been chosen. */
  setGhostStore,

  /** Restores a customer's last choice after signing in, unless something was already chosen before. */
  setUpForCustomer: (): Thunk<Promise<void>> => async (dispatch, getState) => {
    const { delivery, auth } = getState();
    if (!delivery.selectedStore || !delivery.deliveryType || !isComplete(auth.activeAddress)) {
      await dispatch(deliveryActions.setUp());
      return;
    }
    dispatch(keepChoice());
  },

  /** Reloads the chosen store, to see whether it is still open or when it opens. */
  refreshStore: (): Thunk<Promise<void>> => async (dispatch, getState) => {
    const { selectedStore, deliveryType } = getState().delivery;
    if (!selectedStore || !deliveryType) return;
    const answer = await dispatch(loadStore(selectedStore.id, deliveryType));
    if (answer.ok) dispatch(SET_STORE(answer.data));
  },

  /**
   * Prepares a customer's address for confirmation. If its record lacks the full text, the map provides it. Returns
   * whether there is an address that the customer still wants.
   */
  getLoginAddress:
    (address: CustomersAddress, isOutdated = () => false): Thunk<Promise<boolean>> =>
    async dispatch => {
      const position = formatLocation(address);
      let formattedAddress = wholeTextOf(address);
      if (!formattedAddress) {
        const answer = await deliveryService.getAddressByLocation(position);
        if (isOutdated()) return false;
        dispatch(tellFailure(answer));
        formattedAddress = answer.ok ? normalizeAddress(answer.data, position)?.formattedAddress : undefined;
      }
      if (!formattedAddress) return false;
      dispatch(
        authSlice.actions.SET_LOGIN_ADDRESS({
          textAddress: address.textAddress,
          formattedAddress,
          ...position,
          ...detailsOf(address),
          streetNumber: 'streetNumber' in address ? address.streetNumber : undefined,
          isPickUpPlace: 'isPickUpPlace' in address ? address.isPickUpPlace : undefined,
        }),
      );
      return true;
    },
};
