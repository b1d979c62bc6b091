import { startApp } from '../../../test/app';
import { answerFromBackend } from '../../../test/backend';
import { moveTo } from '../../../test/moving';
import { loadSharedTexts } from '../../../test/texts';
import { deliveryActions } from '../delivery/actions';
import { settingsActions } from '../settings/actions';
import { servingOf } from './catalogue';
import { reloadMenu } from './reload';

const { backend, requests } = answerFromBackend();

beforeAll(loadSharedTexts);
afterEach(() => backend.reset());

const pathsAsked = () => requests.splice(0).map(({ url }) => new URL(url).pathname.replace('/cl/api/v1', ''));

test('a retry loads the menu, and what else has failed at the start', async () => {
  const app = startApp('Menu');
  await app.dispatch(deliveryActions.setUp());
  backend.faults.add('cl', { method: 'GET', path: '/core_settings', times: 1, answer: { status: 500 } });
  await app.dispatch(settingsActions.getSettings());
  await app.dispatch(settingsActions.getOrderSettings());
  pathsAsked();
  await app.dispatch(reloadMenu());
  const menu = ['/prices', '/deal_pictures', '/offers/promotions', '/ingredients'];
  expect(pathsAsked()).toEqual([...menu, '/core_settings']);
  await app.dispatch(reloadMenu());
  expect(pathsAsked()).toEqual(menu);
});

test('a store that another tab has chosen comes as a whole, though only at a retry', async () => {
  const app = startApp('Menu');
  await app.dispatch(deliveryActions.setUp());
  await startApp('Menu').dispatch(moveTo(8, 'in_store'));
  backend.faults.add('cl', { method: 'GET', path: '/stores/*', times: 1, answer: { status: 500 } });
  await app.dispatch(deliveryActions.setUpForCustomer());
  expect(servingOf(app.getState())).toBeNull();
  await app.dispatch(reloadMenu());
  expect(servingOf(app.getState())).toEqual({ storeId: 8, type: 'in_store' });
});
