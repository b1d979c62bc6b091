import { NavigationContext } from '@components/NavigationContext';
import { navigationHandle } from '@state/nav/handle';
import { act, render, waitFor } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { answerFromBackend } from '../../../../test/backend';
import { startShopping } from '../../../../test/shopping';
import '../../loadTranslations';
import { Points } from '.';

const { requests } = answerFromBackend();

const screenSize = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

const storesAsked = () =>
  requests
    .map(({ url }) => new URL(url))
    .filter(({ pathname }) => pathname.endsWith('/loyalties'))
    .map(({ searchParams }) => searchParams.get('store_id'));

test('what points buy comes from the store that the customer has moved to', async () => {
  const app = await startShopping();
  const navigation = navigationHandle(
    { key: 'points', name: 'Points' },
    { isFocused: () => false, addListener: () => () => undefined },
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
  await waitFor(() => expect(storesAsked()).toEqual(['7']));
  await act(() => app.move(9, 'in_store'));
  await waitFor(() => expect(storesAsked()).toEqual(['7', '9']));
});
