import { INVITED_USER_ID } from '@constants/users';
import { authService } from '@services/auth';
import type { Thunk } from '../../core/actions';
import { authSlice } from '../slice';

const { SET_READ_TUTORIAL } = authSlice.actions;

/** Reads whether the customer still has to see the pizza builder's tutorial. */
export const getReadTutorial =
  (userId = INVITED_USER_ID): Thunk<Promise<void>> =>
  async dispatch => {
    const readers = await authService.getReadTutorial();
    dispatch(SET_READ_TUTORIAL(!readers?.includes(userId)));
  };

/** Closes the tutorial, and remembers that on this device. */
export const closeTutorial =
  (userId = INVITED_USER_ID): Thunk =>
  dispatch => {
    dispatch(SET_READ_TUTORIAL(false));
    authService.setReadTutorial(userId);
  };
