import '../../loadTranslations';

import { ConnectedDialog } from '@components/ConnectedDialog';
import { menuItemToCartItem } from '@services/cart/menuLines';
import type { ProductLine } from '@services/models/cart';
import { cartActions } from '@state/cart/actions';
import { dialogActions } from '@state/dialog/actions';
import { completeTransition } from '@state/nav/actions';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { answerFromBackend } from '../../../../test/backend';
import { startShopping } from '../../../../test/shopping';
import { pizzaDialogs } from '../../unused/pizzaDialogs';

const { backend } = answerFromBackend();

afterEach(() => backend.reset());

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

const tile = (name: string) => screen.findByRole('checkbox', { name });

/** The sheet for a pizza with ham that is in the cart already. */
const openPizzaOfCart = async () => {
  const app = await startShopping();
  app.dispatch(completeTransition());
  const entry = app.getState().menu.menuList.find(({ menuable }) => menuable.name === 'Jamón Queso');
  if (!entry) throw new Error('The pizza isn’t sold any more');
  await app.dispatch(cartActions.replaceCartItems([menuItemToCartItem(entry)]));
  const show = () =>
    act(async () => {
      const [line] = app.cart().prices.items as ProductLine[];
      app.dispatch(dialogActions.showDialog(pizzaDialogs.modifyPizza({ entry, line })));
    });
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <Provider store={app}>
        <ConnectedDialog />
      </Provider>
    </SafeAreaProvider>,
  );
  await show();
  const save = async () => {
    await waitFor(() => expect(screen.getByRole('button', { name: /Personalizar/ })).toBeEnabled());
    fireEvent.press(screen.getByRole('button', { name: /Personalizar/ }));
    await waitFor(() => expect(app.getState().dialog.dialogs).toEqual([]));
  };
  return { ...app, show, save };
};

test('what is taken off, doubled and put on takes the place of the line', async () => {
  const { cart, save } = await openPizzaOfCart();
  fireEvent.press(await tile('Pepperoni'));
  fireEvent.press(await tile('Pepperoni'));
  fireEvent.press(screen.getByRole('radio', { name: 'Doble' }));
  fireEvent.press(screen.getByRole('button', { name: 'Quitar Jamón' }));
  await save();
  expect(cart().prices.items).toMatchObject([
    {
      name: 'Jamón Queso',
      ingredients: [
        { name: 'Pepperoni', action: 'add', quantity: 2 },
        { name: 'Jamón', action: 'remove' },
      ],
    },
  ]);
});

test('what is on one half only is bought so, and comes back so', async () => {
  const { cart, show, save } = await openPizzaOfCart();
  fireEvent.press(await tile('Pepperoni'));
  fireEvent.press(await tile('Pepperoni'));
  fireEvent.press(screen.getByRole('radio', { name: 'Mitad 1' }));
  fireEvent.press(await tile('Jamón'));
  fireEvent.press(screen.getByRole('radio', { name: 'Mitad 2' }));
  await save();
  const halves = {
    left: {
      name: 'Jamón Queso',
      ingredients: [
        { name: 'Pepperoni', action: 'add', quantity: 1 },
        { name: 'Jamón', action: 'remove' },
      ],
    },
    right: { name: 'Jamón Queso' },
  };
  expect(cart().prices.items).toMatchObject([{ halves }]);

  await show();
  fireEvent.press(await tile('Pepperoni'));
  expect(screen.getByRole('radio', { name: 'Mitad 1' })).toBeChecked();
  fireEvent.press(screen.getByRole('radio', { name: 'Toda' }));
  await save();
  const right = { ingredients: [{ name: 'Pepperoni', action: 'add' }] };
  expect(cart().prices.items).toMatchObject([{ halves: { left: halves.left, right } }]);
});
