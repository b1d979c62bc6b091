import type { Prices } from '@services/models/cart';
import type { User } from '@services/models/user';
import type { RootState } from '../rootState';

/** The customer's points without those that the cart spends. */
export const getUnconfirmedPoints = (user: User | null, { pointsSpent = 0 }: Prices) =>
  Math.max(0, (user?.totalPoints || 0) - pointsSpent);

/** What the customer can still spend. It follows each change of the cart and of the customer's record. */
export const unconfirmedPointsSelector = ({ auth, cart }: RootState) =>
  getUnconfirmedPoints(auth.currentUser, cart.prices);
