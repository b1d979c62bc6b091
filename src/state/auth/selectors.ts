import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '../rootState';

/** Whether a registered customer is signed in; neither a visitor nor a guest is one. */
export const isLoggedUserSelector = ({ auth }: RootState): boolean =>
  auth.currentUser !== null && !(auth.currentUser.externalId ?? '').includes('guest');

/**
 * Whether the customer has accepted the privacy policies. Customers with a password did so when they signed up, those
 * of social providers may still have to.
 */
export const hasAcceptPrivacyPoliciesSelector = (state: RootState): boolean => {
  const { currentUser } = state.auth;
  return (
    isLoggedUserSelector(state) &&
    (currentUser?.socialLogin !== true || currentUser.acceptPrivacyPolicies === true)
  );
};

/** Tells whether the pizza builder's tutorial must be shown, and to which customer. */
export const showTutorialSelector = createSelector(
  ({ auth }: RootState) => auth.showTutorial,
  ({ auth }: RootState) => auth.currentUser?.id,
  (showTutorial, userId) => ({ showTutorial, userId }),
);
