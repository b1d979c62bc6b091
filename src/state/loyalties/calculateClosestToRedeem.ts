import type { Reward } from '@services/models/loyalty';

/** Finds the first reward that the customer can't afford yet. If there is none, the last reward is returned. */
export const calculateClosestToRedeem = (rewards: readonly Reward[], points: number): Reward | undefined =>
  rewards.find(reward => reward.points > points) ?? rewards.at(-1);
