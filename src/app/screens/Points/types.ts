import type { Reward } from '@services/models/loyalty';

/** The properties that both layouts of the points screen receive. */
export interface PointsLayoutProps {
  rewards: readonly Reward[];
  /** The points that the customer can spend. */
  userPoints: number;
  /** The displayed number, which counts up to `userPoints`. */
  animatedPoints: number;
  /** Whether the cart is being priced, so that nothing can be bought. */
  cartLoading: boolean;
  isRefreshing: boolean;
  onRefresh: () => unknown;
  onRedeem: (reward: Reward) => unknown;
}
