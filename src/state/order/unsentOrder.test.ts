import { type PaymentTry, sentOrders } from '@services/orders/sentOrders';
import { startApp } from '../../../test/app';
import { takeCart } from '../cart/takeCart';
import { tellUnsentOrder } from './unsentOrder';
import { retryPrices } from './verifyCart';

const stored = new Map<string, string>();
const tabStorage = {
  getItem: (key: string) => stored.get(key) ?? null,
  setItem: (key: string, text: string) => void stored.set(key, text),
  removeItem: (key: string) => void stored.delete(key),
};

beforeAll(() => Object.assign(globalThis, { sessionStorage: tabStorage }));

beforeEach(async () => {
  stored.clear();
  await sentOrders.forgetCustomer();
});

/** Ends the app while it checks an order, or does something else with the cart, and starts it again. */
const startAnew = async (hours: number, task = takeCart(() => new Promise(() => undefined))) => {
  startApp('Menu').dispatch(task);
  const later = Date.now() + hours * 3_600_000;
  const time = jest.spyOn(Date, 'now').mockReturnValue(later);
  const app = startApp('Menu');
  await app.dispatch(tellUnsentOrder());
  time.mockRestore();
  return app;
};

test.each([
  ['a minute', 1 / 60, expect.stringMatching('no se envió')],
  // By then the device has forgotten what it sent.
  ['a night', 14, undefined],
])(
  'an app that starts anew %s after "Confirmar" says that nothing was sent, if it is sure',
  async (_, hours, message) => {
    expect((await startAnew(hours)).message()).toEqual(message);
  },
);

test('an order whose result was shown isn’t called unsent at the next start', async () => {
  const app = startApp('Menu');
  await app.dispatch(takeCart(async () => null));
  await app.dispatch(tellUnsentOrder());
  expect(app.message()).toBeUndefined();
});

test('a cart whose prices were asked for again isn’t called an order', async () => {
  expect((await startAnew(1 / 60, retryPrices())).message()).toBeUndefined();
});

test.each<[string, PaymentTry[]]>([
  ['whose card is being charged now', [{ method: 'oneclick', name: 'Oneclick', stage: 'charged' }]],
  ['whose answer was lost', []],
])('an earlier order %s isn’t called unsent', async (_, tries) => {
  const prices = { items: [], total: 0 };
  const about = { userId: 1, isGuest: false, prices, points: 0, wishes: '' };
  await sentOrders.add({ ...about, id: 5, sentAt: Date.now() - 60_000, tries });
  expect((await startAnew(1 / 60)).message()).toBeUndefined();
});

test('an order can be confirmed in a browser that refuses to store anything', async () => {
  const refuse = () => {
    throw new Error('No space is left');
  };
  jest.spyOn(tabStorage, 'setItem').mockImplementation(refuse);
  jest.spyOn(tabStorage, 'removeItem').mockImplementation(refuse);
  const check = jest.fn(async () => null);
  const app = startApp('Menu');
  await app.dispatch(takeCart(check));
  expect([check.mock.calls.length, app.getState().cart.loadingOrder]).toEqual([1, false]);
});
