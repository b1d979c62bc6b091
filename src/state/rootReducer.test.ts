import { sampleUser } from '../../test/samples';
import { createTestStore } from '../../test/store';
import { authFetches, authSlice } from './auth/slice';
import { navigate } from './nav/actions';
import { settingsSlice } from './settings/slice';

const { LOGOUT, SET_REDIRECT_GUEST_USER, FINISH_INITIAL_LOADING } = authSlice.actions;
const localSettings = { showUpsellingModal: false, showCrossSelling: false };

const signedIn = () => {
  const store = createTestStore();
  store.dispatch(authFetches.USER_INFO.success(sampleUser()));
  store.dispatch(FINISH_INITIAL_LOADING());
  store.dispatch(settingsSlice.actions.SET_LOCAL_SETTINGS(localSettings));
  store.dispatch(navigate({ routeName: 'Cart' }));
  return store;
};

test.each([
  ['signing out', LOGOUT(), true],
  ['a guest redirect without a step', SET_REDIRECT_GUEST_USER(null), true],
  ['a guest redirect with a step', SET_REDIRECT_GUEST_USER(() => undefined), false],
])('%s: everything starts anew is %#', (_, action, startsAnew) => {
  const store = signedIn();
  const { nav } = store.getState();
  store.dispatch(action);
  const { auth, settings, nav: navAfter } = store.getState();
  expect(auth.initialLoading).toBe(startsAnew);
  expect(auth.currentUser === null).toBe(startsAnew);
  expect(settings.localSettings).toEqual(localSettings);
  expect(navAfter).toBe(nav);
});
