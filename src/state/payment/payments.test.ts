import { AppState } from 'react-native';
import { atTheCheckout, followInvitation, losses, pass, waitForEnd } from '../../../test/checkout';

afterEach(() => jest.useRealTimers());

const FAILED = /^Hubo un error al generar el pago con /;

type Lost = keyof typeof losses;

describe('however much of a payment gets lost, nobody pays twice, and what is paid is never told as failed', () => {
  test.each<[string, Lost, string | RegExp, number, number]>([
    ['12', 'nothing', 'orderCreated', 1, 1],
    ['12', 'the start’s answer', 'orderCreated', 1, 1],
    ['12', 'the start’s answer, to a server on the way', 'orderCreated', 1, 1],
    ['12', 'one reading', 'orderCreated', 1, 1],
    ['12', 'all for a minute', 'orderCreated', 1, 1],
    ['12', 'all for good', 'unknown', 1, 1],
    ['15', 'nothing', FAILED, 0, 1],
    ['15', 'all for a minute', FAILED, 0, 1],
    ['15', 'all for good', 'unknown', 0, 1],
  ])('saved card %s, lost: %s', async (card, lost, told, paid, paidInTheEnd) => {
    const checkout = await atTheCheckout(`oneclick${card}`);
    checkout.lose(losses[lost]);
    await checkout.confirm();
    await waitForEnd(checkout, lost);
    expect([checkout.told(), checkout.paidOrders()]).toEqual([expect.stringMatching(told), paid]);
    expect(await followInvitation(checkout, 'oneclick12')).toBe(paidInTheEnd);
  });

  test.each<['paid' | 'refused' | 'given_up', Lost, string | RegExp | undefined, number, number]>([
    ['paid', 'nothing', 'orderCreated', 1, 1],
    ['paid', 'one reading', 'orderCreated', 1, 1],
    ['paid', 'all for a minute', 'orderCreated', 1, 1],
    ['paid', 'all for good', 'unknown', 1, 1],
    ['refused', 'all for a minute', FAILED, 0, 1],
    ['refused', 'all for good', 'unknown', 0, 1],
    ['given_up', 'nothing', undefined, 0, 1],
  ])('%s at the bank’s page, lost: %s', async (end, lost, told, paid, paidInTheEnd) => {
    const checkout = await atTheCheckout('webpay');
    await checkout.confirm();
    expect(checkout.route()).toBe('OnlinePayment');
    const loss = losses[lost];
    checkout.lose(loss && { ...loss, since: undefined });
    await checkout.press(end);
    await waitForEnd(checkout, lost);
    expect([checkout.told(), checkout.paidOrders()]).toEqual([told && expect.stringMatching(told), paid]);
    expect(await followInvitation(checkout, 'oneclick12')).toBe(paidInTheEnd);
  });

  test.each<['paid' | 'refused' | 'given_up', Lost, string | RegExp, number, number]>([
    ['paid', 'nothing', 'orderCreated', 1, 1],
    ['paid', 'all for a minute', 'orderCreated', 1, 1],
    ['refused', 'one reading', FAILED, 0, 1],
    ['given_up', 'nothing', FAILED, 0, 1],
  ])('%s in the wallet, lost: %s', async (end, lost, told, paid, paidInTheEnd) => {
    const checkout = await atTheCheckout('fpay');
    await checkout.confirm();
    const loss = losses[lost];
    checkout.lose(loss && { ...loss, since: undefined });
    await checkout.press(end);
    await waitForEnd(checkout, lost);
    expect([checkout.told(), checkout.paidOrders()]).toEqual([expect.stringMatching(told), paid]);
    expect(await followInvitation(checkout, 'oneclick12')).toBe(paidInTheEnd);
  });

  test.each(['webpay', 'fpay'])(
    'a start of %s without an answer has led nowhere: the same order is paid next',
    async method => {
      const checkout = await atTheCheckout(method);
      checkout.lose({ path: /payments/, times: 1 });
      await checkout.confirm();
      expect([checkout.told(), checkout.cart().loadingOrder]).toEqual([expect.stringMatching(FAILED), false]);
      expect(await followInvitation(checkout, method === 'webpay' ? method : 'oneclick12')).toBe(1);
      expect([checkout.told(), checkout.orders(), checkout.cart().prices.items]).toEqual([
        'orderCreated',
        1,
        [],
      ]);
    },
  );
});

test.each<['paid' | 'refused' | 'given_up', string, string | RegExp | undefined]>([
  ['paid', 'ActiveOrders', 'orderCreated'],
  ['refused', 'ActiveOrders', FAILED],
  ['given_up', 'Menu', undefined],
])('%s in another tab leads to %s', async (end, route, told) => {
  const checkout = await atTheCheckout('webpay');
  await checkout.confirm();
  await checkout.findEnd();
  expect(checkout.route()).toBe('OnlinePayment');
  await checkout.press(end, false);
  await checkout.findEnd();
  expect([checkout.route(), checkout.told()]).toEqual([route, told && expect.stringMatching(told)]);
});

test('a refusal is told once the customer has come back from the bank’s page, after an earlier try, too', async () => {
  const checkout = await atTheCheckout('webpay');
  await checkout.confirm();
  checkout.leavePage();
  await checkout.confirm();
  AppState.currentState = 'background';
  await checkout.press('refused', false);
  await checkout.findEnd();
  expect(checkout.route()).toBe('OnlinePayment');
  AppState.currentState = 'active';
  await checkout.findEnd();
  expect(checkout.told()).toMatch(FAILED);
});

test.each([
  ['given_up', 'payment_failed'],
  ['paid', 'created'],
] as const)('an order whose payment was %s isn’t told as waiting for it', async (end, status) => {
  const checkout = await atTheCheckout('webpay');
  await checkout.confirm();
  await checkout.press(end, false);
  // Some backends change the order's own status a little later.
  for (const order of checkout.ownOrders()) order.status = 'pending_online_payment';
  await checkout.findEnd();
  await pass(3);
  expect(checkout.shownOrders()).toMatchObject([{ status }]);
});

test.each([0, 3, 20])('the bank takes the money %s seconds after its page was left', async seconds => {
  const checkout = await atTheCheckout('webpay');
  await checkout.confirm();
  checkout.leavePage();
  await pass(seconds);
  await checkout.press('paid', false);
  await pass(3);
  expect([checkout.told(), checkout.cart().prices.items]).toEqual(['orderCreated', []]);
  expect(checkout.paidOrders()).toBe(1);
});

test('an order that was paid unseen isn’t sent a second time', async () => {
  const checkout = await atTheCheckout('webpay');
  await checkout.confirm();
  checkout.leavePage();
  await pass(150);
  await checkout.press('paid', false);
  await checkout.confirm();
  expect([checkout.told(), checkout.orders(), checkout.paidOrders()]).toEqual(['orderCreated', 1, 1]);
});

test('the backend is told how the wallet has ended, as soon as it can be reached', async () => {
  const checkout = await atTheCheckout('fpay');
  await checkout.confirm();
  checkout.lose({ path: /fpay/, isUnsent: true });
  await checkout.press('paid');
  await pass(40);
  checkout.lose(null);
  await pass(10);
  expect([checkout.told(), checkout.paidOrders()]).toEqual(['orderCreated', 1]);
});

test('the wallet’s return ends the payment that it is about', async () => {
  const checkout = await atTheCheckout('fpay');
  await checkout.confirm();
  const returned = await checkout.press('paid', false);
  await checkout.confirm();
  checkout.comeBack(returned);
  await pass(5);
  expect(checkout.paidOrders()).toBe(1);
  expect(checkout.told()).toBe('orderCreated');
});

test('what is put into the cart while its card is charged stays there', async () => {
  const checkout = await atTheCheckout('oneclick12');
  checkout.slowDown('/orders/*/payments/oneclick', 8);
  await checkout.confirm();
  await checkout.add();
  await pass(10);
  expect([checkout.told(), checkout.paidOrders()]).toEqual(['orderCreated', 1]);
  expect(checkout.cart().prices.items).toMatchObject([{ quantity: 1 }]);
});

test('a second window pays no order that the first is paying', async () => {
  const checkout = await atTheCheckout('oneclick12');
  checkout.slowDown('/orders/*/payments/oneclick', 20);
  await checkout.confirm();
  await checkout.restart();
  await checkout.confirm();
  await pass(20);
  expect([checkout.told(), checkout.orders(), checkout.payments()]).toEqual(['orderCreated', 1, 1]);
});

test.each(['cancel?reference_id=1', 'confirm?reference_id=1', 'confirm?reference_id[x]=1', 'cancel'])(
  'a link that no payment knows changes nothing while the wallet is open: %s',
  async link => {
    const checkout = await atTheCheckout('fpay');
    await checkout.confirm();
    checkout.comeBack(`crustova://fpay/${link}`);
    await pass(5);
    expect([checkout.told(), checkout.cart().loadingOrder]).toEqual([undefined, false]);
    await checkout.press('paid');
    await pass(5);
    expect([checkout.told(), checkout.paidOrders()]).toEqual(['orderCreated', 1]);
  },
);

test('the wallet’s return waits until it is known who has paid', async () => {
  const checkout = await atTheCheckout('fpay');
  await checkout.confirm();
  const returned = await checkout.press('paid', false);
  await checkout.restart(() => checkout.comeBack(returned));
  await pass(5);
  expect([checkout.told(), checkout.paidOrders()]).toEqual(['orderCreated', 1]);
});

test('a card that was deleted on another device is gone once it was refused', async () => {
  const checkout = await atTheCheckout('oneclick12');
  checkout.reply('GET', '/users/cards', 200, []);
  checkout.reply('POST', '/orders/*/payments/oneclick', 404, { code: 1002, description: 'NOT_FOUND' });
  await checkout.confirm();
  await pass(5);
  expect([checkout.told(), checkout.cards()]).toEqual([expect.stringMatching(FAILED), []]);
});

test('a wallet’s link that is opened again after a restart empties no new cart', async () => {
  const checkout = await atTheCheckout('fpay');
  await checkout.changeMeal();
  await checkout.confirm();
  const link = await checkout.press('paid');
  await pass(5);
  await checkout.changeMeal();
  await checkout.restart();
  checkout.comeBack(link);
  await pass(5);
  expect([checkout.told(), checkout.cart().prices.items.length]).toEqual([undefined, 1]);
});

test.each([
  ['ana@mail.com', 'orderCreated'],
  ['beto@mail.com', undefined],
])('after a change of customers, %s learns only of their own payment', async (email, told) => {
  const checkout = await atTheCheckout('webpay');
  await checkout.confirm();
  checkout.lose({ path: /orders/ });
  await checkout.press('paid');
  await pass(3);
  await checkout.signOut();
  await checkout.signIn(email);
  checkout.lose(null);
  await pass(130);
  expect(checkout.told()).toBe(told);
});
