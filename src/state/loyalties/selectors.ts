import { createSelector } from '@reduxjs/toolkit';
import { type CartLine, isGiftCardLine } from '@services/models/cart';
import { orderPriceSelector } from '../cart/totals';
import type { RootState } from '../rootState';

const selectPrices = ({ cart }: RootState) => cart.prices;
const selectFactor = ({ settings }: RootState) => settings.orderSettings.pointsConvertFactor ?? 0;

/**
 * Converts an amount to whole points. It rounds first, because sums of binary fractions can be slightly too low: (20.2
 * + 2.4) × 10 is less than 226.
 */
const pointsFor = (amount: number, factor: number) =>
  Math.max(0, Math.trunc(Number((amount * factor).toFixed(6))));

const calculateItemPoints = ({ total, loyaltyMultiplier }: CartLine) => total * (loyaltyMultiplier ?? 1);

/**
 * Returns the points for the cart's price, and the points that it really earns, because some products count several
 * times.
 */
export const pointsMultiplierProductsSelector = createSelector(
  [selectPrices, orderPriceSelector, selectFactor],
  ({ items, appliedPromos = [] }, price, factor) => {
    const totalNoMultiply = pointsFor(price, factor);
    if (!items.some(({ loyaltyMultiplier = 1 }) => loyaltyMultiplier > 1)) {
      return { totalNoMultiply, totalWithMultiply: totalNoMultiply };
    }
    const earning = items
      .filter(line => !isGiftCardLine(line))
      .reduce((sum, line) => sum + calculateItemPoints(line), 0);
    const discounts = appliedPromos.reduce((sum, { appliedCoupon }) => sum + (appliedCoupon?.value ?? 0), 0);
    return { totalNoMultiply, totalWithMultiply: pointsFor(earning - discounts, factor) };
  },
);
