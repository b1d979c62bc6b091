import { atTheCheckout, type Checkout, pass } from '../../../test/checkout';

beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation();
});

afterEach(async () => {
  await pass(60);
  jest.useRealTimers();
});

const customers = { 'a customer': undefined, 'a guest': 'eva@mail.com' } as const;

/** How long after "Confirmar" the backend refuses the token, in seconds. */
const moments = {
  'before “Confirmar”': 0,
  'before the order is sent': 5,
  'while the order is made': 12,
  'when the order is there': 20,
} as const;

const keys = <Key extends string>(record: Record<Key, unknown>) => Object.keys(record) as Key[];

const cases = keys(customers).flatMap(who =>
  keys(moments).flatMap(moment =>
    (['cash', 'webpay'] as const).map(method => [who, moment, method] as const),
  ),
);

/** Replaces the customer by a guest who has a token and a full cart, but hasn't ordered anything yet. */
const becomeKnownGuest = async (checkout: Checkout, email: string, method: string) => {
  await checkout.signOut();
  await checkout.becomeGuest(email);
  await checkout.restart();
  await checkout.add(8);
  checkout.choose(method);
  await checkout.pressConfirm(3);
  checkout.timer()?.undo();
  await pass(2);
};

test.each(cases)('%s whose token is refused %s orders once: %s', async (who, moment, method) => {
  const checkout = await atTheCheckout(method);
  const guest = customers[who];
  if (guest) await becomeKnownGuest(checkout, guest, method);
  checkout.slowDown('/orders', 6);

  if (moments[moment] === 0) checkout.refuseTokens();
  await checkout.pressConfirm(moments[moment]);
  if (moments[moment] > 0) checkout.refuseTokens();
  await pass(20);
  // A guest may have to press again, because only the next order gets a new token.
  if (guest && checkout.told() !== 'orderCreated' && checkout.route() !== 'OnlinePayment') {
    expect(checkout.cart().prices.quantity).toBe(8);
    checkout.closeDialog();
    await checkout.pressConfirm(20);
  }
  if (method === 'webpay') await checkout.press('paid');
  await pass(10);

  expect([checkout.told(), checkout.cart().prices.items]).toEqual(['orderCreated', []]);
  expect(method === 'cash' ? checkout.orders() : checkout.paidOrders()).toBe(1);
});

test('a customer whose session ends before the order is sent signs in again, and orders the same', async () => {
  const checkout = await atTheCheckout('cash');
  const total = checkout.total();
  await checkout.pressConfirm(5);
  checkout.refuseTokens();
  checkout.reply('POST', '/directory/GetTokensFromRefreshToken', 400, { __type: 'NotAuthorizedException' });
  await pass(10);
  expect([checkout.route(), checkout.told(), checkout.orders()]).toEqual(['Login', undefined, 0]);
  await checkout.signIn('ana@mail.com');
  expect([checkout.route(), checkout.total()]).toEqual(['Cart', total]);
  await checkout.pressConfirm(20);
  expect([checkout.told(), checkout.orders()]).toEqual(['orderCreated', 1]);
});

test('a customer whose session has ended long before opens the app, and orders as a guest', async () => {
  const checkout = await atTheCheckout('cash');
  checkout.refuseTokens();
  checkout.reply('POST', '/directory/GetTokensFromRefreshToken', 400, { __type: 'NotAuthorizedException' });
  await checkout.restart();
  await checkout.pressConfirm(0);
  expect([checkout.route(), checkout.orders()]).toEqual(['GuestInformation', 0]);
});
