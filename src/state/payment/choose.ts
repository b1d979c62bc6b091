import { paymentService } from '@services/payment';
import type { Thunk } from '../core/actions';
import { paymentActions } from './actions';
import { couponMethodSelector, paymentMethodSelector } from './selectors';
import { paymentSlice } from './slice';

/** At the start: the method that was chosen last. */
export const restorePaymentMethod = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const stored = await paymentService.getPaymentMethod();
  if (!getState().payment.paymentMethod) dispatch(paymentSlice.actions.SET_PAYMENT_METHOD(stored));
};

/** A coupon may ask to be paid for in a certain way, which is chosen in place of one that doesn't fit. */
export const choosePaymentMethodOfCoupon = (): Thunk => (dispatch, getState) => {
  const wanted = couponMethodSelector(getState());
  if (wanted && !paymentMethodSelector(getState())) dispatch(paymentActions.updatePaymentMethod(wanted));
};
