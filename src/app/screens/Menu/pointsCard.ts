import { MIN_POINTS } from '@constants/loyalty';
import { build } from '@platform/build';
import { hasFreeDeliveryToday } from '@state/loyalties/levels';
import type { RootState } from '@state/rootState';
import { shouldShowLoyalty } from '@state/settings/switches';

/** What the menu says of points: to visitors, on a day of free delivery, or else how many there are. */
export type PointsCardVariant = 'guest' | 'freeDelivery' | 'points';

/** Nothing for who has next to none. */
export const pointsCardSelector = (state: RootState): PointsCardVariant | null => {
  const user = state.auth.currentUser;
  if (!shouldShowLoyalty()) return null;
  if (!user) return 'guest';
  if ((user.totalPoints || 0) < MIN_POINTS) return null;
  if (hasFreeDeliveryToday(state)) return 'freeDelivery';
  return build.ENABLE_CRUSTO_POINTS ? 'points' : null;
};
