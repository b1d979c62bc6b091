import { pictures } from '@assets';
import { CustomWebView } from '@components/CustomWebView';
import { NavigationContext } from '@components/NavigationContext';
import { PictureView } from '@components/PictureView';
import type { NavigationHandle } from '@state/nav/handle';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';

const mockClose = jest.fn();
const mockOpen = jest.fn();
jest.mock('@platform/webPage/ownTab', () => ({ openTab: () => mockOpen() }));

const goBack = jest.fn();
const findEnd = jest.fn(async (_isOpened: boolean) => undefined);

const pageWith = (props: Partial<ComponentProps<typeof CustomWebView>>) => (
  <NavigationContext value={{ goBack } as unknown as NavigationHandle}>
    <CustomWebView source={{ uri: 'https://bank.test' }} stopRedirectionCondition={() => false} {...props} />
  </NavigationContext>
);

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  render(pageWith({ findEnd }));
});

afterEach(() => jest.useRealTimers());

const press = () => fireEvent.press(screen.getByRole('button'));

test('a bank’s tab is followed for as long as its screen is open, and never opened again', async () => {
  mockOpen.mockReturnValue(mockClose);
  press();
  // The second press of a quick hand doesn't leave the screen.
  press();
  await act(() => jest.advanceTimersByTimeAsync(3_600_000));
  findEnd.mockClear();
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(findEnd).toHaveBeenCalled();
  press();
  expect([goBack.mock.calls.length, mockOpen.mock.calls.length]).toEqual([1, 1]);

  screen.unmount();
  findEnd.mockClear();
  await jest.advanceTimersByTimeAsync(10_000);
  expect([mockClose.mock.calls.length, findEnd.mock.calls.length]).toEqual([1, 0]);
});

test('an end on an earlier page is found before this one is opened', async () => {
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(findEnd).toHaveBeenCalledWith(false);
});

test('a tab that the browser has blocked is named, and can be opened again', () => {
  mockOpen.mockReturnValue(undefined);
  press();
  expect(screen.getByText(/ventanas emergentes/)).toBeTruthy();
  press();
  expect(mockOpen).toHaveBeenCalledTimes(2);
});

test('a survey is announced by its own question, and not as a purchase', () => {
  screen.rerender(pageWith({ title: '¿Cómo estuvo tu pedido?' }));
  expect(screen.getByText('¿Cómo estuvo tu pedido?')).toBeTruthy();
  expect(screen.UNSAFE_getByType(PictureView).props.source).not.toBe(pictures.secure_purchase);
});
