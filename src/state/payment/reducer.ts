import type { CardDetails } from '@services/models/account';
import { completeState } from '../core/completeState';
import { onReadValue } from '../core/handlers';
import { sliceReducer } from '../core/reducer';
import { paymentTypes } from './types';

interface PaymentValues {
  /** The chosen method, or the keeper of saved cards and the card's id. */
  paymentMethod: string | null;
  /** The card that pays a guest's next order. */
  guestCardDetails: CardDetails | null;
  /** Whether the next payment saves its card. */
  tokenizeCard: boolean;
}

const initialState = completeState<PaymentValues>({
  paymentMethod: null,
  guestCardDetails: null,
  tokenizeCard: false,
});

export type PaymentState = typeof initialState;

export const paymentReducer = sliceReducer({
  initialState,
  handlers: {
    [paymentTypes.SET_PAYMENT_METHOD]: onReadValue,
    [paymentTypes.SET_GUEST_CARD_DETAILS]: onReadValue,
    [paymentTypes.SET_TOKENIZE_CARD]: onReadValue,
  },
});
