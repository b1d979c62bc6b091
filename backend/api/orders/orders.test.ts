import type { OrderRecord, OrdersPage } from '../../../wire/orders';
import { countries } from '../../../wire/sets';
import { cola, pepperoni, startShopping } from '../../test/shopper';

const garden = { ...pepperoni, menuable_id: 1303 };

const giftCard = {
  name: 'Gift Card Crustova $20.000',
  price: 15000,
  amount: 20000,
  buyer_name: 'Tía Ana',
  buyer_email: 'ana@mail.com',
  receiver_name: 'Eva',
  receiver_email: 'eva@mail.com',
};

const combo = (...groups: object[]) => ({
  offer_items_attributes: [{ offer_id: 30, offer_type: 'Combo', quantity: 1, group_products: groups }],
});

describe('an order is refused', () => {
  test.each([
    ['below the minimum', [cola], {}, undefined, 1026],
    [
      'below the minimum with points',
      [cola, { ...cola, menuable_id: 6101, with_loyalty: true }],
      {},
      undefined,
      1045,
    ],
    ['by a closed store', [pepperoni], { store_id: 10 }, undefined, 1024],
    [
      'by a store that takes nothing for later',
      [pepperoni],
      { store_id: 11 },
      '2024-05-04T20:00-04:00',
      1074,
    ],
    ['for three days later', [pepperoni], {}, '2024-05-06T20:00-04:00', 1061],
    ['for a time at which nobody cooks', [pepperoni], { store_id: 12 }, '2024-05-04T09:00-04:00', 1062],
    ['for a time that has passed', [pepperoni], {}, '2024-05-03T13:00-04:00', 1062],
    ['with a product that has gone', [{ ...pepperoni, menuable_id: 9903 }], {}, undefined, 1011],
    ['with a code that doesn’t hold', [pepperoni], { coupon: { code: 'ERR1049' } }, undefined, 1049],
    ['in cash with a coupon for online payments', [pepperoni], { coupon: { code: 'WEB' } }, undefined, 1150],
    ['with half a combo', [], combo({ ...pepperoni, offer_group_id: 301 }), undefined, 1001],
    ['with a gift card for cash', [], { gift_card_items_attributes: [giftCard] }, undefined, 1001],
    ['for somebody else’s company', [pepperoni], { company_id: 9 }, undefined, 1002],
    ['with nothing in it', [], {}, undefined, 1001],
    ['with a line in the wrong case', [{ ...pepperoni, withLoyalty: true }], {}, undefined, 1001],
  ])('%s', async (_, lines, orderFields, time, code) => {
    const { order, get } = await startShopping();
    expect(await order(lines, orderFields, time)).toMatchObject({ body: { code } });
    expect(await get('/orders/last')).toMatchObject({ id: 8990 });
  });
});

test('a coupon can remove the minimum price for deliveries', async () => {
  const { placeOrder } = await startShopping();
  const order = await placeOrder([cola], { coupon: { code: 'GRATIS' }, payment_method: 'online' });
  expect(order).toMatchObject({ total_price: 0, payment_status: 'completed', status: 'created' });
});

test('an order advances with the clock, notifies the phone, and earns its points once', async () => {
  const { placeOrder, setClock, get, call, backend, me } = await startShopping('beto@mail.com');
  await call('PUT', '/users/add_device_token', { device_type: 'android', device_token: 'T1' });
  const { id, points_gained } = await placeOrder([pepperoni]);
  expect(await get('/orders/active_order')).toMatchObject({ id, status: 'created' });

  setClock(150);
  expect(await get('/orders/active')).toMatchObject([
    { id, status: 'in_transit', tracking_info: { queue_size: 1 } },
  ]);
  setClock(600);
  expect(await get('/orders/active')).toEqual([]);
  setClock(900);
  expect(await get('/orders')).toMatchObject({ page: [{ id, status: 'fulfilled' }], next_page: null });
  expect(me()).toMatchObject({ total_points: 4 + points_gained, total_exp_points: 4 + points_gained });

  const told: unknown[] = [];
  backend.push.listen('T1', ({ data }) => told.push(data));
  const steps = ['created', 'approved', 'cooking', 'prepared', 'in_transit', 'fulfilled'];
  expect(told).toMatchObject(steps.map(status => ({ type: 'tracking', status })));
});

test('a scheduled order starts as early as the store needs to prepare it', async () => {
  const { placeOrder, setClock, get } = await startShopping();
  const { id } = await placeOrder([pepperoni], {}, '2024-05-03T15:00-04:00');
  expect(await get(`/orders/${id}`)).toMatchObject({ status: 'creation_scheduled', for_later: true });
  setClock(74 * 60);
  expect(await get(`/orders/${id}`)).toMatchObject({ status: 'creation_scheduled' });
  setClock(75 * 60 + 20);
  expect(await get(`/orders/${id}`)).toMatchObject({ status: 'approved', for_later: true });
});

test('the lines of an order can be shown with their pictures', async () => {
  const { get } = await startShopping();
  const small = expect.stringMatching(/^http.*size=small$/);
  const picture = { category: 'photo', thumbnails: expect.objectContaining({ small }) };
  const pictures = expect.arrayContaining([expect.objectContaining(picture)]);
  expect(await get('/orders/8987')).toMatchObject({ for_later: false, offer_items: [{ pictures }] });
  expect(await get('/orders/8990')).toMatchObject({ items: [{ pictures }, { pictures }] });
});

test('an order that is scheduled within the waiting time is prepared at once', async () => {
  const { placeOrder } = await startShopping();
  expect(await placeOrder([pepperoni], {}, '2024-05-03T13:30-04:00')).toMatchObject({ status: 'created' });
});

test('points and gift cards that an order uses are deducted, and returned if the store cancels it', async () => {
  const { placeOrder, call, me, backend } = await startShopping();
  const { id, total_price } = await placeOrder(
    [pepperoni, { ...cola, menuable_id: 6101, with_loyalty: true }],
    { gift_card_code: 'GF123' },
  );
  const left = () => backend.scene('cl').world.codes.giftCards.find(({ code }) => code === 'GF123')?.amount;
  expect([total_price, left(), me().total_points]).toEqual([12990 + 1500 - 5000, 0, 1200 - 150]);

  await call('PATCH', `//control/data/orders/${id}`, { status: 'canceled' });
  expect([left(), me().total_points]).toEqual([5000, 1200]);
});

test('a gift card reaches its receiver once it is paid, and can be spent', async () => {
  const { placeOrder, work, get, call, backend } = await startShopping();
  const orderFields = {
    dispatch_method: 'in_store',
    payment_method: 'online',
    gift_card_items_attributes: [giftCard],
  };
  const { id, total_price } = await placeOrder([], orderFields);
  expect(total_price).toBe(15000);
  const { mail } = backend.scene('cl').world;
  expect(mail).toEqual([]);

  await work('POST', `/orders/${id}/payments/oneclick`, { card_id: '12' });
  expect(await get('/orders')).toHaveProperty('page.0', expect.objectContaining({ id, status: 'fulfilled' }));
  expect(mail).toMatchObject([
    { to: 'eva@mail.com', text: expect.stringContaining('De: Tía Ana.'), code: expect.stringMatching(/^GF/) },
  ]);
  const cart = { store_id: 7, dispatch_method: 'in_store', gift_card: mail[0]?.code, items: [pepperoni] };
  const priced = () => call('POST', '/shopping_carts/prices', { with_loyalties: false, shopping_cart: cart });
  expect((await priced()).body).toMatchObject({ total: 0, gift_card: { amount: 20000 } });
  backend.clock.set({ now: new Date('2024-11-04T13:00:00') });
  expect((await priced()).body).toMatchObject({ code: 1140 });
});

test('a line keeps the price of its rule, though the priced line names it only as a promotion', async () => {
  const { placeOrder, call } = await startShopping();
  const cart = { store_id: 7, dispatch_method: 'kz_delivery', items: [garden, { ...cola, rule_id: 4 }] };
  const { body } = await call('POST', '/shopping_carts/prices', {
    with_loyalties: false,
    shopping_cart: cart,
  });
  const { items, total } = body as { items: object[]; total: number };
  expect((await placeOrder(items)).total_price).toBe(total);
});

test('the log marks an order whose total differs from the one that the app showed', async () => {
  const { placeOrder, call, backend } = await startShopping();
  const cart = { store_id: 7, dispatch_method: 'kz_delivery', items: [pepperoni] };
  await call('POST', '/shopping_carts/prices', { with_loyalties: false, shopping_cart: cart });
  await placeOrder([pepperoni]);
  await placeOrder([pepperoni, cola]);
  expect(backend.log.list('cl', '/orders').map(({ marks }) => marks.length)).toEqual([0, 1]);
});

test('an invitation only works for the first order, and rewards the customer who sent it', async () => {
  const { placeOrder, order, backend } = await startShopping('beto@mail.com');
  const coupon = { code: 'ANA10' };
  await placeOrder([pepperoni], { coupon });
  const ana = backend.scene('cl').world.people.users.find(({ id }) => id === 501);
  expect(ana).toMatchObject({ used_code: 4, total_points: 1230 });
  expect(await order([pepperoni], { coupon })).toMatchObject({ status: 422, body: { code: 1068 } });
});

test('a first order without any code uses up the invitation too', async () => {
  const { placeOrder, order } = await startShopping('beto@mail.com');
  await placeOrder([pepperoni]);
  expect(await order([pepperoni], { coupon: { code: 'ANA10' } })).toMatchObject({ body: { code: 1068 } });
});

test('a delayed order waits until its status is changed, and then advances by itself', async () => {
  const { get, call, setClock } = await startShopping('carla@mail.com');
  setClock(900);
  expect(await get('/orders/active')).toMatchObject([{ id: 9001, status: 'kitchen_delay' }]);
  await call('PATCH', '//control/data/orders/9001', { status: 'in_transit' });
  setClock(900 + 121);
  expect(await get('/orders/9001')).toMatchObject({ status: 'fulfilled' });
});

test.each(countries)('in %s the active order’s receipt lists two taxes', async country => {
  const { get } = await startShopping('carla@mail.com', country);
  const [order] = (await get('/orders/active')) as OrderRecord[];
  const { taxes, items = [], delivery = 0, total_price } = order ?? {};
  expect(new Set(taxes?.map(({ description }) => description)).size).toBe(2);
  const rows = [...items.map(({ price }) => price), ...(taxes ?? []).map(({ charge }) => charge), delivery];
  expect(total_price).toBeCloseTo(rows.reduce((sum, row) => sum + row, 0));
});

test('customers can only see their own orders', async () => {
  const { call } = await startShopping('beto@mail.com');
  expect(await call('GET', '/orders/8990')).toMatchObject({ status: 404 });
  expect(await call('GET', '/orders/last')).toMatchObject({ status: 204 });
});

test.each(countries)('in %s there are three pages of past orders', async country => {
  const { get } = await startShopping('ana@mail.com', country);
  const pages = (await Promise.all([1, 2, 3].map(page => get(`/orders?page=${page}`)))) as OrdersPage[];
  expect(pages.map(({ page, next_page }) => [page.length, next_page])).toEqual([
    [10, 2],
    [10, 3],
    [3, null],
  ]);
});
