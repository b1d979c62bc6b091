import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Prices } from '@services/models/cart';
import type { PageSource } from '@services/payments/steps';
import { type Assignable, putting } from '../core/reducers';

/** The payment of an order that is paid online. */
export interface OrderPayment {
  orderId: number;
  /** The payment method's key, without the id of a saved card. */
  method: string;
  /** The payment method's name as the customer reads it. */
  name: string;
}

/** A payment that continues on a gateway's page. */
export interface OnlinePayment extends OrderPayment {
  source: PageSource;
}

interface PaymentState {
  /** The selected method's key. For a saved card it consists of the gateway's name and the card's id. */
  readonly paymentMethod: string | null;
  /** Whether the card is saved with the next payment. */
  readonly tokenizeCard: boolean;
  readonly onlinePayment: OnlinePayment | null;
  /** The ids of orders whose payment is being processed. */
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
    /** Changes nothing in the store: only analytics reads this action. */
    LOG_SUCCESSFUL_PAYMENT: (_state, _action: PayloadAction<Prices>) => undefined,
  },
});
