import { createSlice } from '@reduxjs/toolkit';
import type { CartLine, Prices } from '@services/models/cart';
import { completeState } from '../core/completeState';
import { fetchesOf, onFetchStep } from '../core/fetches';
import { putting } from '../core/reducers';

interface CartValues {
  prices: Prices;
  promotedProducts: readonly CartLine[];
  suggestions: readonly CartLine[];
  /** From the check of an order until the order flow has ended. */
  loadingOrder: boolean;
}

const initialState = completeState<CartValues>({
  prices: { items: [], total: 0 },
  promotedProducts: [],
  suggestions: [],
  loadingOrder: false,
});

export type CartState = typeof initialState;

const put = putting<CartState>();

export const cartSlice = createSlice({
  name: '@@CART',
  initialState,
  reducers: {
    CLEAR_VALUE: () => initialState,
    SET_LOADING_ORDER: put('loadingOrder'),
  },
  extraReducers: builder => builder.addDefaultCase(onFetchStep('@@CART')),
});

export const cartFetches = fetchesOf<CartState>()('@@CART', { UPDATE_CART_PRICES: 'prices' });
