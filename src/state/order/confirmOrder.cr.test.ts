import { atTheCheckout, pass } from '../../../test/checkout';

afterEach(() => jest.useRealTimers());

test('whose order comes after closing time sees that the store is closed', async () => {
  const checkout = await atTheCheckout('cash');
  expect(checkout.store()).toMatchObject({ open: true });
  await checkout.closeStore();
  await checkout.confirm();
  await pass(5);
  expect([checkout.told(), checkout.orders()]).toEqual(['La tienda está cerrada.', 0]);
  expect(checkout.store()).toMatchObject({ open: false });
});

test('whose time is gone when the order comes is led to choosing another', async () => {
  const checkout = await atTheCheckout('cash');
  checkout.reply('POST', '/orders', 422, { code: 1062, description: 'MIN_ORDER_DELAY_NOT_REACHED' });
  await checkout.confirm();
  expect([checkout.told(), checkout.route()]).toEqual([
    'La hora que elegiste ya no está disponible.',
    'EditAddress',
  ]);
});

test('an order isn’t sent when the device wakes long after it was confirmed', async () => {
  const checkout = await atTheCheckout('cash');
  checkout.confirm();
  await pass(3);
  jest.setSystemTime(Date.now() + 24 * 3_600_000);
  await pass(10);
  expect([checkout.told(), checkout.orders(), checkout.cart().loadingOrder]).toEqual([
    expect.stringMatching('no se envió'),
    0,
    false,
  ]);
});

test.each([
  ['check', 0],
  ['countdown', 3],
])('who wakes the device during the %s learns that an earlier order has succeeded', async (_, seconds) => {
  const checkout = await atTheCheckout('cash');
  checkout.lose({ path: /orders/, since: /orders$/ });
  await checkout.confirm();
  await pass(240);
  checkout.confirm(0);
  if (seconds > 0) await pass(seconds);
  jest.setSystemTime(Date.now() + 300_000);
  await pass(3);
  checkout.lose(null);
  await pass(10);
  expect([checkout.told(), checkout.orders()]).toEqual(['orderCreated', 1]);
});

test('whoever leaves the checkout while its prices are verified has ordered nothing', async () => {
  const checkout = await atTheCheckout('cash');
  const confirming = checkout.confirm();
  checkout.open('Profile');
  await confirming;
  expect([checkout.dialog(), checkout.orders(), checkout.cart().loadingOrder]).toEqual([undefined, 0, false]);
});

test('what is added while an order is sent stays in the cart, on the device, too', async () => {
  const checkout = await atTheCheckout('cash');
  await checkout.confirm(3);
  await checkout.add();
  await pass(10);
  expect(checkout.told()).toBe('orderCreated');
  await checkout.restart();
  expect(checkout.cart().prices.items).toMatchObject([{ quantity: 1, total: expect.any(Number) }]);
});
