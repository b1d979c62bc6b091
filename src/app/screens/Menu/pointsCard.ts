import { type LoyaltyCardVariant, MIN_POINTS } from '@constants/loyalty';
import { crustoPointsEnabled } from '@constants/settings';
import { userLoyaltyMenuCardSelector } from '@state/loyalties/levels';
import type { RootState } from '@state/rootState';
import { shouldShowLoyalty } from '@state/settings/switches';

/** What the menu's card about points shows. If there is no announcement, it is the customer's balance. */
export type PointsCardVariant = LoyaltyCardVariant | 'points';

/** Returns the card to show; null for customers with almost no points. */
export const pointsCardSelector = (state: RootState): PointsCardVariant | null => {
  const user = state.auth.currentUser;
  if (!shouldShowLoyalty(state) || (user && (user.totalPoints || 0) < MIN_POINTS)) return null;
  return userLoyaltyMenuCardSelector(state) ?? (crustoPointsEnabled ? 'points' : null);
};
