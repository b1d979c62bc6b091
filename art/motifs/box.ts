import { palette } from '../palette';
import { food } from './food';
import { pizza } from './pizza';

/**
 * The pizza box, flat and square, from the front and a little from above: on a grid of 100 × 100, standing on
 * y = 90. Its lid turns on the edge y = `hinge`, over the tray or up behind it.
 */
export const hinge = 30;

/** What everybody looks for on a pizza box, 36 wide around 0, 0. */
const printedSlice = `<path d="M-17-13C-8-19 8-19 17-13L2.2 17q-2.2 3-4.4 0z" fill="${palette.white}"/><g fill="${palette.crimson}"><circle cx="-5.5" cy="-7" r="3.4"/><circle cx="6" cy="-5.5" r="3.4"/><circle cx="-.2" cy="4.5" r="3.2"/></g>`;

const front = (y: number, face: string) =>
  `<path d="M5 ${y}h90v7a4 4 0 0 1-4 4H9a4 4 0 0 1-4-4z" fill="${face}"/>`;

const tab = `<path d="M39 80h22v2a4 4 0 0 1-4 4H43a4 4 0 0 1-4-4z" fill="${palette.basil400}"/>`;

export const closedBox =
  front(79, food.boxShade) +
  `<path d="M18 ${hinge}h64a5 5 0 0 1 4.9 4L95.4 77a3 3 0 0 1-3 3.600H7.600a3 3 0 0 1-3-3.600L13.1 34a5 5 0 0 1 4.9-4z" fill="${palette.basil500}"/>` +
  `${tab}<g transform="translate(50 56)">${printedSlice}</g>`;

/** Open, with a pizza of 96 around 0, 0 in it. */
export const boxWith = (content: string) =>
  `<path d="M20 5h60a4 4 0 0 1 4 3.300l3.5 23.700h-75L16 8.300A4 4 0 0 1 20 5z" fill="${palette.basil500}"/><path d="M20.5 10h59l3.2 21H17.300z" fill="${palette.dough500}"/>` +
  `<path d="M16.5 ${hinge}h67a3 3 0 0 1 3 2.400L95 80H5l8.5-47.600a3 3 0 0 1 3-2.400z" fill="${palette.basil400}"/><path d="M18 33h64l8.5 47h-81z" fill="${food.doughShade}"/>` +
  `<g transform="translate(50 56.5) scale(.75 .47)">${content}</g>${front(79, food.boxShade)}`;

export const openBox = boxWith(pizza());
