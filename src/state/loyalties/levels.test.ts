/*
 * Checks the progress towards the loyalty levels and the choice of the reward to save for.
 */
import type { LoyaltyLevel, Reward } from '@services/models/loyalty';
import { calculateClosestToRedeem } from './calculateClosestToRedeem';
import { getLoyaltyLevelsProgress } from './levels';

const levels = [0, 100, 500, 1500].map((minPoints, level) => ({ level, minPoints }) as LoyaltyLevel);

// Progress counts from the previous level's threshold: 300 points are (300 − 100) / (500 − 100) =
// 50% of the way to level 2, and 1100 are (1100 − 500) / (1500 − 500) = 60% to level 3.
test.each([
  [0, { 2: 0, 3: 0 }],
  [100, { 2: 0, 3: 0 }],
  [300, { 2: 50, 3: 0 }],
  [1100, { 2: 100, 3: 60 }],
  [9999, { 2: 100, 3: 100 }],
])('%d points of experience reach so far', (points, progress) => {
  expect(getLoyaltyLevelsProgress(levels, points)).toEqual(progress);
});

test('levels that begin together are reached together', () => {
  // Equal thresholds leave no distance to divide by, so progress jumps from 0 to 100.
  const same = levels.map(level => ({ ...level, minPoints: 100 }));
  expect(getLoyaltyLevelsProgress(same, 99)).toEqual({ 2: 0, 3: 0 });
  expect(getLoyaltyLevelsProgress(same, 100)).toEqual({ 2: 100, 3: 100 });
});

// A reward that costs exactly 150 is affordable with 150 points, so the next one is wanted.
test.each([
  [0, 150],
  [150, 300],
  [900, 300],
])('who has %d points saves for the reward of %d', (points, wanted) => {
  const rewards = [150, 300].map(price => ({ points: price }) as Reward);
  expect(calculateClosestToRedeem(rewards, points)?.points).toBe(wanted);
});
