/*
 * Checks the cart calls from outside, by sending requests to a started backend and comparing the
 * answers. The helpers build a cart from a few fixed lines and post it, either as a visitor or as
 * a customer who signs in first. The tests cover suggestions, codes, gift cards and points. They
 * share one backend, so a test that changes the clock or the data affects those after it unless it
 * resets them.
 */
import type { PricedCart } from '../../../wire/pricedCarts';
import { type Country, countries } from '../../../wire/sets';
import type { OptimizedCart } from '../../../wire/suggestions';
import { startBackend } from '../../test/client';

const { backend, call, signIn } = startBackend();

/**
 * These ids are variants, not products. Tests that need another size or pizza copy a line and
 * replace its id.
 */
const pepperoni = { menuable_type: 'PizzaVariant', menuable_id: 1203, quantity: 1 };
const garden = { menuable_type: 'PizzaVariant', menuable_id: 1303, quantity: 1 };
const cola = { menuable_type: 'ComplementVariant', menuable_id: 6102, quantity: 1 };

const receiver = { name: 'Leo', email: 'leo@mail.com' };

/**
 * The second argument adds to the cart or overrides its defaults, which is how the tests pass
 * their codes.
 */
const request = (items: object[], cart: object = {}) => ({
  with_loyalties: false,
  shopping_cart: { store_id: 7, dispatch_method: 'kz_delivery', items, ...cart },
});

/**
 * Asks as a visitor, without signing in. `askAs` below does the same for a customer.
 */
const ask = (name: string, items: object[], cart?: object, country?: Country) =>
  call('POST', `/shopping_carts/${name}`, request(items, cart), { country });

test.each(countries)('in %s a pizza and a cola become a cheaper combo', async country => {
  const apart = (await ask('prices', [pepperoni, cola], {}, country)).body as PricedCart;
  const combo = (await ask('cart_prices_optimizer', [pepperoni, cola], {}, country)).body as OptimizedCart;
  // `optimized_items` holds the lines that the combo takes the place of, while `items` holds the
  // cart after the exchange.
  expect(combo.optimized_items?.map(({ menuable_id }) => menuable_id)).toEqual([1203, 6102]);
  expect(combo.items).toMatchObject([{ offer_id: 30, quantity: 1 }]);
  expect(combo.total).toBeLessThan(apart.total);
});

test('a combo isn’t suggested if it would take away the pizza that the coupon needs', async () => {
  const coupon = { coupon: 'PIZZA' };
  // The discount is 30% of the pizza's 12990, which is 3897. Moving the pizza into the combo would
  // lose it, so the cart must stay as it is.
  expect(await ask('cart_prices_optimizer', [pepperoni, cola], coupon)).toMatchObject({
    status: 200,
    body: { optimized_items: [], discount: 3897 },
  });
  expect(await ask('offer_completions', [pepperoni], coupon)).toMatchObject({ status: 200, body: [] });
});

// The silver offer and the drink for points are already in the cart and must not get in the way of
// the suggestions.
test('each promotion that saves money is suggested, whatever else is in the cart', async () => {
  const forSilver = {
    offer_id: 105,
    offer_type: 'Offer',
    quantity: 1,
    group_products: [
      { ...pepperoni, menuable_id: 1201, offer_group_id: 1051 },
      { menuable_type: 'Complement', menuable_id: 41, offer_group_id: 1052 },
    ],
  };
  // A line is paid with points only if it says so itself and the request allows it with
  // `with_loyalties`.
  const forPoints = { ...cola, menuable_id: 6101, with_loyalty: true };
  const body = { ...request([pepperoni, garden, cola, forSilver, forPoints]), with_loyalties: true };
  const question = { name: 'suggestive_promos', country: 'es' } as const;
  // The list must match in length and order, with the larger saving first. The suggestions are
  // independent of each other: both count on the same pizza 1203.
  expect(await askAs('ana@mail.com', 'u-501', body, question)).toMatchObject({
    status: 200,
    body: [
      { id: 102, saving: 8.95, matched_items: [{ menuable_id: 1203 }, { menuable_id: 1303 }] },
      { id: 30, saving: 2.5, matched_items: [{ menuable_id: 1203 }, { menuable_id: 6102 }] },
    ],
  });
});

// The added ham has to come back with the matched pizza, or completing the combo would lose the
// customer's changes.
test('a pizza alone lacks the drink of the combo', async () => {
  const ham = { id: 31, name: 'Jamón', action: 'add', quantity: 1 };
  const { body } = await ask('offer_completions', [{ ...pepperoni, ingredients: [ham] }]);
  expect(body).toMatchObject([
    {
      offer: { id: 30 },
      used_groups: [
        { offer_group: { id: 301 }, matching_items: [{ menuable_id: 1203, ingredients: [ham] }] },
      ],
      remaining_group: {
        group: { id: 302 },
        matching_items: [{ menuable_id: 6102 }, { menuable_id: 64 }, { menuable_id: 63 }],
      },
      remaining_price: 1000,
    },
  ]);
});

// Status 204 means that there is nothing to offer: either a line already carries the rule's id, or
// the pizza that the rule needs is missing.
test('a cart rule is offered once, and only beside its pizza', async () => {
  expect((await ask('cart_rule', [garden])).body).toMatchObject({
    id: 4,
    product: 'Cola 1,5 L',
    price: 990,
    original_price: 2490,
  });
  expect((await ask('cart_rule', [garden, { ...cola, rule_id: 4 }])).status).toBe(204);
  expect((await ask('cart_rule', [pepperoni])).status).toBe(204);
});

test('cross-selling leaves out what is in the cart', async () => {
  // The cart holds the cola's variant 6102, yet the answer lists products. The second case shows
  // that the variant is traced back to its product 61.
  expect((await ask('promoted_products', [pepperoni])).body).toEqual([{ id: 61 }, { id: 41 }]);
  expect((await ask('promoted_products', [cola])).body).toEqual([{ id: 41 }]);
});

// The first row is refused with 400 because the two codes can't go together, whatever they are.
// The others fail when the code is looked up. The codes with ERR name the refusal they want, and
// PROMO10 does exist, but as a coupon and not as a gift card.
test.each([
  [{ coupon: 'PROMO10', gift_card: 'GF123' }, 400, 1085],
  [{ gift_card: 'PROMO10' }, 422, 1139],
  [{ coupon: '' }, 422, 1040],
  [{ coupon: 'NADA' }, 422, 1040],
  [{ coupon: 'ERR1049' }, 422, 1049],
  [{ gift_card: 'GFERR1140' }, 422, 1140],
  [{ gift_card: 'GF0' }, 422, 1141],
])('the code in %j is refused', async (codes, status, code) => {
  expect(await ask('prices', [pepperoni], codes)).toMatchObject({ status, body: { code } });
});

// The card's 5000 come off the whole amount and not just the pizza: 12990 + 1500 - 5000 = 9490.
// The answer spells the code as it is stored.
test('a gift card’s code also works in small letters, which the app sends as a coupon', async () => {
  expect((await ask('prices', [pepperoni], { coupon: 'gf123' })).body).toMatchObject({
    total: 12990 + 1500 - 5000,
    gift_card: { code: 'GF123', amount: 5000 },
  });
});

describe('with a gift card among the lines', () => {
  const present = { name: 'Gift Card', amount: 20000, buyer: { name: 'Eva' }, receiver };

  // The buyer has just a name here, and a price is given all the same. The card of 20000 costs
  // 15000.
  test('a visitor needs no e-mail yet', async () => {
    expect(await ask('prices', [present])).toMatchObject({ status: 200, body: { total: 15000 } });
  });

  // Asking for prices reports the conflict. The suggestion drops the code before pricing, so its
  // total is the same 15000 as without one.
  test.each([
    [{ coupon: 'PROMO10' }, 1085],
    [{ gift_card: 'GF123' }, 1143],
  ])('%j is refused, but a suggestion leaves it out', async (code, refusal) => {
    expect((await ask('prices', [present], code)).body).toMatchObject({ code: refusal });
    const suggested = await ask('cart_prices_optimizer', [present], code);
    expect(suggested).toMatchObject({ status: 200, body: { optimized_items: [], total: 15000 } });
  });
});

test('an expired coupon is refused, with its last day', async () => {
  // The reset comes before the clock is set, so that the coupon's dates don't stem from an earlier
  // test.
  backend.reset();
  backend.setClock({ now: new Date('2024-05-03T13:00:00Z') });
  expect(await ask('prices', [pepperoni], { coupon: 'PROMO10' })).toMatchObject({ status: 200 });
  backend.setClock({ now: new Date('2024-06-03T13:00:00Z') });
  // The last day is 30 days after the first clock setting, 3 May. Moving the clock to June must
  // not move the expiry along.
  expect((await ask('prices', [pepperoni], { coupon: 'PROMO10' })).body).toMatchObject({
    code: 1049,
    metadata: { expiryDate: expect.stringMatching(/^2024-06-02T13:00/) },
  });
  // Later tests would otherwise go on with the data of this one.
  backend.reset();
});

// The coupon also lifts the minimum price, since a total of zero could never reach one.
test('a free order costs nothing, delivery included', async () => {
  expect((await ask('prices', [pepperoni], { coupon: 'GRATIS' })).body).toMatchObject({
    delivery: 0,
    total: 0,
    applied_promos: [{ applied_coupon: { override_minimum_price: true } }],
  });
});

// Codes aren't looked up for an empty cart, so even one that needs a minimum can't cause a
// refusal.
test('an empty cart costs nothing, whatever code it carries', async () => {
  expect((await ask('prices', [], { coupon: 'PROMO3000' })).body).toMatchObject({ items: [], total: 0 });
});

// The index counts from zero, so `items[1]` is the pizza, the second line.
test('the refusal of an unknown key says where the key is', async () => {
  const { status, body } = await ask('prices', [cola, { ...pepperoni, productMenuableId: 12 }]);
  expect(status).toBe(400);
  expect(body).toMatchObject({ message: 'shopping_cart.items[1].productMenuableId: unknown key' });
});

/**
 * Signs in and posts a complete body. It is declared after its first use, which works because the
 * tests run once the whole module has been evaluated.
 */
const askAs = async (
  email: string,
  userId: string,
  body: object,
  { name = 'prices', country }: { name?: string; country?: Country } = {},
) => {
  const headers = { ...(await signIn(email, { country })), 'x-userid': userId };
  return call('POST', `/shopping_carts/${name}`, body, { country, headers });
};

// Ana's own code is refused as her own, although she has ordered before as well: that check comes
// first. For Beto the code works in small letters and takes 20% off 12990, which is 2598.
test.each([
  ['beto@mail.com', 'u-502', 'ana10', 200, { discount: 2598 }],
  ['ana@mail.com', 'u-501', 'ANA10', 422, { code: 1073 }],
  ['ana@mail.com', 'u-501', 'BETO10', 422, { code: 1068 }],
])('%s (%s) with the invitation %s', async (email, userId, coupon, status, body) => {
  expect(await askAs(email, userId, request([pepperoni], { coupon }))).toMatchObject({ status, body });
});

test('a silver customer pays with points, and gets the level’s benefits for Mondays', async () => {
  // A time without a zone is read as local time, so it is Monday, 6 May, wherever the test runs.
  backend.clock.set({ now: new Date('2024-05-06T13:00:00') });
  const sea = { ...pepperoni, menuable_id: 1403 };
  const cart = request([sea, { ...cola, menuable_id: 6101, with_loyalty: true }]);
  const { body } = await askAs('ana@mail.com', 'u-501', { ...cart, with_loyalties: true });
  // The drink costs 150 points and adds no money, so the subtotal is the sea pizza's alone.
  // Delivery is free.
  expect(body).toMatchObject({ subtotal: 12792, delivery: 0, total: 12792, points_spent: 150 });
});
