import type { Prices } from '@services/models/cart';
import type { User } from '@services/models/user';
import type { RootState } from '../rootState';

/** Returns the customer's points without those that the cart uses. */
export const getUnconfirmedPoints = (user: User | null, { pointsSpent = 0 }: Prices) =>
  Math.max(0, (user?.totalPoints || 0) - pointsSpent);

/** Returns the points that the customer can still spend. */
export const unconfirmedPointsSelector = ({ auth, cart }: RootState) =>
  getUnconfirmedPoints(auth.currentUser, cart.prices);
