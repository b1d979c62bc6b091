import { NavigationContext } from '@components/NavigationContext';
import { navigationHandle } from '@state/nav/handle';
import { act, render, waitFor } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import type { startApp } from '../../../../test/app';
import { answerFromBackend } from '../../../../test/backend';
import { startAtMenu } from '../../../../test/menu';
import { startShopping } from '../../../../test/shopping';
import '../../loadTranslations';
import { Points } from '.';

const { app: server, requests } = answerFromBackend();

const screenSize = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

const storesAsked = () =>
  requests
    .map(({ url }) => new URL(url))
    .filter(({ pathname }) => pathname.endsWith('/loyalties'))
    .map(({ searchParams }) => searchParams.get('store_id'));

/** Shows the screen. Returns a function that leaves it and comes back. */
const show = (app: ReturnType<typeof startApp>) => {
  const onFocus: (() => void)[] = [];
  const addListener = (_: string, listener: () => void) => {
    onFocus.push(listener);
    return () => undefined;
  };
  const navigation = navigationHandle(
    { key: 'points', name: 'Points' },
    { isFocused: () => false, addListener },
  );
  render(
    <SafeAreaProvider initialMetrics={screenSize}>
      <Provider store={app}>
        <NavigationContext value={navigation}>
          <Points navigation={navigation} />
        </NavigationContext>
      </Provider>
    </SafeAreaProvider>,
  );
  return () =>
    act(() => {
      for (const listener of onFocus) listener();
    });
};

test('what points buy comes from the store that the customer has moved to', async () => {
  const app = await startShopping();
  show(app);
  await waitFor(() => expect(storesAsked()).toEqual(['7']));
  await act(() => app.move(9, 'in_store'));
  await waitFor(() => expect(storesAsked()).toEqual(['7', '9']));
});

test('points that came back while the customer was elsewhere are there on the return', async () => {
  const app = await startAtMenu();
  const comeBack = show(app);
  const { id, totalPoints = 0 } = app.auth().currentUser ?? {};
  await waitFor(() => expect(app.auth().currentUserLoading).toBe(false));
  await server.request(`/control/data/users/${id}?country=cl`, {
    method: 'PATCH',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ total_points: totalPoints + 77 }),
  });
  comeBack();
  await waitFor(() => expect(app.auth().currentUser?.totalPoints).toBe(totalPoints + 77));
});
