import { cartService } from '@services/cart';
import type { Thunk } from '../core/actions';
import { sliceActions } from '../core/sliceActions';
import { settingsActions } from '../settings/actions';
import type { CartState } from './reducer';
import { cartTypes } from './types';

const { set } = sliceActions<CartState>();

export const cartActions = {
  orderLoading: () => set(cartTypes.SET_LOADING_ORDER, 'loadingOrder', true),
  orderLoaded: () => set(cartTypes.SET_LOADING_ORDER, 'loadingOrder', false),

  /** Empties the cart, here and on the device; the next one gets its suggestions anew. */
  clearCart: (): Thunk => dispatch => {
    dispatch({ type: cartTypes.CLEAR_VALUE });
    cartService.removeCart();
    dispatch(settingsActions.showUpsellingModal());
    dispatch(settingsActions.showCrossSelling());
  },
};
