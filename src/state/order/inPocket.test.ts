import { followOrders } from '@state/order/followOrder';
import { AppState } from 'react-native';
import { atTheCheckout, pass } from '../../../test/checkout';

const appState = jest.spyOn(AppState, 'addEventListener');

afterEach(async () => {
  AppState.currentState = 'active';
  await pass(60);
  jest.useRealTimers();
});

const setAppState = (state: 'active' | 'background') => {
  AppState.currentState = state;
  for (const [event, listener] of appState.mock.calls) if (event === 'change') listener(state);
};

/** Simulates a phone in a pocket: the app's timers stop, while answers still arrive and the backend continues. */
const stayInPocket = async (minutes: number) => {
  setAppState('background');
  const calls = jest.mocked(globalThis.fetch);
  const answer = calls.getMockImplementation() as typeof fetch;
  calls.mockImplementation(async (...request) => {
    await new Promise(setImmediate);
    return answer(...request);
  });
  // Each step is shorter than any interval at which the app asks again.
  for (let steps = 0; steps < 9; steps += 1) {
    await jest.advanceTimersByTimeAsync(100);
    for (let turns = 0; turns < 50; turns += 1) await new Promise(setImmediate);
  }
  jest.setSystemTime(Date.now() + minutes * 60_000);
};

test('a saved card is charged though the phone is put away at once', async () => {
  const checkout = await atTheCheckout('oneclick12');
  checkout.slowDown('/orders', 0.2);
  await checkout.confirm(3);
  await stayInPocket(40);
  expect(checkout.paidOrders()).toBe(1);
});

test('an order is sent though the phone is put away before its countdown begins', async () => {
  const checkout = await atTheCheckout('cash');
  await checkout.confirm(0);
  await stayInPocket(20);
  await comeBack();
  expect([checkout.orders(), checkout.told()]).toEqual([1, 'orderCreated']);
});

test.each([
  ['customer', /\/prices$/, null],
  ['guest', /\/users$/, 'eva@mail.com'],
])('an order whose check ends minutes later isn’t sent behind the %s’s back', async (_, check, guest) => {
  const checkout = await atTheCheckout('cash');
  if (guest) await checkout.becomeGuest(guest);
  const calls = jest.mocked(globalThis.fetch);
  const answer = calls.getMockImplementation() as typeof fetch;
  calls.mockImplementation(async (url, request) => {
    await new Promise(setImmediate);
    if (check.test(String(url))) {
      AppState.currentState = 'background';
      jest.setSystemTime(Date.now() + 5 * 60_000);
    }
    return answer(url, request);
  });
  await checkout.confirm(1);
  await comeBack();
  expect([checkout.orders(), checkout.told()]).toEqual([0, expect.stringMatching('no se envió')]);
});

test('an order that a service has failed isn’t sent again hours later', async () => {
  const checkout = await atTheCheckout('cash');
  checkout.reply('POST', '/orders', 422, { code: 1, description: 'SERVICE_ERROR' });
  await checkout.confirm(3);
  await stayInPocket(180);
  await pass(10);
  expect(checkout.orders()).toBe(0);
});

/** Takes the phone out of the pocket. */
const comeBack = async () => {
  setAppState('active');
  await pass(5);
};

test('the wallet waits for the customer, because no app can be opened from the background', async () => {
  const checkout = await atTheCheckout('fpay');
  checkout.slowDown('/orders', 0.2);
  await checkout.confirm(3);
  await stayInPocket(2);
  expect([checkout.payments(), checkout.openedApps()]).toEqual([1, 0]);
  await comeBack();
  expect([checkout.openedApps(), checkout.route()]).toEqual([1, 'ActiveOrders']);
  await checkout.press('paid');
  await pass(5);
  expect([checkout.told(), checkout.paidOrders()]).toEqual(['orderCreated', 1]);
});

test('if the app is ended before the wallet could open, the same order is paid next', async () => {
  const checkout = await atTheCheckout('fpay');
  checkout.slowDown('/orders', 0.2);
  await checkout.confirm(3);
  await stayInPocket(2);
  AppState.currentState = 'active';
  await checkout.restart();
  checkout.choose('fpay');
  await checkout.confirm();
  expect([checkout.openedApps(), checkout.orders(), checkout.told()]).toEqual([1, 1, undefined]);
});

test.each([
  ['isn’t sent hours later', 600, null, 'no se envió'],
  ['asks first if there is still none when the phone returns', 15, { path: /orders/ }, 'nuevo pedido'],
])('an order that waits for news of an earlier one %s', async (_, minutes, loss, told) => {
  const checkout = await atTheCheckout('cash');
  checkout.lose({ path: /orders/, since: /orders$/ });
  await checkout.confirm();
  await pass(240);
  checkout.closeDialog();
  await checkout.confirm(20);
  await stayInPocket(minutes);
  checkout.lose(loss);
  await comeBack();
  await pass(20);
  expect([checkout.told(), checkout.orders()]).toEqual([expect.stringMatching(told), 1]);
});

test('an order that its store cancels while the phone is put away isn’t told as a success', async () => {
  const checkout = await atTheCheckout('cash');
  checkout.lose({ path: /orders_job/ });
  await checkout.confirm(20);
  await stayInPocket(5);
  for (const order of checkout.ownOrders()) order.status = 'canceled';
  checkout.lose(null);
  await comeBack();
  expect([checkout.told(), checkout.cart().prices.items.length]).toEqual([undefined, 1]);
});

test.each([
  ['its check', /\/orders\/active_order$/, 'no se envió'],
  ['its request', /\/orders\/last$/, 'Tiempo de espera'],
])('an order isn’t sent next morning if the phone sleeps during %s', async (_, path, told) => {
  const checkout = await atTheCheckout('cash');
  const calls = jest.mocked(globalThis.fetch);
  const answer = calls.getMockImplementation() as typeof fetch;
  calls.mockImplementation((url, request) => {
    if (path.test(String(url))) jest.setSystemTime(Date.now() + 24 * 3_600_000);
    return answer(url, request);
  });
  await checkout.pressConfirm(20);
  expect([checkout.orders(), checkout.told()]).toEqual([0, expect.stringMatching(told)]);
});

test('an order that is being sent while the phone is put away isn’t forgotten when it comes back', async () => {
  const checkout = await atTheCheckout('webpay');
  const calls = jest.mocked(globalThis.fetch);
  const answer = calls.getMockImplementation() as typeof fetch;
  let arrive = () => {};
  const arrival = new Promise<void>(resolve => {
    arrive = resolve;
  });
  calls.mockImplementation(async (url, request) => {
    if (request?.method === 'POST' && String(url).endsWith('/orders')) await arrival;
    return answer(url, request);
  });
  await checkout.confirm();
  jest.setSystemTime(Date.now() + 5 * 60_000);
  checkout.use(({ dispatch }) => dispatch(followOrders()));
  await pass(3);
  arrive();
  await pass(5);
  await checkout.press('paid', false);
  await checkout.restart();
  expect([checkout.told(), checkout.orders(), checkout.cart().prices.items]).toEqual(['orderCreated', 1, []]);
});

test('after hours the wallet opens for a new order only', async () => {
  const checkout = await atTheCheckout('fpay');
  checkout.slowDown('/orders', 0.2);
  await checkout.confirm(3);
  await stayInPocket(180);
  await comeBack();
  expect([checkout.openedApps(), checkout.told()]).toEqual([0, expect.stringContaining('Fpay')]);
  await checkout.confirm();
  expect([checkout.openedApps(), checkout.orders()]).toEqual([1, 2]);
});
