import { completeState } from '../core/completeState';
import { sliceReducer } from '../core/reducer';

const initialState = completeState({});

export type LoyaltiesState = typeof initialState;

export const loyaltiesReducer = sliceReducer({ initialState });
