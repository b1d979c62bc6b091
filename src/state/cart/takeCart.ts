import { waits } from '@constants/orders';
import { confirming } from '@services/orders/confirming';
import type { Thunk } from '../core/actions';
import { cartSlice } from './slice';

/**
 * The part of an order that continues after its check. It is late if the phone has slept since "Confirmar", so that the
 * customer no longer expects the order.
 */
export type OrderRun = (isLate: boolean) => Thunk<Promise<unknown>>;

interface Options {
  /** False for a check that only keeps orders away meanwhile. */
  isOrder?: boolean;
  /** When the customer confirmed the order, in milliseconds, if something else had to be done before the check. */
  confirmedAt?: number;
}

/**
 * Reserves the cart for one order: until that has been checked, sent and paid, no other can start. The promise resolves
 * after the check. If the check returns a further task, the cart is released when that has ended.
 */
export const takeCart =
  (
    check: Thunk<Promise<OrderRun | null>>,
    { isOrder = true, confirmedAt = Date.now() }: Options = {},
  ): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const setTaken = (isTaken: boolean) => {
      dispatch(cartSlice.actions.SET_LOADING_ORDER(isTaken));
      if (!isOrder) return;
      if (isTaken) confirming.begin();
      else confirming.end();
    };
    if (getState().cart.loadingOrder) return;
    setTaken(true);
    let run: OrderRun | null = null;
    try {
      run = await dispatch(check);
    } finally {
      if (!run) setTaken(false);
    }
    if (run) dispatch(run(Date.now() >= confirmedAt + waits.checking)).finally(() => setTaken(false));
  };
