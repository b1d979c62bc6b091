import { isGiftCardLine } from '@services/models/cart';
import type { RootState } from '../rootState';

const pointsFor = ({ settings }: RootState, amount: number) =>
  Math.max(0, Math.trunc(amount * (settings.orderSettings.pointsConvertFactor ?? 0)));

/** The whole points that paying the cart earns. */
export const pointsSelector = (state: RootState) => pointsFor(state, state.cart.prices.total);

/** The same with those that some products earn several times over. */
export const multipliedPointsSelector = (state: RootState) => {
  const { items, appliedPromos = [] } = state.cart.prices;
  if (!items.some(({ loyaltyMultiplier = 1 }) => loyaltyMultiplier > 1)) return pointsSelector(state);
  const earning = items
    .filter(line => !isGiftCardLine(line))
    .reduce((sum, { total, loyaltyMultiplier }) => sum + total * (loyaltyMultiplier ?? 1), 0);
  const discounts = appliedPromos.reduce((sum, { appliedCoupon }) => sum + (appliedCoupon?.value ?? 0), 0);
  return pointsFor(state, earning - discounts);
};
