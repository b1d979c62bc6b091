/*
 * Runs priceCart on whole carts, with the menu, offers, coupons and settings taken from the data
 * modules instead of mocks. termsIn gathers those terms for a country, and a test replaces just
 * the parts it is about, such as the coupon or the shopper. The small builders below make the
 * carts. The expected amounts therefore depend on the catalogue: a changed price there changes
 * them here too.
 */
import type { CartLine, OfferLine, ProductLine } from '../../wire/cartLines';
import type { Cart } from '../../wire/carts';
import type { Country } from '../../wire/sets';
import { couponsOf } from '../data/codes';
import { countryFacts } from '../data/countries';
import { offersOf, rulesOf } from '../data/offers';
import { ingredientsOf, productsOf } from '../data/products';
import { settingsOf } from '../data/settings';
import { storesOf } from '../data/stores';
import { menuOf } from './menu';
import { priceCart } from './pricing';
import type { PricingTerms } from './terms';

/**
 * `changes` is spread last and replaces whole fields, so a test that passes its own shopper must
 * give the level, points and benefits together.
 */
function termsIn(country: Country, changes: Partial<PricingTerms> = {}): PricingTerms {
  const catalogue = {
    products: productsOf(country),
    ingredients: ingredientsOf(country),
    offers: offersOf(country),
    rules: rulesOf(country),
  };
  const store = storesOf(country).find(({ id }) => id === 7);
  if (!store) throw new Error('Store 7 is missing');
  return {
    menu: menuOf(catalogue, store),
    facts: countryFacts[country],
    settings: settingsOf(country),
    words: { added: 'con', removed: 'sin' },
    redeemables: [
      { menuable_type: 'ComplementVariant', menuable_id: 6101, points: 150 },
      { menuable_type: 'PizzaVariant', menuable_id: 1201, points: 200 },
    ],
    shopper: { level: 0, points: 200, benefits: [] },
    ...changes,
  };
}

/**
 * An unknown code gives undefined, which priceCart treats as a cart without a coupon, so a wrong
 * code shows up as a missing discount or refusal.
 */
const coupon = (code: string, country: Country = 'cl') => couponsOf(country).find(one => one.code === code);

/**
 * Uses the same store 7 as termsIn. Delivery is charged unless something makes it free, because
 * the method isn't in_store.
 */
const delivered = (...items: CartLine[]): Cart => ({ store_id: 7, dispatch_method: 'kz_delivery', items });

const pizza = (menuable_id: number, more: Partial<ProductLine> = {}): ProductLine => ({
  menuable_type: 'PizzaVariant',
  menuable_id,
  quantity: 1,
  ...more,
});
const largeCola: ProductLine = { menuable_type: 'ComplementVariant', menuable_id: 6102, quantity: 1 };
const ham = { id: 31, name: 'Jamón', action: 'add', quantity: 1 } as const;
const shrimp = { id: 60, action: 'add' } as const;

test('a pizza with ham, halves, discounted wings and a coupon', () => {
  const cart = delivered(
    pizza(1203, { ingredients: [ham, { id: 30, action: 'remove' }] }),
    pizza(9003, {
      halves: {
        left: { menuable_type: 'PizzaVariant', menuable_id: 1203, ingredients: [ham] },
        right: { menuable_type: 'PizzaVariant', menuable_id: 1303 },
      },
    }),
    {
      menuable_type: 'Complement',
      menuable_id: 22,
      quantity: 2,
      side: { menuable_type: 'Complement', menuable_id: 25 },
    },
  );

  // The ham adds 1500 to a pizza of 12990, and leaving out an ingredient takes nothing off. The
  // lines make 14490 + 14740 + 9980 = 39210; less 10 %, which is 3921, and with 1500 for delivery,
  // 36789 is due.
  expect(priceCart(cart, termsIn('cl', { coupon: coupon('PROMO10') }))).toMatchObject({
    items: [
      {
        price: 14490,
        upselling_variant: { delta_price: 2000, menuable_id: 1205, crust: 'stuffed' },
      },
      { price: 14740, category: 'by_halves', size: 'family' },
      { price: 4990, subtotal: 11980, discount: 2000, total: 9980 },
    ],
    applied_promos: [{ applied_coupon: { code: 'PROMO10', value: 3921 } }],
    subtotal: 39210,
    discount: 3921,
    delivery: 1500,
    total: 36789,
  });
});

test('an offer adds its surcharges, and each extra once', () => {
  const combo: OfferLine = {
    offer_id: 30,
    offer_type: 'Combo',
    quantity: 1,
    group_products: [
      {
        offer_group_id: 301,
        menuable_type: 'PizzaVariant',
        menuable_id: 1203,
        ingredients: [{ ...ham, quantity: 2 }],
      },
      { offer_group_id: 302, menuable_type: 'ComplementVariant', menuable_id: 6102 },
      { offer_group_id: 303, menuable_type: 'Complement', menuable_id: 22 },
    ],
  };
  // The double ham adds 1500 once, and the wings have a surcharge of 2990: 13990 + 1500 + 2990 =
  // 18480. The products' own subtotals don't enter the price.
  expect(priceCart(delivered(combo), termsIn('cl')).items).toMatchObject([
    {
      min_price: 13990,
      price: 18480,
      group_products: [
        { subtotal: 12990, total: 14490, description: 'Con jamón' },
        { subtotal: 2490, total: 2490, variant_name: '1,5 L' },
        { subtotal: 4990, total: 7980 },
      ],
    },
  ]);
});

// Two portions are free on this pizza of 9990. A double and a single portion make three, so one is
// paid: 9990 + 1500 = 11490. The shrimp costs 2500 although a free portion is left.
test.each([
  ['two ordinary extras are free', [ham, { ...ham, id: 32 }], 9990],
  [
    'a double portion counts twice',
    [
      { ...ham, quantity: 2 },
      { ...ham, id: 32 },
    ],
    11490,
  ],
  ['premium ones are never free', [shrimp, ham], 12490],
])('on a pizza of one’s own %s', (_, ingredients, price) => {
  expect(priceCart(delivered(pizza(8003, { ingredients })), termsIn('cl')).subtotal).toBe(price);
});

test('a promotion counts for points as often as the menu says', () => {
  const promotion: OfferLine = {
    offer_id: 12,
    offer_type: 'Offer',
    quantity: 1,
    group_products: [{ offer_group_id: 121, menuable_type: 'PizzaVariant', menuable_id: 1201 }],
  };
  // The multiplier comes from the offer's record; an offer without one would get 1.
  expect(priceCart(delivered(promotion), termsIn('cl')).items).toMatchObject([{ loyalty_multiplier: 3 }]);
});

test('taxes are calculated after the coupon’s discount, to the cent', () => {
  const priced = priceCart(delivered(pizza(1203)), termsIn('pa', { coupon: coupon('PROMO10', 'pa') }));
  // 15.95, less 1.60; 7 % of 14.35 is 1.0045.
  expect(priced).toMatchObject({
    discount: 1.6,
    applied_taxes: [{ charge: 1 }],
    delivery: 1.5,
    total: 16.85,
  });
});

test('a gift card covers what it can, delivery included', () => {
  const cart = delivered(largeCola);
  const paidWith = (amount: number) =>
    priceCart(cart, termsIn('cl', { giftCard: { code: 'GF1', amount } })).total;
  // The cola and its delivery cost 2490 + 1500 = 3990. A card of 1000 leaves 2990, and one of
  // 50000 leaves 0, not a negative amount.
  expect([paidWith(1000), paidWith(50000)]).toEqual([2990, 0]);
});

test('a gift card is sold at its own price, without delivery', () => {
  const person = { name: 'Ana', email: 'ana@mail.com' };
  // The amount selects the card by its shown value of 20000, while the customer pays the selling
  // price of 15000. Delivery is free because the cart holds nothing but gift cards.
  const cart = delivered({ name: 'Gift Card', amount: 20000, buyer: person, receiver: person });
  expect(priceCart(cart, termsIn('cl'))).toMatchObject({ subtotal: 15000, delivery: 0, total: 15000 });
});

test('points pay for a product if there are enough, but not for its extras', () => {
  // One unit takes 150 of the shopper's 200 points; two would need 300. The pizza further down
  // takes exactly 200, which is still allowed, and its ham is paid with money.
  const paidWithPoints = (quantity: number) =>
    delivered({ ...largeCola, menuable_id: 6101, quantity, with_loyalty: true });
  expect(priceCart(paidWithPoints(1), termsIn('cl'))).toMatchObject({ subtotal: 0, points_spent: 150 });
  expect(() => priceCart(paidWithPoints(2), termsIn('cl'))).toThrow('1001');
  const withHam = delivered(pizza(1201, { with_loyalty: true, ingredients: [ham] }));
  expect(priceCart(withHam, termsIn('cl'))).toMatchObject({ subtotal: 1000, points_spent: 200 });
});

test('the drink of a cart rule is cheaper only beside its pizza', () => {
  const cola = { ...largeCola, rule_id: 4 };
  // The rule takes the cola from 2490 to 990. The applied rule is reported under applied_promos,
  // and rule_id comes back as null.
  expect(priceCart(delivered(pizza(1303), cola), termsIn('cl')).items[1]).toMatchObject({
    total: 990,
    applied_promos: [{ type: 'Rule', id: 4 }],
    rule_id: null,
  });
  expect(() => priceCart(delivered(cola), termsIn('cl'))).toThrow('1072');
});

test('a better pizza costs what it really adds, also beside a pizza that is cheaper today', () => {
  const cart = (id: number) => delivered(pizza(id, { ingredients: [ham] }));
  const shopper = {
    level: 3,
    points: 0,
    benefits: [{ category: 'pizza', discount: 50, products: [{ id: 12 }], pizza_size: 'medium' as const }],
  };
  const terms = termsIn('cl', { shopper });
  const [line] = priceCart(cart(1201), terms).items;
  const better = line && 'upselling_variant' in line ? line.upselling_variant : undefined;
  // Prices the cart again with the suggested pizza and compares the totals, so the test states no
  // amounts of its own. The benefit covers medium pizzas of product 12, and the ham is on both
  // pizzas, so both can affect the difference.
  const [upgraded] = priceCart(cart(better?.menuable_id ?? 0), terms).items;
  expect(better?.delta_price).toBe((upgraded?.total ?? 0) - (line?.total ?? 0));
});

test('a customer’s level makes a pizza, one extra and the delivery cheaper', () => {
  const shopper = {
    level: 2,
    points: 0,
    benefits: [
      { category: 'pizza', discount: 20, products: [{ id: 14 }], pizza_size: 'family' as const },
      { category: 'extra', discount: 100, products: [{ id: 51 }] },
      { category: 'delivery', discount: 100, products: [] },
    ],
  };
  const garlicSauces: ProductLine = { menuable_type: 'Complement', menuable_id: 51, quantity: 2 };
  // 20 % off 15990 gives 12792. Two sauces cost 1380, and the discount of 100 % covers one of
  // them, which leaves 690. With free delivery the total is 12792 + 690 = 13482.
  expect(priceCart(delivered(pizza(1403), garlicSauces), termsIn('cl', { shopper }))).toMatchObject({
    items: [{ total: 12792 }, { total: 690 }],
    total: 13482,
  });
});

test.each([
  ['PIZZA', [pizza(1201)], '1048'],
  ['PROMO3000', [pizza(1203)], '1058'],
])('coupon %s refuses a cart that it isn’t for', (code, items, refusal) => {
  // toThrow with a string looks for that code within the error's message.
  expect(() => priceCart(delivered(...items), termsIn('cl', { coupon: coupon(code) }))).toThrow(refusal);
});

test('the refusal lists products that are no longer on the menu', () => {
  const terms = termsIn('cl');
  const { menu } = terms;
  // Copies the menu without variant 1203, leaving the original map as it was. The cola is still
  // sold, so the refusal must list the pizza alone.
  const withoutPepperoni = {
    ...menu,
    variantsById: new Map([...menu.variantsById].filter(([id]) => id !== 1203)),
  };
  expect(() => priceCart(delivered(pizza(1203), largeCola), { ...terms, menu: withoutPepperoni })).toThrow(
    expect.objectContaining({
      record: expect.objectContaining({ message: { items: [{ menuable_id: 1203 }] } }),
    }),
  );
});
