import { AnimatedPriceButton } from '@components/AnimatedPriceButton';
import { navigate } from '@state/nav/actions';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { createTestStore } from '../../../../test/store';

const onPress = jest.fn();
const store = createTestStore();

const button = (props: Partial<ComponentProps<typeof AnimatedPriceButton>>) => (
  <Provider store={store}>
    <AnimatedPriceButton title="Agregar" onPress={onPress} {...props} />
  </Provider>
);
const pass = (time: number) => act(() => jest.advanceTimersByTime(time));
const shown = () => Number(String(screen.getByText(/\$/).props.children).replace(/\D/g, ''));
const isWaiting = () => screen.queryByText('Agregar') === null;

beforeEach(() => {
  jest.useFakeTimers();
  onPress.mockClear();
});
afterEach(() => jest.useRealTimers());

test('starts at its first total, however late that comes, and counts on from what it shows', () => {
  const { rerender } = render(button({}));
  rerender(button({ total: 10_000 }));
  expect(shown()).toBe(10_000);
  rerender(button({ total: 20_000 }));
  expect(shown()).toBe(10_000);
  pass(300);
  const midway = shown();
  expect(midway).toBeGreaterThan(10_000);
  expect(midway).toBeLessThan(20_000);
  rerender(button({ total: 0 }));
  pass(32);
  expect(shown()).toBeLessThan(midway);
  expect(shown()).toBeGreaterThan(0);
  pass(1000);
  expect(shown()).toBe(0);
});

test('a spinner follows the caller’s work a moment later, and takes no presses', () => {
  const { rerender } = render(button({ loading: false }));
  rerender(button({ loading: true }));
  pass(149);
  expect(isWaiting()).toBe(false);
  pass(1);
  expect(isWaiting()).toBe(true);
  fireEvent.press(screen.getByRole('button'));
  expect(onPress).not.toHaveBeenCalled();
  rerender(button({ loading: false }));
  rerender(button({ loading: true }));
  expect(isWaiting()).toBe(false);
  pass(150);
  expect(isWaiting()).toBe(true);
});

test('can’t be pressed while the screen changes', () => {
  render(button({ total: 1 }));
  act(() => void store.dispatch(navigate({ routeName: 'Modal' })));
  fireEvent.press(screen.getByRole('button'));
  expect(onPress).not.toHaveBeenCalled();
});
