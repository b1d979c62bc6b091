import type { CardDetails } from '@services/models/account';
import { paymentService } from '@services/payment';
import type { Thunk } from '../core/actions';
import { sliceActions } from '../core/sliceActions';
import type { PaymentState } from './reducer';
import { paymentTypes } from './types';

const { set } = sliceActions<PaymentState>();

export const paymentActions = {
  /** Keeps a method on the device for the next start. */
  savePaymentMethod:
    (method: string | null): Thunk =>
    () => {
      paymentService.setPaymentMethod(method);
    },

  /** Chooses a method, or none. */
  updatePaymentMethod:
    (method: string | null = null): Thunk =>
    dispatch => {
      paymentService.setPaymentMethod(method);
      dispatch(set(paymentTypes.SET_PAYMENT_METHOD, 'paymentMethod', method));
    },

  guestCardDetails: (details: CardDetails) =>
    set(paymentTypes.SET_GUEST_CARD_DETAILS, 'guestCardDetails', details),
  tokenizeCard: (save: boolean) => set(paymentTypes.SET_TOKENIZE_CARD, 'tokenizeCard', save),
};
