import type { DeliveryType } from '@constants/delivery';
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Address } from '@services/models/address';
import type { PickupPlaces, PointChoice, Schedule } from '@services/models/delivery';
import type { Store } from '@services/models/store';
import { completeState } from '../core/completeState';
import { fetchesOf, onFetchStep } from '../core/fetches';
import { type Assignable, putting } from '../core/reducers';

/** The customer's confirmed choice for the next order. */
export interface ConfirmedChoice {
  /** The store that prepares the order. */
  selectedStore: Store | null;
  /** The way of delivery; empty until one is chosen. */
  deliveryType: DeliveryType | '';
  /** The public place that was chosen last. */
  selectedPointDelivery: PointChoice | null;
  /** The time of a scheduled order; null for as soon as possible. */
  deliveryTime: Schedule | null;
  /** Whether the choice only lasts until the app is closed. The next start then restores the earlier one. */
  isForNow: boolean;
}

interface SearchValues {
  /** The places near the searched address where orders can be collected. */
  pointDeliveryStores: PickupPlaces;
  /** The store that delivers to the searched address. */
  deliveryStore: Store | null;
  /** The address found for a position. */
  address: Address | null;
  stores: readonly Store[];
}

const plainValues = {
  selectedStore: null,
  deliveryType: '',
  selectedPointDelivery: null,
  deliveryTime: null,
  isForNow: false,
  selectedStoreLoading: false,
  /** Whether the catalogue of another store is loading. */
  changeStoreLoading: false,
  scheduledDelivery: null,
} satisfies ConfirmedChoice & Record<string, unknown>;

interface PlainValues extends ConfirmedChoice {
  selectedStoreLoading: boolean;
  changeStoreLoading: boolean;
  /** The time picked for a closed store, until the choice is confirmed. */
  scheduledDelivery: Schedule | null;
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
    SET_STORE_LOADING: put('selectedStoreLoading'),
    SET_SCHEDULED_DELIVERY: put('scheduledDelivery'),
    SET_CHANGE_STORE: put('changeStoreLoading'),
    /** Stores all parts of a choice at once. */
    CONFIRM_CHOICE: (state: State, { payload }: PayloadAction<Partial<ConfirmedChoice>>) => {
      Object.assign(state, payload, { scheduledDelivery: null });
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
