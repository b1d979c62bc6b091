import { AppState } from 'react-native';
import { type Checkout, openCheckouts, pass } from '../../../test/checkout';

const atTheCheckout = openCheckouts('cl');

afterEach(async () => {
  AppState.currentState = 'active';
  await pass(60);
  jest.useRealTimers();
});

/** Simulates a phone in a pocket: the app's timers stop, while answers still arrive and the backend continues. */
const stayInPocket = async (checkout: Checkout, minutes: number) => {
  AppState.currentState = 'background';
  const calls = jest.mocked(globalThis.fetch);
  const answer = calls.getMockImplementation() as typeof fetch;
  calls.mockImplementation(async (...request) => {
    await new Promise(setImmediate);
    return answer(...request);
  });
  checkout.timer()?.sendNow();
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
  await stayInPocket(checkout, 40);
  expect(checkout.paidOrders()).toBe(1);
});

test('an order that a service has failed isn’t sent again hours later', async () => {
  const checkout = await atTheCheckout('cash');
  checkout.reply('POST', '/orders', 422, { code: 1, description: 'SERVICE_ERROR' });
  await checkout.confirm(3);
  await stayInPocket(checkout, 180);
  await pass(10);
  expect(checkout.orders()).toBe(0);
});
