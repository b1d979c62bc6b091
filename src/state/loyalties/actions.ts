import type { Prices } from '@services/models/cart';
import type { User } from '@services/models/user';
import { loyaltiesSlice } from './slice';

export const getUnconfirmedPoints = ({ totalPoints }: User, { pointsSpent = 0 }: Prices) =>
  Math.max(0, (totalPoints || 0) - pointsSpent);

export const loyaltiesActions = {
  updateUnconfirmedPoints: loyaltiesSlice.actions.UPDATE_UNCONFIRMED_POINTS,
};
