import { paymentService } from '@services/payment';
import type { Thunk } from '../core/actions';
import { paymentActions } from './actions';
import { couponMethodSelector, paymentMethodSelector } from './selectors';
import { paymentSlice } from './slice';

/** Selects the method that was chosen last, when the app starts. */
export const restorePaymentMethod = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const stored = await paymentService.getPaymentMethod();
  if (!getState().payment.paymentMethod) dispatch(paymentSlice.actions.SET_PAYMENT_METHOD(stored));
};

/** Selects the payment method that the cart's coupon requires, if the current one doesn't fit. */
export const choosePaymentMethodOfCoupon = (): Thunk => (dispatch, getState) => {
  const wanted = couponMethodSelector(getState());
  if (wanted && !paymentMethodSelector(getState())) dispatch(paymentActions.updatePaymentMethod(wanted));
};
