import { actionTypes } from '../core/actionTypes';

export const authTypes = actionTypes(
  '@@AUTH',
  ['LOGIN', 'SIGN_UP'],
  ['LOGOUT', 'SET_REDIRECT_GUEST_USER', 'FINISH_INITIAL_LOADING'],
);
