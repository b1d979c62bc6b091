import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { CardDetails } from '@services/models/account';
import type { Prices } from '@services/models/cart';
import { completeState } from '../core/completeState';
import { putting } from '../core/reducers';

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

const put = putting<typeof initialState>();

export const paymentSlice = createSlice({
  name: '@@PAYMENT',
  initialState,
  reducers: {
    SET_PAYMENT_METHOD: put('paymentMethod'),
    SET_GUEST_CARD_DETAILS: put('guestCardDetails'),
    SET_TOKENIZE_CARD: put('tokenizeCard'),
    /** Only reported: nothing of it is kept. */
    LOG_SUCCESSFUL_PAYMENT: (_state, _action: PayloadAction<Prices>) => undefined,
  },
});
