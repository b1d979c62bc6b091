import type { PaymentMethodKey } from '@constants/payments';
import type { SavedCard } from '@services/models/account';
import type { Store } from '@services/models/store';
import { Platform } from 'react-native';
import { inCountry } from '../../../test/country';
import { sampleGiftCard, sampleLine, sampleSchedule } from '../../../test/samples';

const load = () => ({
  ...(require('../../../test/store') as typeof import('../../../test/store')),
  ...(require('../auth/slice') as typeof import('../auth/slice')),
  ...(require('../cart/slice') as typeof import('../cart/slice')),
  ...(require('../delivery/slice') as typeof import('../delivery/slice')),
  ...(require('./actions') as typeof import('./actions')),
  ...(require('./selectors') as typeof import('./selectors')),
});

const card: SavedCard = { id: 12, lastDigits: '4242', kind: 'Visa' };

/**
 * A customer with food in the cart and a chosen payment method, in a store that delivers and accepts the given methods.
 */
const choosing = (country: 'cl' | 'es', taken: PaymentMethodKey[], method: string, keys = {}) => {
  const app = inCountry(country, load, keys);
  const store = app.createTestStore();
  const change = {
    prices: (prices: object) =>
      app.cartFetches.UPDATE_CART_PRICES.success({ items: [sampleLine()], total: 2990, ...prices }),
    delivery: app.deliverySlice.actions.CONFIRM_CHOICE,
    store: (more: Partial<Store>) =>
      app.deliverySlice.actions.SET_STORE({ paymentMethods: taken, ...more } as Store),
    cards: app.authSlice.actions.UPDATE_CARDS,
  };
  store.dispatch(change.prices({}));
  store.dispatch(change.delivery({ deliveryType: 'kz_delivery' }));
  store.dispatch(change.store({}));
  store.dispatch(change.cards([card]));
  store.dispatch(app.paymentActions.updatePaymentMethod(method));
  return { store, change, chosen: () => app.paymentMethodSelector(store.getState())?.key };
};

type Change = ReturnType<typeof choosing>['change'];

test.each<[string, string, (change: Change) => ReturnType<Change[keyof Change]>]>([
  [
    'cash',
    'an order for later',
    ({ delivery }) => delivery({ deliveryTime: sampleSchedule('2026-12-24T12:00Z') }),
  ],
  ['cash', 'a gift card', ({ prices }) => prices({ items: [sampleGiftCard()] })],
  ['cash', 'a car point', ({ delivery }) => delivery({ deliveryType: 'ziduruvar' })],
  [
    'cash',
    'a coupon for another method',
    ({ prices }) => prices({ appliedPromos: [{ appliedCoupon: { paymentMethod: 'webpay' } }] }),
  ],
  [
    'cash',
    'a partner’s courier who would carry too much of it',
    ({ store }) => store({ externalDelivery: true, externalDeliveryCompany: 'pedidos_ya' }),
  ],
  ['webpay', 'another store', ({ store }) => store({ paymentMethods: ['cash'] })],
  ['oneclick12', 'another card, since its own is deleted', ({ cards }) => cards([{ ...card, id: 13 }])],
])('%s is chosen no more for %s', (method, _, make) => {
  const { store, change, chosen } = choosing('cl', ['cash', 'webpay', 'oneclick'], method);
  store.dispatch(change.prices({ total: 30_001 }));
  expect(chosen()).toBe(method);
  store.dispatch(make(change));
  expect(chosen()).toBeUndefined();
});

test.each([
  ['in a browser, to which its link finds no way back', 'web', undefined],
  ['on a phone', 'android', 'fpay'],
] as const)('the wallet %s', (_, system, offered) => {
  const platform = jest.replaceProperty(Platform, 'OS', system);
  const { chosen } = choosing('cl', ['fpay'], 'fpay', { LOCAL_SERVICES_URL: '' });
  expect(chosen()).toBe(offered);
  platform.restore();
});

test('a voucher stays chosen as long as the store takes cards, which it hangs on', () => {
  const { store, change, chosen } = choosing('es', ['ingenico'], 'ingenico_edenred');
  expect(chosen()).toBe('ingenico_edenred');
  store.dispatch(change.store({ paymentMethods: ['cash'] }));
  expect(chosen()).toBeUndefined();
});
