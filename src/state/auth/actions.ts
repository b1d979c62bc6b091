import type { Thunk } from '../core/actions';
import { authTypes } from './types';

export const setAppReady = (): Thunk => dispatch => {
  dispatch({ type: authTypes.FINISH_INITIAL_LOADING, target: 'initial' });
};
