import type { CardDetails } from '@services/models/account';
import { sliceActions } from '../core/sliceActions';
import type { PaymentState } from './reducer';
import { paymentTypes } from './types';

const { set } = sliceActions<PaymentState>();

export const paymentActions = {
  guestCardDetails: (details: CardDetails) =>
    set(paymentTypes.SET_GUEST_CARD_DETAILS, 'guestCardDetails', details),
  tokenizeCard: (save: boolean) => set(paymentTypes.SET_TOKENIZE_CARD, 'tokenizeCard', save),
};
