import { startApp } from '../../../test/app';
import { answerFromBackend } from '../../../test/backend';
import { moveTo } from '../../../test/moving';
import { loadSharedTexts } from '../../../test/texts';
import { getCatalogue, servingOf } from '../menu/catalogue';
import { navigate } from '../nav/actions';
import { focusedPath } from '../nav/navigators';
import { showCart } from '../nav/resets';
import { deliveryActions } from './actions';
import { changeDelivery } from './changeDelivery';

const { backend } = answerFromBackend();

beforeAll(loadSharedTexts);
afterEach(() => backend.reset());

test('whoever changes the address at the checkout comes back to the same one, with all that they chose there', async () => {
  const app = startApp('Menu');
  await app.dispatch(deliveryActions.setUp());
  const store = app.getState().delivery.selectedStore;
  if (!store) throw new Error('No store delivers');
  const keyOnShow = () => focusedPath(app.getState().nav).at(-1)?.key;
  app.dispatch(navigate({ routeName: 'Cart' }));
  const checkout = keyOnShow();
  app.dispatch(navigate({ routeName: 'EditAddress', params: { goToCart: true } }));
  const address = { textAddress: 'Calle 1', latitude: -33.4, longitude: -70.6 };
  const choice = { store, type: 'kz_delivery' } as const;
  await app.dispatch(changeDelivery({ choice, address, schedule: null }, showCart()));
  expect(app.auth().activeAddress.textAddress).toBe('Calle 1');
  expect([app.route(), keyOnShow()]).toEqual(['Cart', checkout]);
});

test.each([
  ['/deal_pictures', 8],
  ['/offers/promotions', 8],
  ['/ingredients', 8],
  ['/prices', 7],
])('whoever goes to store 8, where %s can’t be had, is at store %d then', async (path, storeId) => {
  const app = startApp('Menu');
  await app.dispatch(moveTo(7, 'kz_delivery'));
  backend.faults.add('cl', { method: 'GET', path: '/prices', times: 1, answer: { status: 500 } });
  await app.dispatch(getCatalogue());
  backend.faults.add('cl', { method: 'GET', path, answer: { status: 500 } });
  await app.dispatch(moveTo(8, 'in_store'));
  expect(servingOf(app.getState())?.storeId).toBe(storeId);
  // The error of the former menu is cleared with it.
  expect(app.getState().menu.menuListError).toBe(storeId === 8 ? null : 'SERVER_ERROR');
});
