import { palette } from '../palette';
import { food } from './food';
import { pizza } from './pizza';

/**
 * The height of the pizza box's hinge. The box is drawn from the front and a little from above, on a grid of 100 × 100,
 * and stands on y = 90. Its lid lies on the tray, or stands up behind it.
 */
export const hinge = 30;

const lid = 'M18 30h64a5 5 0 0 1 4.9 4L95.4 77a3 3 0 0 1-3 3.6H7.6a3 3 0 0 1-3-3.6L13.1 34a5 5 0 0 1 4.9-4z';

/** The slice of pizza that is printed on the lid. */
const slice = 'M33 43C42 37 58 37 67 43L52.2 73q-2.2 3-4.4 0z';
const pepperoni = [
  [44.5, 49],
  [56, 50.5],
  [49.8, 60.5],
]
  .map(([x, y]) => `M${x} ${y}m-3.4 0a3.4 3.4 0 1 0 6.8 0 3.4 3.4 0 1 0-6.8 0z`)
  .join('');

const front = (y: number, face: string) =>
  `<path d="M5 ${y}h90v7a4 4 0 0 1-4 4H9a4 4 0 0 1-4-4z" fill="${face}"/>`;

const tab = `<path d="M39 80h22v2a4 4 0 0 1-4 4H43a4 4 0 0 1-4-4z" fill="${palette.basil400}"/>`;

export const closedBox =
  front(79, food.boxShade) +
  `<path d="${lid}" fill="${palette.basil500}"/><path d="${slice}" fill="${palette.white}"/><path d="${pepperoni}" fill="${palette.crimson}"/>${tab}`;

/** Draws the closed box in one colour. */
export const boxSilhouette = (color: string) =>
  `<path fill-rule="evenodd" d="${lid}${slice}${pepperoni}M5 82.6h90V87a4 4 0 0 1-4 4H9a4 4 0 0 1-4-4z" fill="${color}"/>`;

/** Draws the open box with a pizza, which is 96 wide around 0, 0. */
export const boxWith = (content: string) =>
  `<path d="M20 5h60a4 4 0 0 1 4 3.3l3.5 23.7h-75L16 8.3A4 4 0 0 1 20 5z" fill="${palette.basil500}"/><path d="M20.5 10h59l3.2 21H17.3z" fill="${palette.dough500}"/>` +
  `<path d="M16.5 30h67a3 3 0 0 1 3 2.4L95 80H5l8.5-47.6a3 3 0 0 1 3-2.4z" fill="${palette.basil400}"/><path d="M18 33h64l8.5 47h-81z" fill="${food.doughShade}"/>` +
  `<g transform="translate(50 56.5) scale(.75 .47)">${content}</g>${front(79, food.boxShade)}`;

/** Draws the open box on top of two closed ones. The lowest is 24 further down. */
export const boxesWith = (content: string) =>
  [24, 12]
    .map(
      down =>
        `${front(79 + down, food.boxShade)}<path d="M4 ${78 + down}h92v4H4z" fill="${palette.basil400}"/>`,
    )
    .join('') + boxWith(content);

export const openBox = boxWith(pizza());
