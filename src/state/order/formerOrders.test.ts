import { followOrders } from '@state/order/followOrder';
import { atTheCheckout, type Checkout, pass } from '../../../test/checkout';

afterEach(() => jest.useRealTimers());

/** The states of an earlier order whose result the customer doesn't know yet. */
const before = {
  'a cash order whose answer is lost': async () => {
    const checkout = await atTheCheckout('cash');
    checkout.lose({ path: /orders/, since: /orders$/ });
    await checkout.confirm();
    await pass(240);
    checkout.lose(null);
    return checkout;
  },
  'a cash order that takes minutes to be made': async () => {
    const checkout = await atTheCheckout('cash');
    checkout.slowDown('/orders', 150);
    await checkout.confirm();
    await pass(105);
    return checkout;
  },
  'a bank’s page that never came': async () => {
    const checkout = await atTheCheckout('webpay');
    checkout.lose({ path: /payments/, times: 1 });
    await checkout.confirm();
    return checkout;
  },
  'a bank’s page that was left': async () => {
    const checkout = await atTheCheckout('webpay');
    await checkout.confirm();
    checkout.leavePage();
    await pass(20);
    return checkout;
  },
  'a bank’s page whose order is gone': async () => {
    const checkout = await before['a bank’s page that was left']();
    checkout.reply('GET', '/orders/*', 500, { code: '1002', description: 'NOT_FOUND' });
    return checkout;
  },
  'a bank’s page that was left, and a second one that was refused': async () => {
    const checkout = await before['a bank’s page that was left']();
    await checkout.confirm();
    await checkout.press('refused');
    await pass(5);
    return checkout;
  },
  'a payment that the bank has refused': async () => {
    const checkout = await atTheCheckout('webpay');
    await checkout.confirm();
    await checkout.press('refused');
    await pass(5);
    return checkout;
  },
};

const changes = {
  nothing: () => {},
  'a dish more': (checkout: Checkout) => checkout.add(),
  'another tip': (checkout: Checkout) => checkout.setTip(700),
  'cash instead': (checkout: Checkout) => checkout.choose('cash'),
};

const [DONE, WARNED] = ['orderCreated', expect.stringContaining('Tu pago con Webpay sigue abierto')];

describe('the next confirmation, after', () => {
  test.each<
    [keyof typeof before, keyof typeof changes, told: unknown, orders: number, paid: number, left: number]
  >([
    ['a cash order whose answer is lost', 'nothing', DONE, 1, 0, 0],
    ['a cash order whose answer is lost', 'a dish more', DONE, 1, 0, 1],
    ['a cash order that takes minutes to be made', 'nothing', DONE, 1, 0, 0],
    ['a cash order that takes minutes to be made', 'a dish more', DONE, 1, 0, 1],
    ['a bank’s page that never came', 'nothing', DONE, 1, 1, 0],
    ['a bank’s page that never came', 'a dish more', DONE, 2, 1, 0],
    ['a bank’s page that never came', 'cash instead', DONE, 2, 0, 0],
    ['a bank’s page that was left', 'nothing', DONE, 1, 1, 0],
    ['a bank’s page that was left', 'a dish more', WARNED, 1, 0, 2],
    ['a bank’s page that was left', 'another tip', WARNED, 1, 0, 1],
    ['a bank’s page that was left', 'cash instead', WARNED, 1, 0, 1],
    ['a bank’s page that was left, and a second one that was refused', 'nothing', DONE, 1, 1, 0],
    ['a bank’s page that was left, and a second one that was refused', 'cash instead', WARNED, 1, 0, 1],
    ['a bank’s page whose order is gone', 'nothing', DONE, 2, 1, 0],
    ['a payment that the bank has refused', 'nothing', DONE, 2, 1, 0],
    ['a payment that the bank has refused', 'a dish more', DONE, 2, 1, 0],
  ])('%s, with %s', async (sent, change, ...expected) => {
    const checkout = await before[sent]();
    await changes[change](checkout);
    await checkout.confirm();
    if (checkout.route() === 'OnlinePayment') await checkout.press('paid');
    await pass(60);
    expect([
      checkout.told(),
      checkout.orders(),
      checkout.paidOrders(),
      checkout.cart().prices.items.length,
    ]).toEqual(expected);
    expect(checkout.reportedPurchases()).toBe(expected[0] === DONE ? 1 : 0);
  });
});

test('two windows that confirm the same cart within seconds make one order', async () => {
  const checkout = await atTheCheckout('cash');
  await checkout.confirm(3);
  await checkout.restart();
  checkout.choose('cash');
  await checkout.confirm();
  expect([checkout.told(), checkout.orders(), checkout.cart().prices.items]).toEqual([DONE, 1, []]);
});

test('whoever signs in after ordering as a guest is asked about the open payment', async () => {
  const checkout = await atTheCheckout('webpay');
  await checkout.becomeGuest('eva@mail.com');
  // Guests and customers may have different prices, which must be loaded first.
  await checkout.confirm(1);
  await checkout.confirm();
  checkout.leavePage();
  await checkout.signIn('ana@mail.com');
  await checkout.confirm(1);
  await checkout.confirm(1);
  expect([checkout.told(), checkout.orders()]).toEqual([WARNED, 1]);
});

test('whoever signs out while the wallet is open, and comes back, has paid the order', async () => {
  const checkout = await atTheCheckout('fpay');
  await checkout.confirm();
  await checkout.signOut();
  await checkout.press('paid');
  await checkout.signIn('ana@mail.com');
  await pass(5);
  expect([checkout.told(), checkout.paidOrders()]).toEqual([DONE, 1]);
});

test('whoever gives up an open payment for another way to pay still pays the same order', async () => {
  const checkout = await before['a bank’s page that was left']();
  checkout.choose('oneclick12');
  await checkout.confirm();
  expect(checkout.told()).toEqual(WARNED);
  checkout.answer('onAcceptDialog');
  await pass(15);
  expect([checkout.told(), checkout.orders(), checkout.paidOrders()]).toEqual([DONE, 1, 1]);
});

test('an order that was refused first and then paid on the same page isn’t sent a second time', async () => {
  const checkout = await atTheCheckout('webpay');
  await checkout.confirm();
  const [order] = checkout.ownOrders();
  if (order) order.payment_status = 'failed';
  checkout.leavePage();
  await pass(20);
  await checkout.press('paid', false);
  await checkout.confirm();
  expect([checkout.told(), checkout.orders(), checkout.cart().prices.items]).toEqual([DONE, 1, []]);
});

test.each([
  ['another meal', 'webpay', 2],
  ['another meal with a dish in common', 'fpay', 2],
  ['the same meal in cash', 'webpay', 1],
  ['the same meal in cash', 'fpay', 1],
])('whoever insists on %s, and then pays the first with %s', async (meal, method, orders) => {
  const checkout = await atTheCheckout(method);
  if (meal.includes('common')) await checkout.add();
  await checkout.confirm();
  if (method === 'webpay') checkout.leavePage();
  if (meal.startsWith('another')) await checkout.changeMeal();
  checkout.choose('cash');
  await checkout.confirm();
  checkout.answer('onAcceptDialog');
  await pass(3);
  await checkout.press('paid', method === 'fpay');
  await pass(20);
  expect([checkout.told(), checkout.orders(), checkout.cart().prices.items]).toEqual([DONE, orders, []]);
  expect(checkout.reportedPurchases()).toBe(orders);
});

test('a refusal that comes late doesn’t cover the next order while it can be undone', async () => {
  const checkout = await atTheCheckout('fpay');
  await checkout.confirm();
  checkout.choose('cash');
  await checkout.confirm();
  checkout.answer('onAcceptDialog');
  await pass(3);
  await checkout.press('refused');
  await pass(3);
  expect(checkout.told()).toBe('creatingOrder');
  checkout.timer()?.undo();
  await pass(10);
  expect(checkout.orders()).toBe(1);
});

test('whoever confirms another cart when the first order turns out well is told that it stays', async () => {
  const checkout = await before['a cash order whose answer is lost']();
  await checkout.changeMeal();
  await checkout.confirm();
  expect([checkout.told(), checkout.orders(), checkout.cart().prices.items.length]).toEqual([DONE, 1, 1]);
  checkout.closeDialog();
  expect(checkout.told()).toMatch('Sigue en tu carrito');
});

test('while the next order can be undone, an earlier one’s success covers nothing and takes nothing out', async () => {
  const checkout = await atTheCheckout('fpay');
  await checkout.add();
  await checkout.confirm();
  // Both have a dish in common.
  await checkout.changeMeal();
  const { quantity } = checkout.cart().prices;
  checkout.choose('cash');
  await checkout.confirm();
  checkout.answer('onAcceptDialog');
  await pass(3);
  await checkout.press('paid');
  await pass(2);
  expect([checkout.told(), checkout.cart().prices.quantity]).toEqual(['creatingOrder', quantity]);
  checkout.timer()?.undo();
  await pass(5);
  expect([checkout.told(), checkout.orders(), checkout.cart().prices.quantity]).toEqual([DONE, 1, quantity]);
});

test('a success that comes during the next order’s countdown is told after that order’s payment', async () => {
  const checkout = await atTheCheckout('fpay');
  await checkout.confirm();
  await checkout.changeMeal();
  checkout.choose('webpay');
  await checkout.confirm();
  checkout.answer('onAcceptDialog');
  await pass(3);
  await checkout.press('paid');
  await pass(15);
  expect([checkout.route(), checkout.told()]).toEqual(['OnlinePayment', undefined]);
  await checkout.press('paid');
  await pass(5);
  expect([checkout.told(), checkout.paidOrders()]).toEqual([DONE, 2]);
  checkout.closeDialog();
  expect(checkout.told()).toBe(DONE);
});

test('the page on which the second order is paid stays open when the first one turns out to be paid', async () => {
  const checkout = await atTheCheckout('webpay');
  await checkout.confirm();
  checkout.leavePage();
  const [first] = checkout.ownPayments();
  await checkout.changeMeal();
  await checkout.confirm();
  checkout.answer('onAcceptDialog');
  await pass(3);
  await checkout.press('paid', false, first);
  await pass(30);
  expect([checkout.route(), checkout.told()]).toEqual(['OnlinePayment', undefined]);
  await checkout.press('paid');
  await pass(20);
  expect([checkout.told(), checkout.paidOrders(), checkout.cart().prices.items]).toEqual([DONE, 2, []]);
  expect(checkout.reportedPurchases()).toBe(2);
});

test.each([
  ['that is paid at the door', 'cash', /orders$/, 'created'],
  ['whose money hasn’t been returned yet', 'oneclick12', /payments/, 'completed'],
] as const)(
  'an order %s isn’t told as a success if its store has cancelled it',
  async (_, method, since, paid) => {
    const checkout = await atTheCheckout(method);
    checkout.lose({ path: /orders/, since });
    await checkout.confirm();
    await pass(240);
    checkout.lose(null);
    for (const order of checkout.ownOrders())
      Object.assign(order, { status: 'canceled', payment_status: paid });
    checkout.closeDialog();
    await checkout.restart();
    const canceled = checkout.use(({ getState }) => getState().order.canceledOrder?.id);
    expect([checkout.told(), canceled]).toEqual([undefined, checkout.ownOrders()[0]?.id]);
    checkout.choose(method);
    await checkout.confirm();
    expect([checkout.told(), checkout.orders(), checkout.cart().prices.items]).toEqual([DONE, 2, []]);
  },
);

test('whoever never learnt of yesterday’s order gets today’s', async () => {
  const checkout = await before['a cash order whose answer is lost']();
  jest.setSystemTime(Date.now() + 24 * 3_600_000);
  checkout.setClockWrong(0);
  await checkout.confirm();
  expect([checkout.told(), checkout.orders()]).toEqual([DONE, 2]);
});

test('an order is found and paid though the device’s clock is corrected while it is being made', async () => {
  const checkout = await atTheCheckout('oneclick12');
  checkout.slowDown('/orders', 20);
  checkout.setClockWrong(-4);
  await checkout.confirm(15);
  checkout.setClockWrong(0);
  await pass(40);
  expect([checkout.told(), checkout.orders(), checkout.paidOrders()]).toEqual([DONE, 1, 1]);
});

test('a guest’s order is told though the app comes to the front before it knows its customer', async () => {
  const checkout = await atTheCheckout('cash');
  await checkout.becomeGuest('eva@mail.com');
  checkout.lose({ path: /orders/, since: /orders$/, isFromThere: true });
  await checkout.confirm(15);
  jest.setSystemTime(Date.now() + 20 * 60_000);
  checkout.setClockWrong(0);
  checkout.lose(null);
  await checkout.restart(() => checkout.use(({ dispatch }) => void dispatch(followOrders())));
  await pass(5);
  expect([checkout.told(), checkout.orders(), checkout.cart().prices.items]).toEqual([DONE, 1, []]);
});

test('an order isn’t asked for more often by those who return to the app more often', async () => {
  const checkout = await atTheCheckout('webpay');
  await checkout.confirm();
  checkout.leavePage();
  for (let returns = 0; returns < 5; returns += 1) {
    checkout.use(({ dispatch }) => void dispatch(followOrders()));
    await pass(2);
  }
  const calls = jest.mocked(globalThis.fetch).mock.calls;
  const before = calls.length;
  await pass(20);
  expect(calls.length - before).toBeLessThan(12);
});
