import { type LoyaltyCardVariant, MIN_POINTS } from '@constants/loyalty';
import { crustoPointsEnabled } from '@constants/settings';
import { userLoyaltyMenuCardSelector } from '@state/loyalties/levels';
import type { RootState } from '@state/rootState';
import { shouldShowLoyalty } from '@state/settings/switches';

/** What the menu says of points. Where there is nothing to announce, it tells how many the customer has. */
export type PointsCardVariant = LoyaltyCardVariant | 'points';

/** Nothing for who has next to none. */
export const pointsCardSelector = (state: RootState): PointsCardVariant | null => {
  const user = state.auth.currentUser;
  if (!shouldShowLoyalty(state) || (user && (user.totalPoints || 0) < MIN_POINTS)) return null;
  return userLoyaltyMenuCardSelector(state) ?? (crustoPointsEnabled ? 'points' : null);
};
