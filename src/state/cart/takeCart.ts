import { waits } from '@constants/orders';
import { confirming } from '@services/orders/confirming';
import type { Thunk } from '../core/actions';
import { cartSlice } from './slice';

/**
 * The part of an order that continues after its check. It is late if the phone has slept since "Confirmar", so that the
 * customer no longer expects the order.
 */
export type OrderRun = (isLate: boolean) => Thunk<Promise<unknown>>;

/**
 * Reserves the cart for one order: until that has been checked, sent and paid, no other can start. The promise resolves
 * after the check. If the check returns a further task, the cart is released when that has ended. `isOrder` is false for a
 * check that only keeps orders away meanwhile.
 */
export const takeCart =
  (check: Thunk<Promise<OrderRun | null>>, { isOrder = true } = {}): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const setTaken = (isTaken: boolean) => {
      dispatch(cartSlice.actions.SET_LOADING_ORDER(isTaken));
      if (!isOrder) return;
      if (isTaken) confirming.begin();
      else confirming.end();
    };
    if (getState().cart.loadingOrder) return;
    setTaken(true);
    const deadline = Date.now() + waits.checking;
    let run: OrderRun | null = null;
    try {
      run = await dispatch(check);
    } finally {
      if (!run) setTaken(false);
    }
    if (run) dispatch(run(Date.now() >= deadline)).finally(() => setTaken(false));
  };
