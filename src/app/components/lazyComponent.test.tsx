import { ComingContext, lazyComponent, preloadComponents } from '@components/lazyComponent';
import { crashReporter } from '@platform/crashReporter';
import { act, render, screen } from '@testing-library/react-native';
import type { FunctionComponent } from 'react';
import { Text, View } from 'react-native';

const Menu = () => <Text>Menú</Text>;

const show = (Component: FunctionComponent) =>
  render(
    <View>
      <ComingContext.Provider value={<Text>Cargando</Text>}>
        <Component />
      </ComingContext.Provider>
    </View>,
  );

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('code that can’t be reached is waited for', async () => {
  jest.spyOn(crashReporter, 'report').mockReturnValue();
  const load = jest.fn().mockRejectedValueOnce(new Error('Network request failed')).mockResolvedValue(Menu);
  show(lazyComponent(load));
  expect(screen.getByText('Cargando')).toBeTruthy();
  await act(() => jest.advanceTimersByTimeAsync(5000));
  expect(screen.getByText('Menú')).toBeTruthy();
});

test('code that has been loaded before shows at once', async () => {
  const Component = lazyComponent(async () => Menu);
  await preloadComponents({ Component });
  show(Component);
  expect(screen.getByText('Menú')).toBeTruthy();
});
