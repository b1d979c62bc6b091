import type { Country } from '../../wire/sets';
import { couponsOf, giftCardsOf } from '../data/codes';

const DAY_MS = 24 * 60 * 60 * 1000;

/** For how many days the coupons of an advertisement hold. The others hold for good. */
const advertised: Record<string, number> = { PROMO10: 30, PROMO3000: 14, PIZZA: 7 };

function couponsFrom(country: Country, now: Date) {
  return couponsOf(country).map(coupon => {
    const days = advertised[coupon.code];
    if (!days) return coupon;
    return { ...coupon, expires_at: new Date(now.getTime() + days * DAY_MS).toISOString() };
  });
}

/** Coupons, and gift cards with what is left on them. Whoever sells a gift card adds it here. */
export const createCodes = (country: Country, now: Date) => ({
  coupons: couponsFrom(country, now),
  giftCards: giftCardsOf(country),
});
