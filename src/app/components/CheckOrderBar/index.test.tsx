/*
 * Renders the bar with the app's store and a hand-made navigation object, then looks for its
 * button after each change. The cart is filled through the slice's own action, and focus is
 * switched through the `focus` helper.
 */
import '../../loadTranslations';
import { NavigationContext } from '@components/NavigationContext';
import { cartSlice } from '@state/cart/slice';
import { navigationHandle } from '@state/nav/handle';
import { act, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { startApp } from '../../../../test/app';
import { sampleLine } from '../../../../test/samples';

import { CheckOrderBar } from '.';

const screenSize = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

test('the bar shows while something is in the cart and no other screen covers its own', () => {
  const app = startApp('Menu');
  let isFocused = true;
  const listeners = new Set<() => void>();
  const navigation = navigationHandle(
    { key: 'menu', name: 'Menu' },
    {
      isFocused: () => isFocused,
      // The event's name is ignored, so `focus` runs the listeners of every event, whichever way
      // focus changes.
      addListener: (_, listener) => {
        listeners.add(listener);
        return () => listeners.delete(listener);
      },
    },
  );
  const focus = (value: boolean) =>
    act(() => {
      // The flag has to change before the listeners run, because a listener may ask `isFocused()`
      // for the new value.
      isFocused = value;
      for (const listener of listeners) listener();
    });
  render(
    <SafeAreaProvider initialMetrics={screenSize}>
      <Provider store={app}>
        <NavigationContext value={navigation}>
          <CheckOrderBar />
        </NavigationContext>
      </Provider>
    </SafeAreaProvider>,
  );
  // The bar stays mounted while it is hidden. Queries by role skip elements under `aria-hidden`,
  // so this follows `visible` at once, without waiting for the animation.
  const shows = () => screen.queryByRole('button', { name: /Revisar el pedido/ }) !== null;
  expect(shows()).toBe(false);
  const prices = { items: [sampleLine()], quantity: 1, total: 2990 };
  act(() => {
    app.dispatch(cartSlice.actions.GET_STORED_CART({ prices }));
  });
  expect(shows()).toBe(true);
  focus(false);
  expect(shows()).toBe(false);
  focus(true);
  expect(shows()).toBe(true);
});
