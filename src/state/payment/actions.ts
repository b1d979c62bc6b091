import { paymentService } from '@services/payment';
import type { Thunk } from '../core/actions';
import { paymentSlice } from './slice';

const { SET_PAYMENT_METHOD, SET_TOKENIZE_CARD } = paymentSlice.actions;

export const paymentActions = {
  /** Stores a method on the device for the app's next start. */
  savePaymentMethod:
    (method: string | null): Thunk =>
    () => {
      paymentService.setPaymentMethod(method);
    },

  /** Selects a payment method; null selects none. */
  updatePaymentMethod:
    (method: string | null = null): Thunk =>
    dispatch => {
      paymentService.setPaymentMethod(method);
      dispatch(SET_PAYMENT_METHOD(method));
    },

  tokenizeCard: SET_TOKENIZE_CARD,
};
