import { authService } from '@services/auth';
import { menuItemToCartItem } from '@services/cart/menuLines';
import { menuService } from '@services/menu';
import { waitFor } from '@testing-library/react-native';
import { strings } from '@translations/home';
import { setClock } from '@utils/clock';
import { answerFromBackend } from '../../../test/backend';
import { holdAnswers } from '../../../test/holdAnswers';
import { startAtMenu } from '../../../test/menu';
import { loadSharedTexts } from '../../../test/texts';
import { addItemToCart } from '../cart/fromMenu';
import { getOffer } from '../offer/build';
import { openOffer } from '../offer/open';
import { offerPriceSelector } from '../offer/selectors';
import { settingsActions } from '../settings/actions';
import { servingOf } from './catalogue';
import { renewMenu } from './renew';

const { app: server, backend, requests } = answerFromBackend();

beforeAll(loadSharedTexts);

afterEach(async () => {
  setClock();
  backend.reset();
  await authService.cleanLocalStorage();
});

test('a price that has risen while the app was left open is told before the product is bought', async () => {
  const app = await startAtMenu();
  const { menuList } = app.getState().menu;
  const dish = menuList.find(({ variants }) => !variants);
  const serving = servingOf(app.getState());
  const answer = serving && (await menuService.getMenu(serving));
  if (!dish || !answer?.ok) throw new Error('Nothing is sold');
  const body = answer.data.map(entry => ({ ...entry, price: entry.price + 1000 }));
  backend.faults.add('cl', { method: 'GET', path: '/prices', answer: { status: 200, body } });
  const { arrive } = holdAnswers(/core_settings/);
  const names = () => app.getState().cart.prices.items.map(({ name }) => name);

  setClock(() => new Date(Date.now() + 3_600_000));
  await app.dispatch(addItemToCart(menuItemToCartItem(dish)));
  expect([names(), app.message()]).toEqual([[], expect.stringContaining(dish.menuable.name)]);
  app.answer('onAcceptDialog');
  await waitFor(() => expect(names()).toEqual([dish.menuable.name]));
  arrive();
});

test('after hours a combo that is being made up, the settings and the customer’s phone are as they are now', async () => {
  const app = await startAtMenu();
  await app.dispatch(settingsActions.getOrderSettings());
  const [promotion] = app.getState().offer.promotions;
  if (!promotion) throw new Error('Nothing is offered');
  app.dispatch(openOffer(promotion));
  await app.dispatch(getOffer({ offerId: promotion.id }));
  const change = (record: string, values: object) =>
    server.request(`/control/data/${record}?country=cl`, {
      method: 'PATCH',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(values),
    });
  await change('settings', { min_price_for_delivery: 4321 });
  await change(`users/${app.auth().currentUser?.id}`, { phone: '+56987654321' });
  await change(`offers/${promotion.id}`, { price: 43_210 });

  setClock(() => new Date(Date.now() + 3_600_000));
  await app.dispatch(renewMenu());
  await waitFor(() =>
    expect([
      app.getState().settings.orderSettings.minPriceForDelivery,
      app.auth().currentUser?.phone,
      offerPriceSelector(app.getState()),
      app.getState().menu.renewals,
    ]).toEqual([4321, '+56987654321', 43_210, 1]),
  );
});

test('what a level gives today is asked for again after midnight', async () => {
  setClock(() => new Date('2026-05-04T23:50:00'));
  const app = await startAtMenu();
  const { remoteConfigValues } = app.getState().settings;
  app.dispatch(settingsActions.setRemoteConfigValues({ ...remoteConfigValues, showLoyalty: true }));
  const hasAsked = async (time: string) => {
    requests.length = 0;
    setClock(() => new Date(time));
    await app.dispatch(renewMenu());
    return requests.some(({ url }) => url.includes('levels'));
  };
  expect(await hasAsked('2026-05-04T23:59:00')).toBe(false);
  expect(await hasAsked('2026-05-05T00:05:00')).toBe(true);
});

test('a promotion that has ended meanwhile says so, and leads back', async () => {
  const app = await startAtMenu();
  const [promotion] = app.getState().offer.promotions;
  if (!promotion) throw new Error('Nothing is offered');
  const body = { code: 1002, description: 'NOT_FOUND' };
  backend.faults.add('cl', { method: 'GET', path: '/offers/*', answer: { status: 404, body } });
  app.dispatch(openOffer(promotion));
  expect(app.route()).not.toBe('Menu');
  await waitFor(() => expect(app.route()).toBe('Menu'));
  expect(app.message()).toBe(strings.PROMO_DOES_NOT_EXIST());
});
