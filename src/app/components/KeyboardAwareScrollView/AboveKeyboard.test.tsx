/*
 * Tests the padding of AboveKeyboard with a simulated keyboard and a fixed layout.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Keyboard, type KeyboardEventListener, Text, View } from 'react-native';
import { AboveKeyboard } from './AboveKeyboard';

/**
 * Keeps the component's listeners by event name, so that the test can call them itself.
 */
const listeners = new Map<string, KeyboardEventListener>();

const tell = (event: string, screenY: number) =>
  act(() => listeners.get(event)?.({ endCoordinates: { screenY } } as Parameters<KeyboardEventListener>[0]));

test('a form under a header ends where the keyboard begins', () => {
  jest.spyOn(Keyboard, 'addListener').mockImplementation((event, listener) => {
    listeners.set(event, listener);
    return { remove: () => undefined } as ReturnType<typeof Keyboard.addListener>;
  });
  // The view starts at 90 and is 550 high, so it ends at 640.
  jest.spyOn(View.prototype, 'measure').mockImplementation(tellPlace => tellPlace(0, 0, 360, 550, 0, 90));
  render(
    <AboveKeyboard offset={20}>
      <Text>Correo</Text>
    </AboveKeyboard>,
  );
  const room = () => screen.toJSON();
  // The keyboard begins at 400, which gives 640 + 20 - 400 = 260.
  tell('keyboardDidShow', 400);
  expect(room()).toHaveStyle({ paddingBottom: 260 });
  tell('keyboardDidHide', 640);
  expect(room()).toHaveStyle({ paddingBottom: 0 });
});
