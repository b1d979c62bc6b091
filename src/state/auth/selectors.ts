import type { RootState } from '../rootState';

/** Whether a registered customer is signed in; neither a visitor nor a guest is one. */
export const isLoggedUserSelector = ({ auth }: RootState): boolean =>
  auth.currentUser !== null && !(auth.currentUser.externalId ?? '').includes('guest');
