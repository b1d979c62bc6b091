import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Prices } from '@services/models/cart';
import type { PageSource } from '@services/payments/steps';
import { type Assignable, putting } from '../core/reducers';

/** An order that is paid online. */
export interface OrderPayment {
  orderId: number;
  /** The method's key without a card's id. */
  method: string;
  /** As the customer knows the method. */
  name: string;
}

/** One that goes on at a gateway's page. */
export interface OnlinePayment extends OrderPayment {
  source: PageSource;
}

interface PaymentState {
  /** The chosen method, or the keeper of saved cards and the card's id. */
  readonly paymentMethod: string | null;
  /** Whether the next payment saves its card. */
  readonly tokenizeCard: boolean;
  readonly onlinePayment: OnlinePayment | null;
  /** The orders whose payment is under way. */
  readonly paymentProcessingIds: readonly number[];
}

const initialState: PaymentState = {
  paymentMethod: null,
  tokenizeCard: false,
  onlinePayment: null,
  paymentProcessingIds: [],
};

const put = putting<PaymentState>();

export const paymentSlice = createSlice({
  name: '@@PAYMENT',
  initialState,
  reducers: {
    SET_PAYMENT_METHOD: put('paymentMethod'),
    SET_TOKENIZE_CARD: put('tokenizeCard'),
    SET_ONLINE_PAYMENT: put('onlinePayment'),
    ADD_PROCESSING_ID: (state: Assignable<PaymentState>, { payload }: PayloadAction<number>) => {
      state.paymentProcessingIds = [payload, ...state.paymentProcessingIds];
    },
    REMOVE_PROCESSING_ID: (state: Assignable<PaymentState>, { payload }: PayloadAction<number>) => {
      state.paymentProcessingIds = state.paymentProcessingIds.filter(id => id !== payload);
    },
    /** Only reported: nothing of it is kept. */
    LOG_SUCCESSFUL_PAYMENT: (_state, _action: PayloadAction<Prices>) => undefined,
  },
});
