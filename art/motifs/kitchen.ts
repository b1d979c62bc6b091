/*
 * Builds SVG fragments of kitchen things, drawn around 0, 0, which need an svg element around them
 * to show. The flour is made on each call for the given place and size, while the other pictures
 * are strings put together once, when the module loads. SVG paints in the order of the text, so
 * shades come first and details last.
 */
import { palette } from '../palette';
import { place } from '../svg';
import { food } from './food';

/**
 * Each entry is a centre x, a centre y and a radius. The largest grains lie near the middle, and
 * the whole spot is about 70 wide and 46 high.
 */
const grains = [
  [0, 0, 4.5],
  [-13, 4, 3],
  [12, -7, 3.5],
  [9, 9, 2.5],
  [-6, -12, 3],
  [23, 3, 2],
  [-24, -5, 2],
  [-16, 15, 2],
  [22, -15, 2],
  [2, 19, 2],
  [-17, -20, 1.5],
  [34, -5, 1.5],
  [31, 13, 1.5],
  [-33, 7, 1.5],
  [5, -22, 1.5],
  [17, 21, 1.5],
];

/** Flour that is scattered on a table. */
export const flour = (x: number, y: number, size: number) =>
  place(
    `<g fill="${palette.white}">${grains.map(([cx, cy, r]) => `<circle cx="${cx}" cy="${cy}" r="${r}"/>`).join('')}</g>`,
    x,
    y,
    size,
  );

/** A rolling pin, 124 wide around 0, 0. */
export const rollingPin = `<path d="M-62 0H62" stroke="${food.toast}" stroke-width="11" stroke-linecap="round"/><rect x="-44" y="-13" width="88" height="26" rx="9" fill="${food.woodShade}"/><rect x="-44" y="-13" width="88" height="19" rx="9" fill="${food.wood}"/>`;

/** Rolled-out dough, 96 wide around 0, 0. */
export const rawDough = `<circle r="48" fill="${food.doughShade}"/><circle cx="-1" cy="-1" r="46.5" fill="${food.dough}"/>`;

/**
 * A flame from y -7 to 7. The oven takes 3 off each x because its window, 78 wide from -42, has
 * its centre at -3. At y 28 the flames end at 35, just above the window's lower edge at 36.
 */
const flame =
  'M0 7C-5 7-7 3.500-5.500 0-4-2-2.500-3-2.500-7 1-5 2-3 2.500-1 3.500-2 3.500-3 3.500-4 6-1 7 7 0 7z';

/** An oven with a pizza behind its window, 104 wide and 100 high around 0, 0. */
export const oven =
  `<rect x="-52" y="-50" width="104" height="96" rx="10" fill="${food.boxShade}"/><rect x="-52" y="-50" width="98" height="96" rx="10" fill="${palette.basil500}"/>` +
  `<path d="M-40 46h14v4h-14zM26 46h14v4H26z" fill="${palette.grey500}"/>` +
  `<g fill="${palette.white}"><circle cx="-36" cy="-37" r="5"/><circle cx="-20" cy="-37" r="5"/><rect x="6" y="-41" width="32" height="8" rx="4"/></g>` +
  `<path d="M-36-20h66" stroke="${palette.alto}" stroke-width="5" stroke-linecap="round"/>` +
  `<rect x="-42" y="-11" width="78" height="47" rx="8" fill="${palette.grey500}"/><path d="M-42 16h78v12a8 8 0 0 1-8 8h-62a8 8 0 0 1-8-8z" fill="${food.tomatoDeep}"/>` +
  [-28, -14, 0, 14, 27]
    .map(x => place(`<path d="${flame}" fill="${palette.warning500}"/>`, x - 3, 28))
    .join('') +
  `<ellipse cx="-3" cy="11" rx="31" ry="9" fill="${food.crustShade}"/><ellipse cx="-3" cy="9" rx="31" ry="9" fill="${food.crust}"/><ellipse cx="-3" cy="8.500" rx="25" ry="6.500" fill="${food.cheese}"/>` +
  `<g fill="${palette.crimson}"><ellipse cx="-17" cy="8" rx="4.500" ry="2"/><ellipse cx="-5" cy="5.500" rx="4.500" ry="2"/><ellipse cx="-3" cy="12" rx="4.500" ry="2"/><ellipse cx="10" cy="8.500" rx="4.500" ry="2"/></g>`;
