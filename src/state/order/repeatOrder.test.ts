import type { OrderLine } from '@services/models/order';
import { waitFor } from '@testing-library/react-native';
import { answerFromBackend } from '../../../test/backend';
import { startShopping } from '../../../test/shopping';
import { loadSharedTexts } from '../../../test/texts';
import { cartActions } from '../cart/actions';
import { dialogActions } from '../dialog/actions';
import { menuFetches } from '../menu/slice';
import { repeatOrder } from './repeatOrder';

const { backend } = answerFromBackend();

beforeAll(loadSharedTexts);

const cola: OrderLine = {
  menuableType: 'ComplementVariant',
  menuableId: 6102,
  name: 'Cola',
  quantity: 1,
  total: 1990,
};
const beer: OrderLine = { ...cola, menuableType: 'Complement', menuableId: 62, name: 'Cerveza' };

test('a product that points and money paid for is one line when it is ordered again', async () => {
  const app = await startShopping();
  app.dispatch(repeatOrder([{ ...cola, total: 0, pointsSpent: 300 }, cola]));
  await waitFor(() => expect(app.cart().prices.items).toMatchObject([{ menuableId: 6102, quantity: 2 }]));
});

test('an app that hasn’t seen the menu looks what is sold before it says that something isn’t', async () => {
  const app = await startShopping();
  app.dispatch(menuFetches.GET_MENU_BY_MENU_ID.success([]));
  backend.faults.add('cl', { method: 'GET', path: '/prices', times: 1, answer: { status: 500 } });
  await app.dispatch(repeatOrder([cola]));
  expect(app.message()).toBe('Por favor intenta más tarde');
  await app.dispatch(repeatOrder([cola]));
  expect(app.cart().prices.items).toMatchObject([{ menuableId: 6102 }]);
});

test('a customer who doesn’t wait for it keeps their cart, and can try again at once', async () => {
  const app = await startShopping();
  backend.faults.add('cl', { method: 'POST', path: '/shopping_carts/prices', times: 1, delay_ms: 200 });
  const repeating = app.dispatch(repeatOrder([cola]));
  app.dispatch(dialogActions.closeDialog(0, app.getState().dialog.dialogs[0]));
  await repeating;
  expect(app.cart().pricesLoading).toBe(false);
  await new Promise(resolve => setTimeout(resolve, 300));
  expect([app.route(), app.cart().prices.items]).toEqual(['Menu', []]);
  await app.dispatch(repeatOrder([cola]));
  expect(app.cart().prices.items).toMatchObject([{ menuableId: 6102 }]);
});

test('a cart that holds something else is replaced only by whoever says so', async () => {
  const app = await startShopping();
  const held = () => app.cart().prices.items.map(({ name, quantity }) => [name, quantity]);
  // The dish is still being added to the cart.
  const adding = app.dispatch(cartActions.addCartItem(beer));
  await app.dispatch(repeatOrder([cola], true));
  await adding;
  expect([held(), app.message()]).toEqual([[['Cerveza', 1]], expect.stringContaining('otros productos')]);
  app.answer('onAcceptDialog');
  await waitFor(() => expect(held()).toEqual([['Cola', 1]]));
  await waitFor(() => expect(app.message()).toBe('Tus productos han sido añadidos'));
});

test('with dishes that aren’t sold any more, that is asked after it is told which', async () => {
  const app = await startShopping();
  await app.dispatch(cartActions.addCartItem(beer));
  await app.dispatch(repeatOrder([cola, { ...cola, menuableId: 1, name: 'Sopa' }]));
  expect(app.content()).toMatchObject({ missingItems: [{ name: 'Sopa' }] });
  app.answer('onAccept');
  await waitFor(() => expect(app.message()).toMatch('otros productos'));
  expect(app.cart().prices.items).toMatchObject([{ menuableId: beer.menuableId }]);
});

const gift = (giftCardId: number): OrderLine => ({
  ...{ isGiftCard: true, giftCardId, name: 'Gift Card', amount: 20_000, quantity: 1, total: 20_000 },
  ...{ buyer: { name: 'Eva' }, receiver: { name: 'Leo', email: 'leo@mail.com' }, message: 'Hola' },
});

test('a cart that holds just that order stays as it is, and is shown', async () => {
  const app = await startShopping();
  await app.dispatch(cartActions.replaceCartItems([gift(0), cola, { ...beer, quantity: 2 }]));
  const { items } = app.cart().prices;
  await app.dispatch(repeatOrder([beer, beer, cola, gift(731)]));
  expect([app.route(), app.message(), app.cart().prices.items === items]).toEqual(['Cart', undefined, true]);
});
