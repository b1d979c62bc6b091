/*
 * Works out what a coupon takes off a cart and describes the applied coupon. couponDiscount first
 * checks the minimum bill, then lets coveredBy find the price that the coupon applies to, and
 * finally takes a percentage or a fixed amount of that. appliedCoupon only passes on the value it
 * is given, so the discount has to be calculated before.
 */
import type { AppliedCoupon, PricedLine } from '../../wire/pricedCarts';
import { refuse } from '../core/refusal';
import type { Coupon } from '../data/types';
import { percentOf } from './money';
import type { PricingTerms } from './terms';

const sum = (lines: readonly PricedLine[]) => lines.reduce((total, line) => total + line.total, 0);

/** Returns the price of the lines to which a coupon applies. */
function coveredBy({ pizza_size }: Coupon, lines: readonly PricedLine[]) {
  if (!pizza_size) return sum(lines);
  const pizzas = lines.filter(line => 'size' in line && line.size === pizza_size);
  if (pizzas.length === 0) {
    refuse(422, 1048, 'INVALID_CATEGORY_COUPON', { metadata: { category: 'pizza', variant: pizza_size } });
  }
  return sum(pizzas);
}

/** Returns the amount that a coupon takes off, or refuses a coupon that doesn't fit the cart. */
export function couponDiscount(coupon: Coupon, lines: readonly PricedLine[], { facts }: PricingTerms) {
  // The minimum is compared with the whole cart, even if the coupon covers just one pizza size. A
  // bill equal to the minimum is enough.
  if (coupon.minimum_bill !== undefined && sum(lines) < coupon.minimum_bill) {
    refuse(422, 1058, 'COUPON_WITH_MINIMUM_BILL', { metadata: { value: coupon.minimum_bill } });
  }
  const covered = coveredBy(coupon, lines);
  // A fixed amount can't exceed the covered price: 10 off pizzas that cost 8 takes off 8.
  return coupon.kind === 'percentage'
    ? percentOf(covered, coupon.discount, facts.decimals)
    : Math.min(coupon.discount, covered);
}

export const appliedCoupon = (coupon: Coupon, value: number): AppliedCoupon => ({
  type: 'Offer',
  id: coupon.id,
  applied_coupon: {
    id: coupon.id,
    code: coupon.code,
    value,
    payment_method: coupon.payment_method ?? null,
    override_minimum_price: coupon.override_minimum_price ?? false,
  },
});
