import { CustomWebView } from '@components/CustomWebView';
import { NavigationContext } from '@components/NavigationContext';
import type { NavigationHandle } from '@state/nav/handle';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

const mockClose = jest.fn();
const mockOpen = jest.fn();
jest.mock('@platform/webPage/ownTab', () => ({ openTab: () => mockOpen() }));

const goBack = jest.fn();
const findEnd = jest.fn(async (_isOpened: boolean) => undefined);

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  render(
    <NavigationContext value={{ goBack } as unknown as NavigationHandle}>
      <CustomWebView
        source={{ uri: 'https://bank.test' }}
        stopRedirectionCondition={() => false}
        findEnd={findEnd}
      />
    </NavigationContext>,
  );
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
