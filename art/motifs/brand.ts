import { palette } from '../palette';
import { widthOf, words } from '../words';

/** The ring's line runs at this radius, so that its outer edge lies at 21. */
const RADIUS = 16.5;
const HALF_OPENING = (35 * Math.PI) / 180;

const end = (turn: number) => `${24 + RADIUS * Math.cos(turn)} ${24 + RADIUS * Math.sin(turn)}`;

/** A ring of crust that reads as a C, with a basil leaf in its opening; on a grid of 48. */
export const mark = (ring: string = palette.basil500, leaf: string = palette.oceanGreen) =>
  `<path d="M${end(HALF_OPENING)}A${RADIUS} ${RADIUS} 0 1 1 ${end(-HALF_OPENING)}" stroke="${ring}" stroke-width="9" stroke-linecap="round"/>` +
  `<path d="M30.5 29C28.5 20.5 34 13.5 45.5 13.5 46 23.5 40.5 30.5 32.8 29.5L36.8 23.5z" fill="${leaf}"/>`;

const LETTERS = 24;

/** The mark with the name beside it, half as high. */
export const wordmark = (ring?: string, leaf?: string) =>
  `${mark(ring, leaf)}${words('crustova', { x: 56, y: 33, size: LETTERS * 1.3, color: ring ?? palette.basil500 })}`;

export const wordmarkWidth = 56 + widthOf('crustova', LETTERS * 1.3) + 2;
