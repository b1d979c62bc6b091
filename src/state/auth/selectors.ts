import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '../rootState';

/** Whether a registered customer is signed in; neither a visitor nor a guest is one. */
export const isLoggedUserSelector = ({ auth }: RootState): boolean =>
  auth.currentUser !== null && !(auth.currentUser.externalId ?? '').includes('guest');

/** Who signed up with a password has accepted the policies then; a provider's customer may still have to. */
export const hasAcceptPrivacyPoliciesSelector = (state: RootState): boolean => {
  const { currentUser } = state.auth;
  return (
    isLoggedUserSelector(state) &&
    (currentUser?.socialLogin !== true || currentUser.acceptPrivacyPolicies === true)
  );
};

/** Whether the pizza builder is to be explained, and to whom. */
export const showTutorialSelector = createSelector(
  ({ auth }: RootState) => auth.showTutorial,
  ({ auth }: RootState) => auth.currentUser?.id,
  (showTutorial, userId) => ({ showTutorial, userId }),
);
