/*
 * Keeps the customer's unconfirmed points, which start at 0. UPDATE_UNCONFIRMED_POINTS brings the
 * finished number, so nothing is calculated here.
 */
import { completeState } from '../core/completeState';
import { onReadValue } from '../core/handlers';
import { sliceReducer } from '../core/reducer';
import { loyaltiesTypes } from './types';

interface LoyaltiesValues {
  /** The customer's points without those that the cart spends. */
  unconfirmedPoints: number;
}

const initialState = completeState<LoyaltiesValues, 'unconfirmedPoints'>({ unconfirmedPoints: 0 }, [
  'unconfirmedPoints',
]);

export type LoyaltiesState = typeof initialState;

export const loyaltiesReducer = sliceReducer({
  initialState,
  handlers: { [loyaltiesTypes.UPDATE_UNCONFIRMED_POINTS]: onReadValue },
});
