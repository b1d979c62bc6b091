/*
 * Tests the builder's button with fake timers: the pause between presses, and the change from
 * label to spinner and back. Each test renders `button` with a settled price and moves the clock
 * with `pass`.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { createTestStore } from '../../../../test/store';
import { BuilderPriceButton } from './BuilderPriceButton';

const store = createTestStore();
const onPress = jest.fn();
const price = { amount: 9990, isLoading: false, isLate: false, hasFailed: false, retry: jest.fn() };

const button = (props: Partial<ComponentProps<typeof BuilderPriceButton>> = {}) => (
  <Provider store={store}>
    <BuilderPriceButton title="Siguiente" price={price} disabled={false} onPress={onPress} {...props} />
  </Provider>
);
/**
 * Advancing inside `act` applies the state updates that the timers cause before the next check.
 */
const pass = (time: number) => act(() => jest.advanceTimersByTime(time));
const press = () => fireEvent.press(screen.getByRole('button'));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a second press counts only after three seconds', () => {
  render(button());
  press();
  pass(2900);
  press();
  expect(onPress).toHaveBeenCalledTimes(1);
  // Now 3100 ms have passed since the first press, but only 200 since the ignored one, so this
  // also shows that an ignored press doesn't restart the pause.
  pass(200);
  press();
  expect(onPress).toHaveBeenCalledTimes(2);
});

test('the label gives way to a spinner beside the price, and stays where that is over at once', () => {
  const { rerender } = render(button());
  const isLabelled = () => screen.queryByText('Siguiente') !== null;
  rerender(button({ loading: true }));
  pass(100);
  // Loading ends after 100 ms, and the label must be there once things have settled.
  rerender(button());
  pass(400);
  expect(isLabelled()).toBe(true);
  rerender(button({ loading: true }));
  pass(400);
  expect(isLabelled()).toBe(false);
  expect(screen.getByText(/9\.990/)).toBeOnTheScreen();
  rerender(button());
  pass(400);
  expect(isLabelled()).toBe(true);
});
