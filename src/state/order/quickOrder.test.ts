import { donateVoiceShortcut } from '@platform/voiceShortcut';
import { authService } from '@services/auth';
import { strings } from '@translations/home';
import { startApp } from '../../../test/app';
import { answerFromBackend, signInBefore } from '../../../test/backend';
import { sampleUser } from '../../../test/samples';
import { loadSharedTexts } from '../../../test/texts';
import { authActions } from '../auth/actions';
import { authFetches } from '../auth/slice';
import { deliveryActions } from '../delivery/actions';
import { dialogActions } from '../dialog/actions';
import { getCatalogue } from '../menu/catalogue';
import { tellNotPaid } from './endOrder';
import { getQuickOrder } from './pastOrders';
import { quickOrderToCart } from './quickOrder';

jest.mock('@platform/voiceShortcut', () => ({ donateVoiceShortcut: jest.fn() }));

const { backend } = answerFromBackend();

beforeAll(loadSharedTexts);

afterEach(async () => {
  backend.reset();
  jest.mocked(donateVoiceShortcut).mockClear();
  await authService.cleanLocalStorage();
});

test.each([
  ['is offered to the voice assistant when the store has all of it', undefined, 1],
  ['isn’t, when something is no longer sold', [], 0],
])('the quick order %s', async (_, menu, donations) => {
  await signInBefore('ana@mail.com');
  const app = startApp('Menu');
  await app.dispatch(authActions.getUserInfo());
  await app.dispatch(deliveryActions.setUp());
  if (menu) backend.faults.add('cl', { method: 'GET', path: '/prices', answer: { status: 200, body: menu } });
  await app.dispatch(getCatalogue());
  await app.dispatch(quickOrderToCart());
  expect(donateVoiceShortcut).toHaveBeenCalledTimes(donations);
  expect(app.getState().cart.prices.items.length > 0).toBe(donations === 1);
});

test.each([
  ['that doesn’t come', false],
  ['that was chosen on another phone, and doesn’t come,', true],
])('a quick order %s is told as a failure', async (_, isChosenElsewhere) => {
  await signInBefore('ana@mail.com');
  const app = startApp('Menu');
  await app.dispatch(authActions.getUserInfo());
  await app.dispatch(deliveryActions.setUp());
  if (isChosenElsewhere) {
    await app.dispatch(getQuickOrder());
    app.dispatch(authFetches.USER_INFO.success(sampleUser({ quickOrderId: 1 })));
  }
  backend.faults.add('cl', { method: 'GET', path: '/orders/*', answer: { status: 500 } });
  await app.dispatch(quickOrderToCart(true));
  expect([app.message(), app.getState().cart.prices.items]).toEqual([
    'Se ha producido un error en el servidor',
    [],
  ]);
});

test('the quick order doesn’t hide that another order wasn’t paid', async () => {
  await signInBefore('ana@mail.com');
  const app = startApp('Menu');
  await app.dispatch(authActions.getUserInfo());
  await app.dispatch(deliveryActions.setUp());
  await app.dispatch(getCatalogue());
  app.dispatch(tellNotPaid({ name: 'Webpay' }));
  await app.dispatch(quickOrderToCart(true));
  expect(app.message()).toContain('Webpay');
  app.dispatch(dialogActions.closeDialog());
  expect(app.message()).toBe(strings.MY_TOP_ORDER_ADDED_ITEMS());
});
