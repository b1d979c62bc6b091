import { palette } from '../palette';
import { widthOf, words } from '../words';

/** The radius of the ring's line. Its outer edge is at 21. */
const RADIUS = 16.5;
/** Half of the ring's opening. The round ends extend beyond the line by 16 degrees, so 70 degrees remain open. */
const HALF_OPENING = (51 * Math.PI) / 180;

const end = (turn: number) => `${24 + RADIUS * Math.cos(turn)} ${24 + RADIUS * Math.sin(turn)}`;

/** A ring of crust that reads as a C, with a basil leaf in its opening; on a grid of 48. */
export const mark = (ring: string = palette.basil500, leaf: string = palette.oceanGreen) =>
  `<path d="M${end(HALF_OPENING)}A${RADIUS} ${RADIUS} 0 1 1 ${end(-HALF_OPENING)}" stroke="${ring}" stroke-width="9" stroke-linecap="round"/>` +
  `<path d="M31.2 29C28.7 20.9 34.9 15.2 46.1 15.4 46.8 25.4 41.4 31.9 33.1 30.6L39.9 21.9z" fill="${leaf}"/>`;

const LETTERS = 24;

/** The mark with the name beside it, half as high. */
export const wordmark = (ring?: string, leaf?: string) =>
  `${mark(ring, leaf)}${words('crustova', { x: 56, y: 33, size: LETTERS * 1.3, color: ring ?? palette.basil500 })}`;

export const wordmarkWidth = 56 + widthOf('crustova', LETTERS * 1.3) + 2;
