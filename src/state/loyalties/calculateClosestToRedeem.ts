import type { Reward } from '@services/models/loyalty';

/** What the customer saves for: the first reward that is still too dear. Who can have all is shown the last. */
export const calculateClosestToRedeem = (rewards: readonly Reward[], points: number): Reward | undefined =>
  rewards.find(reward => reward.points > points) ?? rewards.at(-1);
