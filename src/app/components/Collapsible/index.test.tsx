/*
 * Drives `Collapsible` through opening, closing and interruption with fake timers and made-up
 * layout events. Each test renders the panel, reports a height where one is needed, lets time
 * pass, and then checks the callbacks and the container's style. The two mocks are shared by the
 * tests, so their calls are cleared before each one.
 */
import { Collapsible } from '@components/Collapsible';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';

const HEIGHT = 120;

const onCollapsed = jest.fn();
const onExpanded = jest.fn();

const panel = (props: { collapsed: boolean; shouldAnimate?: boolean }) => (
  <Collapsible {...props} collapseCallback={onCollapsed} expandCallback={onExpanded}>
    <Text>Ingredientes</Text>
  </Collapsible>
);

/**
 * Climbs from the text to the element that carries the container's style, so another wrapper
 * inside the component would change the number of steps. Hidden elements are included because
 * closed content is hidden too.
 */
const container = () => screen.getByText('Ingredientes', { includeHiddenElements: true }).parent?.parent;
const look = () => StyleSheet.flatten(container()?.props.style);
const height = () => look().height;
/**
 * Nothing is laid out in a test, so the height must be supplied. The event is fired on the text
 * and travels up to the container's `onLayout`.
 */
const layOut = (measured = HEIGHT) =>
  fireEvent(screen.getByText('Ingredientes', { includeHiddenElements: true }), 'layout', {
    nativeEvent: { layout: { height: measured } },
  });
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

test('open content grows into view, and then keeps to its natural height', () => {
  render(panel({ collapsed: false }));
  layOut();
  expect(height()).toBe(0);
  // The component sets no duration, so `Animated` uses its default of 500 milliseconds. A wait of
  // 1000 is past the end, and one of 100 is in the midst of the movement.
  pass(1000);
  expect(onExpanded).toHaveBeenCalledTimes(1);
  expect(height()).toBeUndefined();
});

test('content opens and closes, and tells when it has', () => {
  const { rerender } = render(panel({ collapsed: true }));
  layOut();
  pass(1000);
  expect(onCollapsed).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Ingredientes')).toBeNull();

  rerender(panel({ collapsed: false }));
  pass(1000);
  expect(onExpanded).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Ingredientes')).toBeTruthy();

  rerender(panel({ collapsed: true }));
  expect(onCollapsed).toHaveBeenCalledTimes(1);
  pass(1000);
  expect(onCollapsed).toHaveBeenCalledTimes(2);
  expect(height()).toBe(0);
});

test('a movement that is cut short counts as ended, and the content stays in sight while it closes', () => {
  const { rerender } = render(panel({ collapsed: false }));
  layOut();
  pass(100);
  rerender(panel({ collapsed: true }));
  // Starting the closing animation stops the opening one on the same value, whose end callback
  // then reports the expansion.
  expect(onExpanded).toHaveBeenCalledTimes(1);
  expect(onCollapsed).not.toHaveBeenCalled();
  expect(look()).not.toHaveProperty('opacity');
  pass(1000);
  expect(onCollapsed).toHaveBeenCalledTimes(1);
});

test('content that needn’t grow shows at once', () => {
  render(panel({ collapsed: false, shouldAnimate: false }));
  expect(look()).not.toHaveProperty('opacity');
});
