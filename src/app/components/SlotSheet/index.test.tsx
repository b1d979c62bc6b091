/*
 * Tests the wheel of times without real scrolling, through accessibility actions and keys. Each
 * test reads the result where a customer would meet it: in the confirmed slot or in the value that
 * a screen reader speaks.
 */
import { SlotSheet } from '@components/SlotSheet';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';

/**
 * The sheet reads only `format`, so the start and end times may be equal here.
 */
const slots = ['12:00', '12:30', '13:00'].map((format, index) => ({
  index,
  format,
  startTime: `2026-12-24T${format}`,
  endTime: `2026-12-24T${format}`,
}));

test('who hears the screen turns the wheel as one control, to its ends and no further', () => {
  const onConfirm = jest.fn();
  render(<SlotSheet visible slots={slots} onConfirm={onConfirm} onClose={jest.fn()} />);
  const wheel = screen.getByRole('slider', { name: 'Elige una hora' });
  const turn = (actionName: string) =>
    fireEvent(wheel, 'accessibilityAction', { nativeEvent: { actionName } });
  // The index goes 0, 1, 2, 2, 1: the first and the fourth action run into an end and change
  // nothing.
  for (const action of ['decrement', 'increment', 'increment', 'increment', 'decrement']) turn(action);
  fireEvent.press(screen.getByText('Confirmar'));
  expect(onConfirm.mock.calls).toEqual([[slots[1]]]);
});

test.each([
  ['End', '13:00'],
  ['PageDown', '13:00'],
  ['Home', '12:00'],
  ['PageUp', '12:00'],
  ['ArrowUp', '12:00'],
])('the key %s turns the wheel from 12:30 to %s', (key, time) => {
  // The platform must change before rendering, because the sheet adds its key handler only on the
  // web.
  jest.replaceProperty(Platform, 'OS', 'web');
  render(<SlotSheet visible slots={slots} selected={slots[1]} onConfirm={jest.fn()} onClose={jest.fn()} />);
  // This searches anew each time, so that the value is read after the key has turned the wheel.
  const wheel = () => screen.getByRole('slider');
  fireEvent(wheel(), 'keyDown', { key, preventDefault: jest.fn() });
  expect(wheel().props['aria-valuetext']).toBe(time);
});
