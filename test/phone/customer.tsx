import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { App } from '../../src/app/App';
import { hoursLater, startBackend } from '../backend';
import { connectTo } from './network';

// On a fresh machine the screens are compiled while the customer waits.
jest.setTimeout(120_000);

/** Opens the app on a new phone with the local backend. Time only passes while the customer waits. */
export const openApp = () => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'], now: hoursLater(0) });
  connectTo(startBackend().app.request);
  render(<App />);
};

/** Lets time pass in short steps, so that the app renders everything that happens. */
const pass = async (milliseconds: number) => {
  for (let passed = 0; passed < milliseconds; passed += 50) {
    await act(() => jest.advanceTimersByTimeAsync(50));
  }
};

/** Repeats a look at the screen twice a second, for half a minute at most. */
const until = async <Seen,>(look: () => Seen) => {
  const end = Date.now() + 30_000;
  for (;;) {
    try {
      return look();
    } catch (error) {
      if (Date.now() > end) throw error;
    }
    await pass(500);
  }
};

/** Finds the element with this text, label or placeholder. If there are several, the last one is on top. */
const find = (name: RegExp) => {
  const found = [screen.queryAllByText, screen.queryAllByLabelText, screen.queryAllByPlaceholderText]
    .flatMap(query => query(name))
    .at(-1);
  if (found) return found;
  const texts = screen.queryAllByText(/./).map(({ children }) => children.join(''));
  throw new Error(`Nothing is called ${name}. The last texts are: ${texts.slice(-15).join(' | ')}`);
};

/** Waits until a text is visible. */
export const read = (name: RegExp) => until(() => find(name));

/** Presses an element once it is enabled and its screen has stopped moving. */
export const press = async (name: RegExp) => {
  await until(() => expect(find(name)).toBeEnabled());
  await pass(700);
  await act(async () => fireEvent.press(find(name)));
};

export const fill = async (name: RegExp, text: string) => {
  const field = await read(name);
  await act(async () => fireEvent.changeText(field, text));
};
