import { DELIVERY_TYPES, type DeliveryType } from '@constants/delivery';
import { build } from '@platform/build';
import { deliveryService } from '@services/delivery';
import { normalizeStore } from '@services/delivery/normalizeStore';
import type { Address } from '@services/models/address';
import type { Store } from '@services/models/store';
import type { User } from '@services/models/user';
import { strings } from '@translations/home';
import { getActiveAddress, setActiveAddress } from '../auth/activeAddress';
import { plain } from '../auth/plain';
import type { Thunk } from '../core/actions';
import { lateThunk } from '../core/lateThunk';
import { sliceActions } from '../core/sliceActions';
import { showFailure } from '../dialog/failures';
import type { DeliveryState } from './reducer';
import { deliveryTypes as types } from './types';

const { KZ_DELIVERY, IN_STORE } = DELIVERY_TYPES;

const { set } = sliceActions<DeliveryState>();

const selectStore = (store: Store) => set(types.SET_STORE, 'selectedStore', store);
const selectType = (type: DeliveryType) => set(types.SET_DELIVERY_TYPE, 'deliveryType', type);

/** Each choice of a store counts, so that an answer to an earlier one can't undo it. */
let choices = 0;

/** Selects a store, unless it can't be had or another one has been chosen meanwhile. */
const loadStore =
  (id: number | string, type?: DeliveryType): Thunk<Promise<Store | null>> =>
  async dispatch => {
    choices += 1;
    const choice = choices;
    const { ok, data } = await deliveryService.getStoreById(id, type);
    if (!ok || !data || choice !== choices) return null;
    const store = normalizeStore(data, type);
    dispatch(selectStore(store));
    return store;
  };

const placeOf = ({ id, textAddress, coordinate }: Store): Address => ({ id, textAddress, ...coordinate });

/** Until the customer says where orders go, the menu is that of the country's first store. */
const setGhostStore = (): Thunk<Promise<void>> => async dispatch => {
  deliveryService.setDeliveryType(KZ_DELIVERY);
  dispatch(selectType(KZ_DELIVERY));
  const store = await dispatch(loadStore(build.STORE_ID, KZ_DELIVERY));
  if (store) dispatch(setActiveAddress({ ...placeOf(store), textAddress: '' }));
};

const isComplete = ({ textAddress, latitude, longitude }: Partial<Address>) =>
  Boolean(textAddress && latitude && longitude);

type CustomersAddress = NonNullable<User['address']>;

const wholeTextOf = (address: CustomersAddress) => {
  if ('fullAddress' in address) return address.fullAddress;
  return 'formattedAddress' in address ? address.formattedAddress : undefined;
};

export const deliveryActions = {
  /** Takes up the device's last choice. */
  setUp: (): Thunk<Promise<void>> => async (dispatch, getState) => {
    const [type, storeId] = await Promise.all([
      deliveryService.getDeliveryType(),
      deliveryService.getStore(),
    ]);
    await dispatch(getActiveAddress());
    if (type) dispatch(selectType(type));
    if (storeId !== null && isComplete(getState().auth.activeAddress)) {
      await dispatch(loadStore(storeId, type ?? undefined));
    } else {
      await dispatch(setGhostStore());
    }
  },

  setStore:
    (store: Store): Thunk =>
    (dispatch, getState) => {
      choices += 1;
      if (getState().auth.currentUser) deliveryService.setStore(store);
      dispatch(selectStore(store));
    },

  setDeliveryType:
    (type: DeliveryType): Thunk =>
    (dispatch, getState) => {
      if (getState().auth.currentUser) deliveryService.setDeliveryType(type);
      dispatch(selectType(type));
    },

  /** Chooses the store that a link names, for picking up there. */
  setStoreFromLinkParams:
    (storeId: string): Thunk<Promise<void>> =>
    async dispatch => {
      const { ok, data } = await deliveryService.getStoreById(storeId);
      if (!ok || !data) {
        dispatch(showFailure(strings.STORE_DOES_NOT_EXIST()));
        return;
      }
      const store = normalizeStore(data, IN_STORE);
      dispatch(deliveryActions.setStore(store));
      dispatch(deliveryActions.setDeliveryType(IN_STORE));
      dispatch(setActiveAddress(placeOf(store)));
    },

  /** Prepares a customer's own address for being confirmed. */
  getLoginAddress:
    (address: CustomersAddress): Thunk<Promise<void>> =>
    async dispatch => {
      const { textAddress, apartmentDetails, dispatchNote } = address;
      const position = { latitude: Number(address.latitude), longitude: Number(address.longitude) };
      const formattedAddress =
        wholeTextOf(address) ||
        (await deliveryService.getAddressByLocation(position)).data?.results?.[0]?.formatted_address;
      if (!formattedAddress) return;
      dispatch(
        plain.setLoginAddress({ textAddress, formattedAddress, ...position, apartmentDetails, dispatchNote }),
      );
    },

  /** Checks after the start whether the stored choice still serves the address. */
  validateStoredAddress: lateThunk<[address: Address, user: User]>(),
};
