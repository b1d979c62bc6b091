import type { DeliveryType } from '@constants/delivery';
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Address, ScheduledTime } from '@services/models/address';
import type { PickupPlaces, PointChoice } from '@services/models/delivery';
import type { Store } from '@services/models/store';
import { completeState } from '../core/completeState';
import { fetchesOf, onFetchStep } from '../core/fetches';
import { type Assignable, putting } from '../core/reducers';

/** What a customer has settled about the way of the next order. */
export interface ConfirmedChoice {
  /** The store that prepares the order. */
  selectedStore: Store | null;
  /** Empty until one is chosen. */
  deliveryType: DeliveryType | '';
  /** The public place that was chosen last. */
  selectedPointDelivery: PointChoice | null;
  /** When an order for later is wanted, as the backend wants it told. */
  requestedTime: string | null;
  /** The same for the customer; empty for as soon as possible. */
  deliveryTime: ScheduledTime;
}

interface SearchValues {
  /** Where orders can be fetched near the address that is being chosen. */
  pointDeliveryStores: PickupPlaces;
  /** The store that delivers to that address. */
  deliveryStore: Store | null;
  /** The address at a position. */
  address: Address | null;
  stores: readonly Store[];
}

const plainValues = {
  selectedStore: null,
  deliveryType: '',
  selectedPointDelivery: null,
  requestedTime: null,
  deliveryTime: {},
  /** While the catalogue of another store is on its way. */
  changeStoreLoading: false,
  /** The time last picked for a closed store. */
  scheduledDelivery: {},
} satisfies ConfirmedChoice & Record<string, unknown>;

interface PlainValues extends ConfirmedChoice {
  changeStoreLoading: boolean;
  scheduledDelivery: ScheduledTime;
}

const initialState = {
  ...completeState<SearchValues>({
    pointDeliveryStores: { pickupStores: [], publicSpaces: [] },
    deliveryStore: null,
    address: null,
    stores: [],
  }),
  ...(plainValues as Readonly<PlainValues>),
};

export type DeliveryState = typeof initialState;

type State = Assignable<DeliveryState>;

const put = putting<DeliveryState>();

export const deliverySlice = createSlice({
  name: '@@DELIVERY',
  initialState,
  reducers: {
    SET_STORE: put('selectedStore'),
    SET_DELIVERY_TYPE: put('deliveryType'),
    SET_POINT_DELIVERY_STORES: put('selectedPointDelivery'),
    SET_SCHEDULED_DELIVERY: put('scheduledDelivery'),
    SET_CHANGE_STORE: put('changeStoreLoading'),
    /** All of a choice at once. */
    CONFIRM_CHOICE: (state: State, { payload }: PayloadAction<Partial<ConfirmedChoice>>) => {
      Object.assign(state, payload, { scheduledDelivery: {} });
    },
    CLEAR_VALUE: (state: State, { payload: key }: PayloadAction<keyof SearchValues>) => {
      Object.assign(state, { [key]: initialState[key] });
    },
  },
  extraReducers: builder => builder.addDefaultCase(onFetchStep('@@DELIVERY')),
});

export const deliveryFetches = fetchesOf<DeliveryState>()('@@DELIVERY', {
  GET_DELIVERY_STORES: 'deliveryStore',
  GET_ADDRESS_BY_LOCATION: 'address',
  GET_LIST_STORES: 'stores',
  GET_POINT_DELIVERY_STORES: 'pointDeliveryStores',
});
