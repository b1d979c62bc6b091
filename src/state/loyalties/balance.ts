import type { RootState } from '../rootState';

/** Returns the points that the customer can still spend: those that the cart doesn't use. */
export const unconfirmedPointsSelector = ({ auth, cart }: RootState) =>
  Math.max(0, (auth.currentUser?.totalPoints || 0) - (cart.prices.pointsSpent ?? 0));
