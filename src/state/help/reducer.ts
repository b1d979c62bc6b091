import { completeState } from '../core/completeState';
import { sliceReducer } from '../core/reducer';

const initialState = completeState({});

export type HelpState = typeof initialState;

export const helpReducer = sliceReducer({ initialState });
