import type { CardDetails } from '@services/models/account';
import { completeState } from '../core/completeState';
import { onReadValue } from '../core/handlers';
import { sliceReducer } from '../core/reducer';
import { paymentTypes } from './types';

interface PaymentValues {
  /** The card that pays a guest's next order. */
  guestCardDetails: CardDetails | null;
  /** Whether the next payment saves its card. */
  tokenizeCard: boolean;
}

const initialState = completeState<PaymentValues>({ guestCardDetails: null, tokenizeCard: false });

export type PaymentState = typeof initialState;

export const paymentReducer = sliceReducer({
  initialState,
  handlers: {
    [paymentTypes.SET_GUEST_CARD_DETAILS]: onReadValue,
    [paymentTypes.SET_TOKENIZE_CARD]: onReadValue,
  },
});
