import { completeState } from '../core/completeState';
import { sliceReducer } from '../core/reducer';

const initialState = completeState({});

export type PizzaState = typeof initialState;

export const pizzaReducer = sliceReducer({ initialState });
