/*
 * Checks that the tab bar's pill keeps its place when its tab reports an empty layout, as happens
 * in browsers when the screen is hidden.
 */
import '../../../loadTranslations';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { CategoryTabBar } from './CategoryTabBar';

test('the pill waits at its tab while another screen hides the menu', () => {
  jest.useFakeTimers();
  const sections = [
    { identifier: 'offers', title: 'Promociones' },
    { identifier: 'pizzas', title: 'Pizzas' },
  ];
  render(<CategoryTabBar sections={sections} active="pizzas" disabled={false} onPress={jest.fn()} />);
  const lay = (x: number, width: number) => {
    // A width of 0 makes the height 0 too, like the layout of a hidden element.
    const layout = { x, y: 0, width, height: width && 44 };
    fireEvent(screen.getByRole('tab', { name: 'Pizzas' }), 'layout', { nativeEvent: { layout } });
    act(() => jest.advanceTimersByTime(1000));
  };
  const pill = () => {
    // Parents come before their children in the result, so the last match is the innermost view,
    // with the animated values in its style.
    const view = screen.root.findAll(({ props }) => props['aria-hidden'] === true).at(-1);
    const { left, width } = StyleSheet.flatten(view?.props.style);
    return { left, width };
  };
  lay(130, 80);
  expect(pill()).toEqual({ left: 130, width: 80 });
  // If the empty layout were kept, the pill would move to 0 and shrink to nothing within the
  // simulated second.
  lay(0, 0);
  expect(pill()).toEqual({ left: 130, width: 80 });
});
