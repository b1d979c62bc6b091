import { completeState } from '../core/completeState';
import { sliceReducer } from '../core/reducer';

interface OfferValues {
  promotions: readonly unknown[];
}

const initialState = completeState<OfferValues>({ promotions: [] });

export type OfferState = typeof initialState;

export const offerReducer = sliceReducer({ initialState });
