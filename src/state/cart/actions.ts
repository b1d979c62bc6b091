import { cartService } from '@services/cart';
import type { Thunk } from '../core/actions';
import { settingsActions } from '../settings/actions';
import { cartSlice } from './slice';

const { CLEAR_VALUE, SET_LOADING_ORDER } = cartSlice.actions;

export const cartActions = {
  orderLoading: () => SET_LOADING_ORDER(true),
  orderLoaded: () => SET_LOADING_ORDER(false),

  /** Empties the cart, here and on the device; the next one gets its suggestions anew. */
  clearCart: (): Thunk => dispatch => {
    dispatch(CLEAR_VALUE());
    cartService.removeCart();
    dispatch(settingsActions.showUpsellingModal());
    dispatch(settingsActions.showCrossSelling());
  },
};
