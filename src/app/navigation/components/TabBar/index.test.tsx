/*
 * Presses the last tab as three kinds of user, and checks its label, the screen it opens and the
 * events it logs. The translations must be imported first, because the tab settings read their
 * labels while they load.
 */
import '../../../loadTranslations';
import { analyticsSlice } from '@state/analytics/slice';
import { authFetches } from '@state/auth/slice';
import { focusedPath } from '@state/nav/navigators';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { startApp } from '../../../../../test/app';
import { sampleUser } from '../../../../../test/samples';
import { TabBar } from '.';

/**
 * Without initial metrics the provider would wait for a native measurement, and render no children
 * until then.
 */
const screenSize = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

test.each([
  ['a visitor', null, 'Ingresar', 'Login', true, []],
  ['a guest', { externalId: 'guest-7' }, 'Ingresar', 'Login', true, []],
  ['a customer', { externalId: '7' }, 'Perfil', 'Profile', false, ['profile_tab_press']],
])('the last tab leads %s on', (_, currentUser, name, routeName, isGuestUser, reported) => {
  const app = startApp('Menu');
  // For the visitor the payload is null, as `&&` stops before a sample user is made.
  app.dispatch(authFetches.USER_INFO.success(currentUser && sampleUser(currentUser)));
  render(
    <SafeAreaProvider initialMetrics={screenSize}>
      <Provider store={app}>
        <TabBar current="Menu" />
      </Provider>
    </SafeAreaProvider>,
  );
  expect(screen.getAllByRole('tab', { selected: true })).toEqual([screen.getByRole('tab', { name: 'Menú' })]);
  fireEvent.press(screen.getByRole('tab', { name }));
  expect(focusedPath(app.getState().nav).at(-1)).toMatchObject({ name: routeName, params: { isGuestUser } });
  // An empty list in the table means that no event may be logged, since `toMatchObject` also
  // compares the lengths of arrays.
  const events = app.seen.filter(analyticsSlice.actions.LOG_EVENT.match);
  expect(events.map(({ payload }) => payload)).toMatchObject(reported.map(eventName => ({ eventName })));
});
