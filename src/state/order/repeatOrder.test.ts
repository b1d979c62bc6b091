import type { OrderLine } from '@services/models/order';
import { waitFor } from '@testing-library/react-native';
import { answerFromBackend } from '../../../test/backend';
import { startShopping } from '../../../test/shopping';
import { loadSharedTexts } from '../../../test/texts';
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
