import { authService } from '@services/auth';
import type { Thunk } from '../core/actions';
import { sliceActions } from '../core/sliceActions';
import type { AuthState } from './reducer';
import { isLoggedUserSelector } from './selectors';
import { targets } from './targets';
import { authTypes as types } from './types';

const { set } = sliceActions<AuthState>();

const confirmed = (isConfirmed: boolean) => set(types.SET_LEGAL_AGE, targets.legalAge, isConfirmed);

/** Takes up whether the customer has confirmed the legal age on this device before. */
export const restoreLegalAge =
  (userId: number): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const confirmations = await authService.getLegalAge();
    if (getState().auth.currentUser?.id === userId) dispatch(confirmed(confirmations?.[userId] === true));
  };

/** Guests and visitors are asked again after the next start. */
export const setLegalAge = (): Thunk => (dispatch, getState) => {
  const { currentUser } = getState().auth;
  if (currentUser && isLoggedUserSelector(getState())) authService.setLegalAge(currentUser.id);
  dispatch(confirmed(true));
};
