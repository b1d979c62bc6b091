import { authService } from '@services/auth';
import type { Thunk } from '../../core/actions';
import { isLoggedUserSelector } from '../selectors';
import { authSlice } from '../slice';

const { SET_LEGAL_AGE } = authSlice.actions;

/** Restores whether the customer has confirmed the legal age on this device. */
export const restoreLegalAge =
  (userId: number): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const confirmations = await authService.getLegalAge();
    if (getState().auth.currentUser?.id === userId) dispatch(SET_LEGAL_AGE(confirmations?.[userId] === true));
  };

/** Marks the legal age as confirmed. Guests and visitors are asked again after the next start. */
export const setLegalAge = (): Thunk => (dispatch, getState) => {
  const { currentUser } = getState().auth;
  if (currentUser && isLoggedUserSelector(getState())) authService.setLegalAge(currentUser.id);
  dispatch(SET_LEGAL_AGE(true));
};
