import type { Thunk } from '../core/actions';
import type { AnalyticsEvent } from './reducer';
import { analyticsTypes } from './types';

export const logEvent =
  (event: AnalyticsEvent): Thunk =>
  dispatch => {
    dispatch({ type: analyticsTypes.LOG_EVENT, target: 'event', payload: event });
  };

/** Reports the cart as it is priced at this moment. */
export const beginCheckoutEvent = (): Thunk => (dispatch, getState) => {
  dispatch({ type: analyticsTypes.BEGIN_CHECKOUT, payload: getState().cart.prices });
};
