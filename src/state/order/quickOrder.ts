import type { Thunk } from '../core/actions';
import { getQuickOrder } from './pastOrders';
import { repeatOrder } from './repeatOrder';

/** Puts the customer's quick order into the cart; then shows the menu or, without it, the cart. */
export const quickOrderToCart =
  (toMenu = false): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    await dispatch(getQuickOrder());
    const { quickOrder } = getState().order;
    if (quickOrder) await dispatch(repeatOrder(quickOrder.items, toMenu));
  };
