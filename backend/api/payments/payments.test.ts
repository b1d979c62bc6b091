import { z } from 'zod';
import type { Country } from '../../../wire/sets';
import { sendForm } from '../../test/gateway';
import { pepperoni, startShopping } from '../../test/shopper';

const web = 'http://localhost:4011';

const ingenico = {
  urls: {
    accept_url: `${web}/accept`,
    cancel_url: `${web}/cancel`,
    exception_url: `${web}/exception`,
    decline_url: `${web}/exception`,
  },
  ingenico_parameters: {
    browser_color_depth: '24',
    browser_java_enabled: false,
    browser_language: 'es',
    browser_screen_width: 390,
    browser_screen_height: 844,
    browser_time_zone: -120,
    browser_user_agent: 'Mozilla/5.0',
  },
};

async function startPaying(country: Country, orderFields: object = {}) {
  const shopper = await startShopping('ana@mail.com', country);
  const { id } = await shopper.placeOrder([pepperoni, pepperoni], {
    payment_method: 'online',
    ...orderFields,
  });
  const path = `/orders/${id}/payments`;
  return {
    ...shopper,
    id,
    /** Starts a payment. Two gateways have a second version of this call, with its own address. */
    start: (gateway: string, body?: object) =>
      shopper.work(
        'POST',
        /webpay|create_oneclick/.test(gateway)
          ? `//${country}/api/v2${path}/${gateway}`
          : `${path}/${gateway}`,
        body,
      ),
    /** Presses a button on the page of the latest payment. */
    async press(end: string, card_number = '') {
      const payment = shopper.backend.scene(country).world.orders.payments.at(-1);
      const page = `/gateway/${payment?.gateway}/${payment?.id}`;
      const response = await sendForm(shopper.app, page, `end=${end}&card_number=${card_number}`);
      return response.headers.get('location') ?? (await response.text());
    },
  };
}

describe('at a gateway', () => {
  const card = { card_number: '4111111111111111', cvc: '123' };
  const newCard = { ...ingenico, create_card: false };
  const savedCard = { ...ingenico, card_id: '15' };

  test.each<[Country, string, object | undefined, string, string, string]>([
    ['cl', 'webpay', undefined, 'given_up', '/cancelled', 'cancelled'],
    ['cl', 'sodexo', undefined, 'paid', '/sodexo?referenceId=', 'completed'],
    ['cl', 'sodexo', undefined, 'refused', '/sodexo?referenceId=', 'failed'],
    ['cl', 'sodexo', undefined, 'broken', '/exception', 'failed'],
    ['gt', 'powertranz', card, 'paid', '/pay?token=', 'completed'],
    ['es', 'bizum', undefined, 'refused', '/pay?token=', 'failed'],
    ['es', 'paypal', undefined, 'paid', '/pay?token=', 'completed'],
    ['pt', 'apple_pay', undefined, 'paid', '/pay?token=', 'completed'],
    ['es', 'ingenico', newCard, 'paid', '/accept?orderID=', 'completed'],
    ['es', 'ingenico', newCard, 'refused', '/exception', 'failed'],
    ['pt', 'ingenico', newCard, 'insufficient_funds', '/accept?orderID=', 'unauthorized'],
    ['pt', 'ingenico/create_oneclick', savedCard, 'paid', '/accept?orderID=', 'completed'],
  ])('in %s %s %j: %s leads to %s, and the payment is %s', async (...example) => {
    const [country, gateway, body, end, address, payment_status] = example;
    const { start, press, result, get } = await startPaying(country);
    expect(await start(gateway, body)).toMatchObject({ status: 200 });
    const location = await press(end);
    expect(location.startsWith(`${web}${address}`) || location).toBe(true);
    expect(await get('/orders/last')).toMatchObject({ payment_status });
    const token = new URL(location).searchParams.get('token');
    if (token) expect((await result(token)).body).toEqual({ status: payment_status });
  });
});

test('an order whose payment was refused can be paid again, and only once', async () => {
  const { start, press, get, me } = await startPaying('cl', { coupon: { code: 'PROMO10' } });
  await start('oneclick', { card_id: '15' });
  expect(await get('/orders/last')).toMatchObject({ status: 'payment_failed', payment_status: 'failed' });
  await start('webpay');
  expect(await get('/orders/last')).toMatchObject({
    payment_status: 'created',
    last_retry: expect.any(String),
  });
  await press('paid');
  await press('paid');
  expect(await get('/orders/last')).toMatchObject({ status: 'created', payment_method: 'webpay_payment' });
  expect(await get('/users/used_coupons?page=1')).toHaveProperty('page.0.code', 'PROMO10');
  expect(me().total_points).toBe(1200);
  expect(await start('webpay')).toMatchObject({ status: 422, body: { code: 1030 } });
});

test('a card number that is refused fails the order’s payment', async () => {
  const { start, get } = await startPaying('cr');
  const answer = await start('powertranz', { card_number: '4000000000000002', cvc: '123' });
  expect(answer).toMatchObject({ status: 422, body: { code: 1060 } });
  expect(await get('/orders/last')).toMatchObject({ status: 'payment_failed', payment_status: 'failed' });
});

test('points that were spent elsewhere can’t pay a second order', async () => {
  const forPoints = { menuable_type: 'PizzaVariant', menuable_id: 1201, quantity: 1, with_loyalty: true };
  const { placeOrder, start, press, get, me } = await startPaying('cl', {
    items_attributes: [pepperoni, forPoints],
  });
  await start('webpay');
  await placeOrder([pepperoni, forPoints]);
  await press('paid');
  const [, unpaid] = z.array(z.looseObject({})).parse(await get('/orders/active'));
  expect(unpaid).toMatchObject({ status: 'payment_failed' });
  expect(me().total_points).toBe(0);
});

test('an order can’t be paid after its time limit, or with another country’s payment method', async () => {
  const { start, press, setClock, get } = await startPaying('cl');
  expect(await start('bizum')).toMatchObject({ status: 404 });
  await start('webpay');
  setClock(601);
  await press('paid');
  expect(await get('/orders/last')).toMatchObject({ status: 'failed', payment_status: 'failed' });
  expect(await start('webpay')).toMatchObject({ status: 422, body: { code: 1032 } });
});

test('a card isn’t charged for an order that was paid while the charge ran', async () => {
  const { start, press, get, backend } = await startPaying('cl');
  await start('webpay');
  backend.faults.add('cl', { method: 'POST', path: '/orders/*/payments/oneclick', job: { after_ms: 50 } });
  const charge = start('oneclick', { card_id: '12' });
  await new Promise(resolve => setTimeout(resolve, 10));
  await press('paid');
  expect(await charge).toMatchObject({ status: 422, body: { code: 1030 } });
  expect(await get('/orders/last')).toMatchObject({
    payment_status: 'completed',
    payment_method: 'webpay_payment',
  });
});

test('an order with a coupon for one payment method can’t be paid with another', async () => {
  const { start } = await startPaying('cl', { coupon: { code: 'WEB' } });
  expect(await start('sodexo')).toMatchObject({ status: 422, body: { code: 1032 } });
  expect(await start('webpay')).toMatchObject({ status: 200 });
});

test('a new card is kept when its payment is made, not when it is refused', async () => {
  const { start, press, get } = await startPaying('es');
  await start('ingenico', { ...ingenico, create_card: true });
  await press('refused', '5555555555554444');
  expect(await get('/users/cards')).toHaveLength(2);
  await start('ingenico', { ...ingenico, create_card: true });
  await press('paid', '5555555555554444');
  expect(Object(await get('/users/cards')).at(-1)).toMatchObject({ last_digits: '4444', kind: 'MasterCard' });
});

test.each([
  ['paid', 'confirm', 'completed'],
  ['refused', 'confirm', 'failed'],
  ['given_up', 'cancel', 'cancelled'],
])('the wallet’s "%s" comes back as %s, and the app hears %s', async (end, answer, status) => {
  const { start, press, work, id } = await startPaying('cl');
  await start('fpay');
  const [, link = '', reference] =
    /href="crustova:\/\/fpay\/(\w+)\?reference_id=([\w-]+)"/.exec(await press(end)) ?? [];
  expect(link).toBe(answer);
  const query = `reference_id=${reference}${answer === 'cancel' ? '&status=cancelled' : ''}`;
  const path = `/orders/${id}/payments/fpay/${answer === 'cancel' ? 'reject' : 'confirm'}?${query}`;
  expect((await work('GET', path)).body).toEqual({ status });
});

test.each([
  ['saved', 'error=false', 3],
  ['invalid', 'error=true&message=invalid%20card', 2],
  ['given_up', 'error=true&message=cancelled', 2],
])('a card inscription that ends as %s says %s', async (end, query, cards) => {
  const { call, app, get, backend } = await startShopping();
  await call('POST', '/users/cards/oneclick/init_inscription', {});
  await new Promise(resolve => setTimeout(resolve, 5));
  const token = backend.scene('cl').world.people.inscriptions[0]?.token;
  const first = await app.request(`/gateway/oneclick/inscription?TBK_TOKEN=${token}`);
  const form = first.headers.get('location') ?? '';
  expect(form).not.toContain('inscription');
  const last = await sendForm(app, form, `end=${end}&card_number=4111111111111111`);
  expect(last.headers.get('location')).toBe(`${web}/oneclick?${query}`);
  expect(await get('/users/cards')).toHaveLength(cards);
});
