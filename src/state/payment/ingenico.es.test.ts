import { atTheCheckout, followInvitation, losses, pass, waitForEnd } from '../../../test/checkout';

afterEach(() => jest.useRealTimers());

test.each<[string, keyof typeof losses, string, number]>([
  ['12', 'nothing', 'orderCreated', 1],
  ['12', 'the start’s answer', 'orderCreated', 1],
  ['12', 'the start’s answer, to a server on the way', 'orderCreated', 1],
  ['12', 'all for a minute', 'orderCreated', 1],
  ['12', 'all for good', 'unknown', 1],
  // The bank asks for a page, whose address is lost together with the answer.
  ['15', 'the start’s answer', 'Hubo un error al generar el pago con ····\u00A04444', 0],
])('a payment with card %s is told as the order has it, lost: %s', async (card, lost, told, paid) => {
  const checkout = await atTheCheckout(`ingenico${card}`);
  checkout.lose(losses[lost]);
  await checkout.confirm();
  await waitForEnd(checkout, lost);
  expect([checkout.told(), checkout.paidOrders()]).toEqual([told, paid]);
  expect(await followInvitation(checkout, 'ingenico12')).toBe(1);
});

test('whoever closes the app at the page of a card’s bank has paid nothing, and can order at once', async () => {
  const checkout = await atTheCheckout('ingenico15');
  await checkout.confirm();
  expect(checkout.route()).toBe('OnlinePayment');
  await checkout.restart();
  await pass(3);
  expect([checkout.told(), checkout.cart().loadingOrder]).toEqual([undefined, false]);
  expect(await followInvitation(checkout, 'ingenico12')).toBe(1);
  expect(checkout.orders()).toBe(1);
});
