import '../../../loadTranslations';
import { analyticsTypes } from '@state/analytics/types';
import { authTypes } from '@state/auth/types';
import { focusedPath } from '@state/nav/navigators';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { startApp } from '../../../../../test/app';
import { TabBar } from '.';

jest.mock('@expo/vector-icons/Ionicons', () => 'Icon');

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
  app.dispatch({ type: authTypes.LOGIN_SUCCESS, target: 'currentUser', payload: currentUser });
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
  const events = app.seen.filter(({ type }) => type === analyticsTypes.LOG_EVENT);
  expect(events.map(({ payload }) => payload)).toMatchObject(reported.map(eventName => ({ eventName })));
});
