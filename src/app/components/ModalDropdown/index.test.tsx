/*
 * Opens the dropdown with some of ten variants and checks that a choice closes the window and
 * reports the item, and that the scroll indicators flash only for a long list that stays open.
 * Fake timers drive the delay before the flash.
 */
import { ModalDropdown } from '@components/ModalDropdown';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';

const variants = Array.from({ length: 10 }, (_, id) => ({
  id,
  name: `Pizza ${id}`,
  dropdownText: `N.º ${id}`,
}));
const onSelectItem = jest.fn();

const open = (count: number) => {
  render(
    <ModalDropdown items={variants.slice(0, count)} selectedOption="Elige" onSelectItem={onSelectItem} />,
  );
  fireEvent.press(screen.getByText('Elige'));
  const flash = jest.fn();
  // Replaced before the delay runs out, so that the component's timer calls the mock.
  screen.UNSAFE_getByType(ScrollView).instance.flashScrollIndicators = flash;
  return flash;
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a chosen option closes the window and is told', () => {
  open(3);
  fireEvent.press(screen.getByText('N.º 1'));
  expect(onSelectItem.mock.calls).toEqual([[variants[1]]]);
  expect(screen.queryByText('N.º 1')).toBeNull();
  // The field keeps its text, because selectedOption is a prop that this test doesn't change.
  expect(screen.getByText('Elige')).toBeTruthy();
});

test.each([
  ['a list that fits doesn’t', 9, 300, 0],
  ['a long list soon does', 10, 300, 1],
  ['a list that was closed before doesn’t', 10, 200, 0],
])('shows that it scrolls: %s', (_, count, openFor, flashes) => {
  const flash = open(count);
  // At 300 ms the timer fires; at 200 ms it is still pending, and the press below clears it.
  act(() => jest.advanceTimersByTime(openFor));
  fireEvent.press(screen.getByText('N.º 1'));
  act(() => jest.advanceTimersByTime(1000));
  expect(flash).toHaveBeenCalledTimes(flashes);
});
