import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Order, PastOrders } from '@services/models/order';
import type { Store } from '@services/models/store';
import { completeState } from '../core/completeState';
import { fetchesOf, onFetchStep } from '../core/fetches';
import { type Assignable, putting } from '../core/reducers';

interface OrderValues {
  activeOrders: readonly Order[];
  /** The completed orders, newest first. */
  pastOrders: PastOrders;
  /** The order that the customer can repeat with a single press. */
  quickOrder: Order | null;
}

interface PlainValues {
  /** The order that was just placed. */
  newOrder: Order | null;
  /** The stores of the active orders. */
  stores: readonly Store[];
  /** An active order that the store has cancelled, until the customer has been told. */
  canceledOrder: Order | null;
  /** The id of the past order that is being made the quick order. */
  quickOrderLoadingId: number | null;
  /** The ids of orders whose success the customer has been told. */
  toldIds: readonly number[];
}

const plainValues: Readonly<PlainValues> = {
  newOrder: null,
  stores: [],
  canceledOrder: null,
  quickOrderLoadingId: null,
  toldIds: [],
};

const initialState = {
  ...completeState<OrderValues>({
    activeOrders: [],
    pastOrders: { orders: [], nextPage: null },
    quickOrder: null,
  }),
  ...plainValues,
};

export type OrderState = typeof initialState;

const put = putting<OrderState>();

export const orderSlice = createSlice({
  name: '@@ORDER',
  initialState,
  reducers: {
    SET_NEW_ORDER: put('newOrder'),
    SET_QUICK_ORDER: put('quickOrder'),
    SET_QUICK_ORDER_LOADING_ID: put('quickOrderLoadingId'),
    SET_CANCELED_ORDER: put('canceledOrder'),
    ADD_TOLD_ID: (state: Assignable<OrderState>, { payload }: PayloadAction<number>) => {
      state.toldIds = [...state.toldIds, payload];
    },
    ADD_ACTIVE_ORDER: (state: Assignable<OrderState>, { payload }: PayloadAction<Order>) => {
      state.activeOrders = [payload, ...state.activeOrders.filter(({ id }) => id !== payload.id)];
    },
    UPDATE_ORDER_STORES: (state: Assignable<OrderState>, { payload }: PayloadAction<Store>) => {
      state.stores = [...state.stores.filter(({ id }) => id !== payload.id), payload];
    },
  },
  extraReducers: builder => builder.addDefaultCase(onFetchStep('@@ORDER')),
});

export const orderFetches = fetchesOf<OrderState>()('@@ORDER', {
  GET_ACTIVE_ORDERS: 'activeOrders',
  GET_PAST_ORDERS: 'pastOrders',
  GET_ORDER: 'quickOrder',
});
