import { startApp } from '../../../test/app';
import { answerFromBackend } from '../../../test/backend';
import { loadSharedTexts } from '../../../test/texts';
import { navigate } from '../nav/actions';
import { focusedPath } from '../nav/navigators';
import { deliveryActions } from './actions';
import { changeDelivery } from './changeDelivery';

answerFromBackend();

beforeAll(loadSharedTexts);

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
  await app.dispatch(changeDelivery({ choice, address, schedule: null }, 'Cart'));
  expect(app.auth().activeAddress.textAddress).toBe('Calle 1');
  expect([app.route(), keyOnShow()]).toEqual(['Cart', checkout]);
});
