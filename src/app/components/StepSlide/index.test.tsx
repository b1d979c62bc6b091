/*
 * Tests the change between steps with a controlled clock, including a turn back before the first
 * slide has ended.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { StepSlide } from '.';

// The fake clock lets `pass` move the animation on without waiting.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const slide = (position: number) => (
  <StepSlide position={position}>{step => <Text>{`Paso ${step}`}</Text>}</StepSlide>
);
/**
 * The leaving step is hidden from screen readers, so it is found only with
 * `includeHiddenElements`.
 */
const drawn = () =>
  screen.getAllByText(/Paso/, { includeHiddenElements: true }).map(step => step.props.children);
const pass = (time: number) => act(() => jest.advanceTimersByTime(time));

test('the former step leaves while the next one comes, also for who turns back on the way', () => {
  const { rerender } = render(slide(0));
  rerender(slide(1));
  expect(drawn()).toEqual(['Paso 0', 'Paso 1']);
  // Screen readers only find the new step.
  expect(screen.getByText(/Paso/)).toHaveTextContent('Paso 1');
  // After 100 of the 300 milliseconds, both steps are still there.
  pass(100);
  rerender(slide(0));
  expect(screen.getByText(/Paso/)).toHaveTextContent('Paso 0');
  pass(1000);
  expect(drawn()).toEqual(['Paso 0']);
});
