/*
 * Runs the pizza builder screens against a real store and a faked backend, and drives them by the
 * roles and Spanish labels that a customer meets. Each test gets a store that has been brought to
 * the menu, then renders a screen, unmounts it and renders again with that same store, so that
 * what stays behind in the state is tested too.
 */
import '../../loadTranslations';
import type { ProductLine } from '@services/models/cart';
import { completeTransition } from '@state/nav/actions';
import { navigationHandle } from '@state/nav/handle';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { answerFromBackend } from '../../../../test/backend';
import { startAtMenu } from '../../../../test/menu';
import { MakeYourPizza } from './MakeYourPizza';
import { PizzaBase } from './PizzaByHalves';

answerFromBackend();
/**
 * With fixed metrics the SafeAreaProvider renders its children at once; otherwise it would wait
 * for a native measurement.
 */
const frame = { x: 0, y: 0, width: 390, height: 844 };
const insets = { top: 0, right: 0, bottom: 0, left: 0 };

const start = async () => {
  const app = await startAtMenu();
  app.dispatch(completeTransition());
  const handle = (params = {}) =>
    navigationHandle(
      { key: 'builder', name: 'MakeYourPizza', params },
      { isFocused: () => true, addListener: () => () => undefined },
    );
  const show = (builder: ReactElement) =>
    render(
      <SafeAreaProvider initialMetrics={{ frame, insets }}>
        <Provider store={app}>{builder}</Provider>
      </SafeAreaProvider>,
    );
  return { ...app, handle, show };
};

const choose = async (role: 'radio' | 'checkbox', name: RegExp) =>
  fireEvent.press(await screen.findByRole(role, { name }));

test('one’s own pizza can have something on one half of it, and is changed by halves then', async () => {
  const { show, handle, getState } = await start();
  show(<MakeYourPizza navigation={handle()} />);
  await screen.findByText('$ 9.990');
  await choose('radio', /^Mediana/);
  // Waiting for the new price makes sure that the change of size has been priced before the next
  // choice.
  await screen.findByText('$ 7.990');
  await choose('radio', /^Tradicional/);
  fireEvent(await screen.findByRole('checkbox', { name: /^Pepperoni/ }), 'longPress');
  await choose('radio', /^Mitad 1/);
  await choose('checkbox', /^x2/);
  // The button is looked up afresh on each call, and pressed once enabled, since a press on a
  // disabled one has no effect.
  const add = () => screen.getByRole('button', { name: /^Agregar/ });
  await waitFor(() => expect(add()).toBeEnabled());
  fireEvent.press(add());
  const items = () => getState().cart.prices.items as ProductLine[];
  await waitFor(() => expect(items()).toHaveLength(1));
  // Arrays must match in length, so Pepperoni has to be the sole ingredient listed on the left;
  // its quantity of 2 comes from the x2 box.
  expect(items()[0]?.halves).toMatchObject({
    left: { ingredients: [{ name: 'Pepperoni', action: 'add', quantity: 2 }] },
    right: { name: 'Arma tu pizza' },
  });
  screen.unmount();

  show(<MakeYourPizza navigation={handle({ pizzaItem: { line: items()[0] } })} />);
  await screen.findByLabelText('1. Tamaño y masa');
});

test('a new pizza of two halves has nothing of the one before', async () => {
  const { show, handle } = await start();
  show(<PizzaBase navigation={handle()} />);
  await choose('radio', /^Mediana/);
  screen.unmount();
  show(<PizzaBase navigation={handle()} />);
  // This check doesn't wait: the first render already must not show the size left in the store by
  // the first pizza. The next line then waits for the default size.
  expect(screen.queryByRole('radio', { name: /^Mediana/ })).toBeNull();
  expect(await screen.findByRole('radio', { name: /^Familiar/ })).toBeChecked();
});
