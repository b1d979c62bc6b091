import type { Thunk } from '../core/actions';
import { cartSlice } from './slice';

/** What goes on with an order once its customer needs no longer wait at the checkout. */
export type OrderRun = Thunk<Promise<unknown>>;

/**
 * Takes the cart for an order: as long as one is checked, sent or paid, a second one has to wait. The promise ends with
 * the check; the cart is free again once the run that the check has given, if it has given any, has ended, too.
 */
export const takeCart =
  (check: Thunk<Promise<OrderRun | null>>): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const setTaken = (isTaken: boolean) => dispatch(cartSlice.actions.SET_LOADING_ORDER(isTaken));
    if (getState().cart.loadingOrder) return;
    setTaken(true);
    let run: OrderRun | null = null;
    try {
      run = await dispatch(check);
    } finally {
      if (!run) setTaken(false);
    }
    if (run) dispatch(run).finally(() => setTaken(false));
  };
