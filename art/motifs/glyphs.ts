import { palette } from '../palette';

/** Signs of food in one colour, on a grid of 24. */
export const flame = `<path d="M13 2c1 4 6.5 6.5 6.5 12.5a7.5 7.5 0 0 1-15 0C4.5 11 6.5 9 7.5 6.5 9 7.5 9.8 8.7 10 10c2.3-2 3.3-4.7 3-8z" fill="${palette.white}"/>`;

/** A pizza with one slice drawn out. */
export const portions = `<path fill-rule="evenodd" d="M11 4a9 9 0 1 0 9 9h-7.5a1.5 1.5 0 0 1-1.5-1.5zM7.5 8.3a1.6 1.6 0 1 0 0 3.2 1.6 1.6 0 0 0 0-3.2zM7.8 14.4a1.6 1.6 0 1 0 0 3.2 1.6 1.6 0 0 0 0-3.2zM14 15.2a1.6 1.6 0 1 0 0 3.2 1.6 1.6 0 0 0 0-3.2zM14 2.3a8 8 0 0 1 7.7 7.7H15a1 1 0 0 1-1-1zM17 5.3a1.4 1.4 0 1 0 0 2.8 1.4 1.4 0 0 0 0-2.8z" fill="${palette.white}"/>`;

/**
 * A slice of pizza in one colour, recognisable by the holes in its cheese. It is tilted, because a small upright one
 * looks like a radio signal.
 */
export const sliceGlyph = (color: string) =>
  `<g transform="translate(-2.6 0) rotate(28 12 12)"><path d="M4.4 6.2C8.8 3 15.2 3 19.6 6.2" stroke="${color}" stroke-width="3" stroke-linecap="round" fill="none"/>` +
  `<path fill-rule="evenodd" d="M4 8.9C8.6 5.8 15.4 5.8 20 8.9L13.1 22a1.2 1.2 0 0 1-2.1 0zM9.3 12.8a2 2 0 1 0 0-4 2 2 0 0 0 0 4zM13.9 16.3a1.9 1.9 0 1 0 0-3.8 1.9 1.9 0 0 0 0 3.8z" fill="${color}"/></g>`;

/** A paper bag with a chevron down: what is in it can be unfolded. */
export const bag =
  '<path d="M5 8h14l1 11a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2zM8.5 8V6.5a3.5 3.5 0 0 1 7 0V8M9 13l3 3 3-3"/>';
