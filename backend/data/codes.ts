/*
 * Builds a country's sample coupons and gift cards. Codes and percentages are the same everywhere,
 * while amounts come from the country's prices and the online payment method from its facts.
 */
import type { Country } from '../../wire/sets';
import { countryFacts } from './countries';
import { locals } from './locals';
import type { Coupon, GiftCard } from './types';

export function couponsOf(country: Country): Coupon[] {
  const { amountOff, amountOffFrom } = locals[country].prices.codes;
  // Built anew by each call, so no two worlds share a coupon. `PROMO3000` keeps its code whatever
  // `amountOff` is, and `WEB` asks for `webpay` in `cl` but `ingenico` in `es`.
  return [
    { id: 3, code: 'PROMO10', kind: 'percentage', discount: 10 },
    { id: 4, code: 'PROMO3000', kind: 'amount', discount: amountOff, minimum_bill: amountOffFrom },
    {
      id: 5,
      code: 'GRATIS',
      kind: 'percentage',
      discount: 100,
      free_delivery: true,
      override_minimum_price: true,
    },
    {
      id: 6,
      code: 'WEB',
      kind: 'percentage',
      discount: 20,
      payment_method: countryFacts[country].onlineMethod,
    },
    { id: 7, code: 'PIZZA', kind: 'percentage', discount: 30, pizza_size: 'family' },
  ];
}

export function giftCardsOf(country: Country): GiftCard[] {
  const { smallGiftCard, hugeGiftCard } = locals[country].prices.codes;
  return [
    { code: 'GF123', amount: smallGiftCard },
    { code: 'GF500', amount: hugeGiftCard },
    { code: 'GF0', amount: 0 },
  ];
}
