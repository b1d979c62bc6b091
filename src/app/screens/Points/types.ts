import type { Reward } from '@services/models/loyalty';

/** What both looks of the points tab get. */
export interface PointsLayoutProps {
  rewards: readonly Reward[];
  /** What the customer can spend. */
  userPoints: number;
  /** The same on its way there. */
  animatedPoints: number;
  /** Nothing can be redeemed while the cart is priced. */
  cartLoading: boolean;
  isRefreshing: boolean;
  onRefresh: () => unknown;
  onRedeem: (reward: Reward) => unknown;
}
