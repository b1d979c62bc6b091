import type { Country } from '../../wire/sets';
import { couponsOf, giftCardsOf } from '../data/codes';

/** Coupons, and gift cards with what is left on them. Whoever sells a gift card adds it here. */
export const createCodes = (country: Country) => ({
  coupons: couponsOf(country),
  giftCards: giftCardsOf(country),
});
