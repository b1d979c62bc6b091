/*
 * Checks how many points a cart earns and which points card the menu shows. Each case fills a new
 * store through the success actions of the fetches and then reads one selector, so reducers and
 * selectors are tested together.
 */
import { loyaltyCardVariants } from '@constants/loyalty';
import type { LoyaltyLevel } from '@services/models/loyalty';
import { setClock } from '@utils/clock';
import { sampleGiftCard, sampleLine, sampleUser } from '../../../test/samples';
import { createTestStore } from '../../../test/store';
import { authFetches } from '../auth/slice';
import { cartFetches } from '../cart/slice';
import { settingsFetches } from '../settings/slice';
import { userLoyaltyMenuCardSelector } from './levels';
import { pointsMultiplierProductsSelector } from './selectors';
import { loyaltiesFetches } from './slice';

const { FREE_DELIVERY, GUEST_CRUSTO_POINTS } = loyaltyCardVariants;

const twice = sampleLine({ total: 10, loyaltyMultiplier: 2 });
const once = sampleLine({ total: 2.5, loyaltyMultiplier: 1 });

// With a factor of 10, the two lines count as 10 × 2 + 2.5 = 22.5 and earn 225 points. A gift card
// in place of the second line leaves 20, thus 200, and a coupon of 2 leaves 20.5, thus 205.
test.each([
  ['no product earns more', { items: [once], total: 12.5 }, 125],
  ['one earns twice', { items: [twice, once], total: 12.5 }, 225],
  [
    'binary fractions fall short',
    { items: [sampleLine({ total: 10.1, loyaltyMultiplier: 2 }), sampleLine({ total: 2.4 })], total: 12.5 },
    226,
  ],
  ['a gift card earns nothing', { items: [twice, sampleGiftCard({ total: 2.5 })], total: 12.5 }, 200],
  [
    'a coupon counts',
    { items: [twice, once], total: 12.5, appliedPromos: [{ appliedCoupon: { value: 2 } }] },
    205,
  ],
  [
    'gift cards alone are sold without taxes',
    { items: [sampleGiftCard({ total: 12.5 })], total: 13.5, appliedTaxes: [{ charge: 1 }] },
    125,
  ],
])('what a cart earns where %s', (_, prices, totalWithMultiply) => {
  const store = createTestStore();
  store.dispatch(settingsFetches.GET_ORDER_SETTINGS.success({ pointsConvertFactor: 10 } as never));
  store.dispatch(cartFetches.UPDATE_CART_PRICES.success(prices as never));
  const earned = pointsMultiplierProductsSelector(store.getState());
  // The plain total is 125 in every case, because each cart costs 12.5 once the tax in the last
  // one is left out.
  expect(earned).toEqual({ totalNoMultiply: 125, totalWithMultiply });
});

describe('the points card in the menu', () => {
  // This is the only level in the store, so a customer of level 1 has no benefits to find.
  const silver = { level: 2, loyaltyBenefits: [{ freeDeliveryDays: ['monday'] }] } as LoyaltyLevel;

  // Keeps a case's fixed day from reaching later tests.
  afterEach(() => setClock());

  test.each([
    ['visitors on any day', null, '2026-03-02', GUEST_CRUSTO_POINTS],
    ['a customer whose level has free delivery on Mondays on a Monday', 2, '2026-03-02', FREE_DELIVERY],
    ['the same customer on a Tuesday', 2, '2026-03-03', null],
    ['one of another level on a Monday', 1, '2026-03-02', null],
  ])('tells %s', (_, loyaltyLevel, day, variant) => {
    // A time without a zone is read as local, so the weekday is right wherever the test runs. The
    // date alone would mean midnight UTC, which is still Sunday in America for the first date.
    setClock(() => new Date(`${day}T12:00:00`));
    const store = createTestStore();
    store.dispatch(loyaltiesFetches.GET_LOYALTY_LEVELS.success([silver]));
    // Without a level nobody is logged in, which the selector takes for a visitor.
    if (loyaltyLevel) store.dispatch(authFetches.USER_INFO.success(sampleUser({ loyaltyLevel })));
    expect(userLoyaltyMenuCardSelector(store.getState())).toBe(variant);
  });
});
