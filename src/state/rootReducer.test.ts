import { createTestStore } from '../../test/store';
import { authTypes } from './auth/types';
import { navigate } from './nav/actions';
import { settingsTypes } from './settings/types';

const signedIn = () => {
  const store = createTestStore();
  store.dispatch({ type: authTypes.LOGIN_SUCCESS, target: 'currentUser', payload: { id: 1 } });
  store.dispatch({ type: authTypes.FINISH_INITIAL_LOADING, target: 'initial' });
  store.dispatch({ type: settingsTypes.SET_LOCAL_SETTINGS, target: 'localSettings', payload: 'kept' });
  store.dispatch(navigate({ routeName: 'Cart' }));
  return store;
};

test.each([
  ['signing out', { type: authTypes.LOGOUT, target: 'currentUser', payload: null }, true],
  ['a guest redirect without a step', { type: authTypes.SET_REDIRECT_GUEST_USER, payload: null }, true],
  [
    'a guest redirect with a step',
    { type: authTypes.SET_REDIRECT_GUEST_USER, payload: () => undefined },
    false,
  ],
])('%s: everything starts anew is %#', (_, action, startsAnew) => {
  const store = signedIn();
  const { nav } = store.getState();
  store.dispatch(action);
  const { auth, settings, nav: navAfter } = store.getState();
  expect(auth.initialLoading).toBe(startsAnew);
  expect(auth.currentUser === null).toBe(startsAnew);
  expect(settings.localSettings).toBe('kept');
  expect(navAfter).toBe(nav);
});
