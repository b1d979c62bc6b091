import type { User } from '@services/models/user';
import { sampleUser } from '../../../test/samples';
import { createTestStore } from '../../../test/store';
import { hasAcceptPrivacyPoliciesSelector, isLoggedUserSelector } from './selectors';
import { authFetches } from './slice';

test.each<[string, Partial<User> | null, boolean, boolean]>([
  ['a visitor', null, false, false],
  ['a guest', { externalId: 'guest-7', acceptPrivacyPolicies: true }, false, false],
  ['a customer with a password', { externalId: '501', acceptPrivacyPolicies: false }, true, true],
  [
    'a provider’s new customer',
    { externalId: '5', socialLogin: true, acceptPrivacyPolicies: false },
    true,
    false,
  ],
  ['a provider’s customer', { externalId: '5', socialLogin: true, acceptPrivacyPolicies: true }, true, true],
])('%s is registered, and has accepted the policies, or not', (_, user, isLogged, hasAccepted) => {
  const store = createTestStore();
  store.dispatch(authFetches.USER_INFO.success(user && sampleUser(user)));
  const state = store.getState();
  expect([isLoggedUserSelector(state), hasAcceptPrivacyPoliciesSelector(state)]).toEqual([
    isLogged,
    hasAccepted,
  ]);
});
