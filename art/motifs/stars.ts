/*
 * Builds a rounded star as SVG text and reuses it, moved and shrunk by place, for a pair of stars
 * and for a customer's medal. A level picks its colours and star count from one table. That count
 * is then the key into a second table of positions, so the two must agree.
 */
import { palette } from '../palette';
import { place } from '../svg';

const outline =
  'M0-10C.9-10 1.3-9.3 1.7-8.5L3.2-5.2C3.5-4.5 4-4.2 4.7-4.1L8.4-3.5C10.2-3.2 10.6-1.9 9.4-.7L6.7 2C6.2 2.5 6 3.1 6.1 3.8L6.7 7.5C7 9.3 5.9 10.1 4.3 9.2L1 7.4C.3 7-.3 7-1 7.4L-4.3 9.2C-5.9 10.1-7 9.3-6.7 7.5L-6.1 3.8C-6 3.1-6.2 2.5-6.7 2L-9.4-.7C-10.6-1.9-10.2-3.2-8.4-3.5L-4.7-4.1C-4-4.2-3.5-4.5-3.2-5.2L-1.7-8.5C-1.3-9.3-.9-10 0-10z';

/** A rounded star, 20 wide around 0, 0. */
export const star = (color: string = palette.warning500) => `<path d="${outline}" fill="${color}"/>`;

/** A large star with a small one beside it, on a grid of 24. */
export const stars = (color: string) =>
  place(star(color), 10, 13.8, 0.82) + place(star(color), 19.3, 5.5, 0.42);

export const levels = {
  bronze: { stars: 1, rim: palette.loyaltyBronzeDark, face: palette.loyaltyBronze },
  silver: { stars: 2, rim: palette.loyaltySilverDark, face: palette.loyaltySilver },
  gold: { stars: 3, rim: palette.loyaltyGoldDark, face: palette.loyaltyGold },
} as const;

export type Level = keyof typeof levels;

/**
 * Fourteen equal circles centred 24.5 from the middle. Each reaches 24.5 + 5.5 = 30, which gives
 * the medal its width of 60 and its wavy edge.
 */
const scallops = Array.from({ length: 14 }, (_, i) => {
  const turn = (i / 14) * 2 * Math.PI;
  return `<circle cx="${(24.5 * Math.cos(turn)).toFixed(1)}" cy="${(24.5 * Math.sin(turn)).toFixed(1)}" r="5.5"/>`;
}).join('');

/**
 * Each entry is x, y and scale.
 */
const starSpots = {
  1: [[0, 0, 1.35]],
  2: [
    [-8.8, 0, 0.76],
    [8.8, 0, 0.76],
  ],
  3: [
    [-8, 5, 0.7],
    [8, 5, 0.7],
    [0, -7.5, 0.7],
  ],
} as const;

/** A medal for a customer's level, 60 wide around 0, 0. */
export function medal(level: Level) {
  const { stars: count, rim, face } = levels[level];
  return (
    `<g fill="${rim}"><circle r="26.5"/>${scallops}</g><circle r="20.5" fill="${face}"/>` +
    starSpots[count].map(([x, y, size]) => place(star(palette.white), x, y, size)).join('')
  );
}
