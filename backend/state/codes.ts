import { couponsOf, giftCardsOf } from '../data/codes';
import type { Country } from '../schemas/sets';

/** Coupons, and gift cards with what is left on them. Whoever sells a gift card adds it here. */
export const createCodes = (country: Country) => ({
  coupons: couponsOf(country),
  giftCards: giftCardsOf(country),
});
