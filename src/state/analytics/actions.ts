import type { Thunk } from '../core/actions';
import { analyticsSlice } from './slice';

const { LOG_EVENT, BEGIN_CHECKOUT } = analyticsSlice.actions;

export const logEvent = LOG_EVENT;

/** Reports the cart with its current prices when the checkout begins. */
export const beginCheckoutEvent = (): Thunk => (dispatch, getState) => {
  dispatch(BEGIN_CHECKOUT(getState().cart.prices));
};
