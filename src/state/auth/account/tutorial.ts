import { INVITED_USER_ID } from '@constants/users';
import { authService } from '@services/auth';
import type { Thunk } from '../../core/actions';
import { authSlice } from '../slice';

const { SET_READ_TUTORIAL } = authSlice.actions;

/** Finds out whether somebody is still to see the tutorial of the pizza builder. */
export const getReadTutorial =
  (userId = INVITED_USER_ID): Thunk<Promise<void>> =>
  async dispatch => {
    const readers = await authService.getReadTutorial();
    dispatch(SET_READ_TUTORIAL(!readers?.includes(userId)));
  };

/** Whoever has closed the tutorial doesn't see it again on this device. */
export const closeTutorial =
  (userId = INVITED_USER_ID): Thunk =>
  dispatch => {
    dispatch(SET_READ_TUTORIAL(false));
    authService.setReadTutorial(userId);
  };
