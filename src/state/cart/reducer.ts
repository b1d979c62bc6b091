import type { CartLine, Prices } from '@services/models/cart';
import { completeState } from '../core/completeState';
import { onReadValue } from '../core/handlers';
import { sliceReducer } from '../core/reducer';
import { cartTypes } from './types';

interface CartValues {
  prices: Prices;
  promotedProducts: CartLine[];
  suggestions: CartLine[];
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

export const cartReducer = sliceReducer({
  initialState,
  fetches: [cartTypes.UPDATE_CART_PRICES],
  handlers: {
    [cartTypes.CLEAR_VALUE]: () => initialState,
    [cartTypes.SET_LOADING_ORDER]: onReadValue,
  },
});
