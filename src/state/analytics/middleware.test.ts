import type { Country } from '@constants/countries';
import type { CartLine } from '@services/models/cart';
import type { Order } from '@services/models/order';
import { inCountry } from '../../../test/country';
import { sampleCombo, sampleGiftCard } from '../../../test/samples';
import type { RootState } from '../rootState';

type Action = { type: string; payload?: unknown };

/** Returns what outside services receive for an action in the given state. */
const reported = (
  country: Country,
  action: Action,
  changed: (state: RootState) => Partial<RootState> = () => ({}),
) => {
  const told: unknown[][] = [];
  const tell =
    (kind: string) =>
    (...values: unknown[]) =>
      told.push([kind, ...values]);
  const { analyticsMiddleware, rootReducer } = inCountry(country, () => {
    const analytics = {
      logEvent: tell('event'),
      setUserProperty: tell('property'),
      logPurchase: tell('purchase'),
    };
    jest.doMock('@platform/analytics', () => ({ analytics }));
    return {
      ...(require('./middleware') as typeof import('./middleware')),
      ...(require('../rootReducer') as typeof import('../rootReducer')),
    };
  });
  const state = rootReducer(undefined, { type: 'start' });
  const next = jest.fn(() => 'passed on');
  const api = { getState: () => ({ ...state, ...changed(state) }), dispatch: jest.fn() };
  expect(analyticsMiddleware(api)(next)(action)).toBe('passed on');
  expect(next).toHaveBeenCalledWith(action);
  return told;
};

const pizza: CartLine = {
  menuableId: 3,
  menuableType: 'PizzaVariant',
  name: 'Pepperoni',
  category: 'byop',
  size: 'family',
  crust: 'thin',
  quantity: 2,
  total: 20000,
  typeProduct: 'menu',
};

const pizzaItem = {
  item_id: '3',
  item_name: 'Pepperoni',
  item_brand: 'KZ',
  item_category: 'byop',
  item_category2: 'menu',
  item_variant: 'family-thin',
  price: 20000,
  quantity: 2,
};

const combo = sampleCombo();

const comboItem = {
  item_id: '8',
  item_name: 'Dúo',
  item_brand: 'KZ',
  item_category: 'offer',
  item_category2: undefined,
  item_variant: 'Dúo',
  price: 15000,
  quantity: 1,
};

const giftCard = (giftCardId: number) =>
  sampleGiftCard({ giftCardId, amount: 5000, total: 4500, typeProduct: 'menu' });

const giftCardItem = (id: string) => ({
  item_id: id,
  item_name: 'Gift Card',
  item_brand: 'KZ',
  item_category: 'giftcard',
  item_category2: 'menu',
  item_variant: 'gift-5000',
  price: 5000,
  quantity: 1,
});

test('a screen view names the screen that is being left', () => {
  expect(reported('cl', { type: 'Navigation/NAVIGATE' })).toEqual([
    ['event', 'screen_view', { screen_class: 'InitialLoading', screen_name: 'InitialLoading' }],
  ]);
});

const half = { menuableId: 3, menuableType: 'Pizza', name: 'Pepperoni' };

const halved = { ...pizza, halves: { left: half, right: half } };

test.each<[string, CartLine[], CartLine[], unknown[]]>([
  [
    'a first line',
    [],
    [halved],
    [{ ...pizzaItem, item_category: 'pizza_by_halves', item_category2: 'cart' }],
  ],
  [
    'one more of a line',
    [combo, { ...pizza, quantity: 1 }],
    [combo, pizza],
    [{ ...pizzaItem, item_category2: 'cart' }],
  ],
  ['a gift card', [], [giftCard(1)], [{ ...giftCardItem('1'), item_category2: 'cart' }]],
  ['the same cart again', [pizza], [pizza], []],
  ['a line less', [combo, { ...pizza, quantity: 1 }], [pizza], []],
])('what a pricing adds to the cart is reported: %s', (_, before, items, added) => {
  const told = reported(
    'cl',
    { type: '@@CART/UPDATE_CART_PRICES_SUCCESS', payload: { items, total: 0, typeProduct: 'cart' } },
    ({ cart }) => ({ cart: { ...cart, prices: { items: before, total: 0 } } }),
  );
  expect(told.map(([, name, payload]) => [name, payload])).toEqual(
    added.map(item => ['add_to_cart', { currency: 'CLP', value: items.at(-1)?.total, items: [item] }]),
  );
});

test('a payment is reported to both sides, each in its currency, gift cards included', () => {
  const { typeProduct, ...orderedPizza } = pizza;
  const newOrder: Order = {
    id: 77,
    status: 'created',
    paymentMethod: 'powertranz',
    totalPrice: 46500,
    delivery: 2000,
    taxes: [{ description: 'ITBMS', value: 7, charge: 300 }],
    coupon: { code: 'PROMO10' },
    items: [orderedPizza, combo, giftCard(1), giftCard(2)],
  };
  const told = reported(
    'pa',
    {
      type: '@@PAYMENT/LOG_SUCCESSFUL_PAYMENT',
      payload: { items: [giftCard(1), combo, pizza, giftCard(2)], total: 44000 },
    },
    ({ order }) => ({ order: { ...order, newOrder } }),
  );
  const items = [pizzaItem, comboItem, giftCardItem('1'), giftCardItem('2')];
  const common = { currency: 'USD', value: 46500, coupon: 'PROMO10', items };
  expect(told).toEqual([
    [
      'purchase',
      46500,
      'PAB',
      {
        event: 'purchase',
        id: 'KZ',
        affiliation: 'KZ',
        coupon: 'PROMO10',
        tax: 0,
        shipping: 0,
        transactionId: 77,
        revenue: 46500,
        currency: 'PAB',
      },
    ],
    ['event', 'add_payment_info', { ...common, payment_type: 'powertranz' }],
    ['event', 'purchase', { ...common, transaction_id: '77', affiliation: 'KZ', shipping: 2000, tax: 300 }],
  ]);
});

test.each<[string, Action, unknown[][]]>([
  [
    'a chosen store',
    { type: '@@DELIVERY/SET_STORE', payload: { id: 7, name: 'Centro' } },
    [['property', 'store', 'Centro']],
  ],
  [
    'signing in',
    { type: '@@AUTH/LOGIN_SUCCESS', payload: { method: 'Google' } },
    [['event', 'login', { method: 'Google' }]],
  ],
  ['signing up', { type: '@@AUTH/SIGN_UP_SUCCESS' }, [['event', 'sign_up', { method: 'KZ' }]]],
  [
    'a checkout',
    { type: '@@ANALYTICS/BEGIN_CHECKOUT', payload: { items: [giftCard(1)], total: 4500 } },
    [['event', 'begin_checkout', { currency: 'CLP', value: 4500, coupon: '', items: [giftCardItem('1')] }]],
  ],
  [
    'a logged event',
    { type: '@@ANALYTICS/LOG_EVENT', payload: { eventName: 'open_gift_card', description: 'Opens' } },
    [['event', 'open_gift_card', { description: 'Opens' }]],
  ],
  [
    'a payment without an order',
    { type: '@@PAYMENT/LOG_SUCCESSFUL_PAYMENT', payload: { items: [], total: 1 } },
    [],
  ],
])('%s is reported as it can be, and the action goes on', (_, action, told) => {
  expect(reported('cl', action)).toEqual(told);
});
