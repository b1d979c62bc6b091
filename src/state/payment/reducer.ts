import { completeState } from '../core/completeState';
import { sliceReducer } from '../core/reducer';

const initialState = completeState({});

export type PaymentState = typeof initialState;

export const paymentReducer = sliceReducer({ initialState });
