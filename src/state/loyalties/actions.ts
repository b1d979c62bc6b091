import type { Prices } from '@services/models/cart';
import type { User } from '@services/models/user';
import { sliceActions } from '../core/sliceActions';
import type { LoyaltiesState } from './reducer';
import { loyaltiesTypes } from './types';

const { set } = sliceActions<LoyaltiesState>();

export const getUnconfirmedPoints = ({ totalPoints }: User, { pointsSpent = 0 }: Prices) =>
  Math.max(0, (totalPoints || 0) - pointsSpent);

export const loyaltiesActions = {
  updateUnconfirmedPoints: (points: number) =>
    set(loyaltiesTypes.UPDATE_UNCONFIRMED_POINTS, 'unconfirmedPoints', points),
};
