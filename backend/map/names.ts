/*
 * Places street names along roads as rotated SVG text. Lengths are compared in points, so the same
 * street may gain a name, or more of them, as the zoom level rises.
 */
import { widthOf, words } from '../../art/words';
import { colours } from './colours';
import { between, lengthOf } from './geometry';
import type { Pen } from './pen';
import { TILE_SIZE } from './projection';
import type { Street } from './streets';

const SIZE = 10.5;
/** The distance between two names along a road, in points. */
const APART = 340;

/** Draws street names along their streets. Long streets repeat their name, and streets that are too short have none. */
export function drawNames(streets: readonly Street[], pen: Pen, color: string = colours.name) {
  return streets.map(({ name, from, to }) => {
    if (!name) return '';
    const width = widthOf(name, SIZE);
    const room = pen.points(lengthOf({ from, to }));
    if (width > room * 0.8) return '';
    // A road of 1000 points gets 3 names, centred at 1/6, 1/2 and 5/6 of its length.
    const count = Math.max(Math.round(room / APART), 1);
    return Array.from({ length: count }, (_, index) => {
      const at = (index + 0.5) / count;
      const reach = width / 2 / room;
      // Both ends of the name are placed separately, so its angle follows the bent road at that
      // spot.
      const [one, other] = [between(from, to, at - reach), between(from, to, at + reach)].map(pen.place);
      if (!one || !other) return '';
      // Going from left to right keeps the letters from standing upside down.
      const [start, end] = one.x <= other.x ? [one, other] : [other, one];
      const middle = between(start, end, 0.5);
      // The margin keeps names that cross the tile's edge, so that each tile draws its part.
      const isOutside = [middle.x, middle.y].some(
        value => value < -width / 2 - SIZE || value > TILE_SIZE + width / 2 + SIZE,
      );
      if (isOutside) return '';
      const angle = (Math.atan2(end.y - start.y, end.x - start.x) * 180) / Math.PI;
      const letters = words(name, { x: 0, y: SIZE * 0.35, size: SIZE, color, anchor: 'middle' });
      return `<g transform="translate(${middle.x} ${middle.y})rotate(${angle})">${letters}</g>`;
    }).join('');
  });
}
