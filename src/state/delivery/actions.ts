import { DELIVERY_TYPES, type DeliveryType } from '@constants/delivery';
import { build } from '@platform/build';
import { deliveryService } from '@services/delivery';
import { normalizeStore } from '@services/delivery/normalizeStore';
import type { Address } from '@services/models/address';
import type { Store } from '@services/models/store';
import type { User } from '@services/models/user';
import { strings } from '@translations/home';
import { noLaterThan } from '@utils/noLaterThan';
import { getActiveAddress, setActiveAddress } from '../auth/account/activeAddress';
import { authSlice } from '../auth/slice';
import type { Thunk } from '../core/actions';
import { showFailure } from '../dialog/failures';
import { deliverySlice } from './slice';

const { KZ_DELIVERY, IN_STORE } = DELIVERY_TYPES;
const { SET_STORE, SET_DELIVERY_TYPE } = deliverySlice.actions;

/** How long the first screen waits for the store, in milliseconds; one that comes later still counts. */
const PATIENCE = 8000;

/** Each choice of a store counts, so that an answer to an earlier one can't undo it. */
let choices = 0;

type Choice = { store: Store } | 'unavailable' | 'overtaken';

/** A store that is to be chosen, unless another one has been chosen when its answer comes. */
const awaitStore = async (
  request: ReturnType<typeof deliveryService.getStoreById>,
  type?: DeliveryType,
): Promise<Choice> => {
  choices += 1;
  const choice = choices;
  const answer = await request;
  if (choice !== choices) return 'overtaken';
  return answer.ok ? { store: normalizeStore(answer.data, type) } : 'unavailable';
};

const loadStore = (id: number | string, type?: DeliveryType) =>
  awaitStore(deliveryService.getStoreById(id, type), type);

const placeOf = ({ id, textAddress, coordinate }: Store): Address => ({ id, textAddress, ...coordinate });

/** Until the customer says where orders go, the menu is that of the country's first store. */
const setGhostStore = (): Thunk<Promise<void>> => async dispatch => {
  deliveryService.setDeliveryType(KZ_DELIVERY);
  dispatch(SET_DELIVERY_TYPE(KZ_DELIVERY));
  const choice = await loadStore(build.STORE_ID, KZ_DELIVERY);
  if (typeof choice === 'string') return;
  dispatch(SET_STORE(choice.store));
  dispatch(setActiveAddress({ ...placeOf(choice.store), textAddress: '' }));
};

const isComplete = ({ textAddress, latitude, longitude }: Partial<Address>) =>
  Boolean(textAddress && latitude && longitude);

/** Takes up the device's last choice. */
const restore = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const [type, storeId] = await Promise.all([deliveryService.getDeliveryType(), deliveryService.getStore()]);
  await dispatch(getActiveAddress());
  if (type) dispatch(SET_DELIVERY_TYPE(type));
  if (storeId === null || !isComplete(getState().auth.activeAddress)) {
    await dispatch(setGhostStore());
    return;
  }
  const choice = await loadStore(storeId, type ?? undefined);
  if (typeof choice !== 'string') dispatch(SET_STORE(choice.store));
};

type CustomersAddress = NonNullable<User['address']>;

const wholeTextOf = (address: CustomersAddress) => {
  if ('fullAddress' in address) return address.fullAddress;
  return 'formattedAddress' in address ? address.formattedAddress : undefined;
};

export const deliveryActions = {
  setUp: (): Thunk<Promise<void>> => dispatch => noLaterThan(PATIENCE, dispatch(restore()), undefined),

  /** Whoever has chosen where the order goes, and signs in then, keeps the choice; else the device's last one counts. */
  setUpForCustomer: (): Thunk<Promise<void>> => async (dispatch, getState) => {
    const { delivery, auth } = getState();
    const { selectedStore, deliveryType } = delivery;
    if (!selectedStore || !deliveryType || !isComplete(auth.activeAddress)) {
      await dispatch(deliveryActions.setUp());
      return;
    }
    deliveryService.setStore(selectedStore);
    deliveryService.setDeliveryType(deliveryType);
  },

  setStore:
    (store: Store): Thunk =>
    (dispatch, getState) => {
      choices += 1;
      if (getState().auth.currentUser) deliveryService.setStore(store);
      dispatch(SET_STORE(store));
    },

  setDeliveryType:
    (type: DeliveryType): Thunk =>
    (dispatch, getState) => {
      if (getState().auth.currentUser) deliveryService.setDeliveryType(type);
      dispatch(SET_DELIVERY_TYPE(type));
    },

  /** Chooses the store that a link names, for picking up there. */
  setStoreFromLinkParams:
    (storeId: string): Thunk<Promise<void>> =>
    async dispatch => {
      const choice = await awaitStore(deliveryService.getStoreById(storeId), IN_STORE);
      if (choice === 'unavailable') dispatch(showFailure(strings.STORE_DOES_NOT_EXIST()));
      if (typeof choice === 'string') return;
      dispatch(deliveryActions.setStore(choice.store));
      dispatch(deliveryActions.setDeliveryType(IN_STORE));
      dispatch(setActiveAddress(placeOf(choice.store)));
    },

  /** Prepares a customer's own address for being confirmed. */
  getLoginAddress:
    (address: CustomersAddress): Thunk<Promise<void>> =>
    async dispatch => {
      const { textAddress, apartmentDetails, dispatchNote } = address;
      const position = { latitude: Number(address.latitude), longitude: Number(address.longitude) };
      const lookUp = async () => {
        const answer = await deliveryService.getAddressByLocation(position);
        return answer.ok ? answer.data.results?.[0]?.formatted_address : undefined;
      };
      const formattedAddress = wholeTextOf(address) || (await lookUp());
      if (!formattedAddress) return;
      dispatch(
        authSlice.actions.SET_LOGIN_ADDRESS({
          textAddress,
          formattedAddress,
          ...position,
          apartmentDetails,
          dispatchNote,
        }),
      );
    },
};
