/*
 * Draws side dishes as SVG fragments, built once when the module loads. Each dish starts with its
 * shadow, then places copies of a single piece, with their own position and turn, and adds its
 * container. The order of the text decides what lies in front: pieces in a box, bowl or carton
 * come before it and vanish behind its edge, while those on a board or plate come after it.
 */
import { palette } from '../palette';
import { place } from '../svg';
import { food } from './food';
import { shadow } from './shadow';
import { whiteLeaf } from './toppings';

/**
 * It reaches from y -36 to 26, so that more of it rises above 0, 0 than hangs below; the box hides
 * the lower end. The lighter front is 9.5 of 12 wide and leaves a shade of 2.5 at the right.
 */
export const doughStick = `<rect x="-6" y="-36" width="12" height="62" rx="6" fill="${food.crustShade}"/><rect x="-6" y="-36" width="9.5" height="62" rx="4.7" fill="${food.crust}"/><path d="M-3-25l5-4M-3-14l5-4M-3-3l5-4" stroke="${food.cheeseLight}" stroke-width="2.5" stroke-linecap="round"/>`;

/** The dough sticks. Like all side dishes here, they are about 92 wide or high around 0, 0. */
export const doughSticks =
  shadow(42, 32) +
  [
    [-25, -4, -16],
    [25, -4, 16],
    [-13, -9, -7],
    [13, -9, 7],
    [0, -12, 0],
  ]
    .map(([x = 0, y = 0, turn]) => place(doughStick, x, y, 1, turn))
    .join('') +
  `<path d="M-38 2h76l-7 34a8 8 0 0 1-8 6h-46a8 8 0 0 1-8-6z" fill="${food.boxShade}"/>` +
  `<path d="M-38 2h68l-6 30a6 6 0 0 1-6 5h-50z" fill="${palette.basil500}"/>` +
  `<path d="M-42 0h84" stroke="${palette.basil400}" stroke-width="9" stroke-linecap="round"/>` +
  place(whiteLeaf, -3, 21, 0.9);

/** A slice of a long loaf, toasted, with butter and parsley running into it. */
const garlicToast =
  `<path d="M-15-27C-6-35 10-35 17-26c4 10 4 42 0 52-7 9-24 9-31 0-5-10-5-43-1-53z" fill="${food.toast}"/>` +
  `<path d="M-15-28C-6-35 8-35 14-27c4 10 4 41 0 50-6 8-22 8-28 0-5-10-5-42-1-51z" fill="${food.crust}"/>` +
  `<path d="M-11-24c6-6 15-6 21 0 3 10 3 34 0 43-5 6-16 6-21 0-3-9-3-34 0-43z" fill="${food.cheese}"/>` +
  `<path d="M-8-20c5-4 9 0 13-3 4 5 1 11 2 17 1 7-3 9 0 16-4 6-9 2-14 5-3-5 0-10-2-16-1-7 2-11 1-19z" fill="${food.cheeseLight}"/>` +
  `<path d="M-3-15l3 2M4-7l-3 2M-5-2l3 1M3 6l-3 2M-4 13l3-1" stroke="${palette.success500}" stroke-width="3.500" stroke-linecap="round"/><path d="M2-19v.1M-5 5v.1M4 14v.1" stroke="${food.greenShade}" stroke-width="3" stroke-linecap="round"/>`;

/**
 * The index selects the height and the turn for each slice: the middle one is at y -7, turned by
 * 3. `?? 0` only satisfies the types, since all three indexes exist. The slices are wider than
 * their distance of 28, so each overlaps the one before.
 */
export const garlicBread =
  shadow(38, 46) +
  `<rect x="-48" y="-20" width="96" height="58" rx="14" fill="${food.woodShade}"/><rect x="-48" y="-24" width="96" height="57" rx="14" fill="${food.wood}"/>` +
  [-28, 0, 28].map((x, i) => place(garlicToast, x, [-3, -7, -3][i] ?? 0, 0.98, [-9, 3, 12][i])).join('');

/** A glazed chicken wing, with its bone at the top. */
export const wing =
  `<path d="M4-6 7-25" stroke="${food.creamShade}" stroke-width="7" stroke-linecap="round"/><circle cx="3.500" cy="-28" r="4.500" fill="${food.cream}"/><circle cx="10" cy="-27" r="4.500" fill="${food.cream}"/>` +
  `<path d="M-7-11C-20-1-18 25 0 27S22 8 10-9C6-15-2-16-7-11z" fill="${palette.loyaltyBronzeDark}"/>` +
  `<path d="M-7-11C-19-1-17 22-2 24S16 7 6-9C3-14-3-14-7-11z" fill="${palette.loyaltyBronze}"/>` +
  `<path d="M-7-3c-4 4-5 9-3 14" stroke="${food.shrimpLight}" stroke-width="4" stroke-linecap="round" fill="none"/><path d="M-6 17v.1" stroke="${food.shrimpLight}" stroke-width="4" stroke-linecap="round"/>`;

/**
 * 0, 0 is the middle of the opening, not of the cup, which reaches down to 21. The white ellipse
 * has to follow the cup, as it covers its straight upper edge.
 */
export const dip = (sauce: string, swirl: string) =>
  `<path d="M-21 0h42l-4 17a5 5 0 0 1-5 4h-24a5 5 0 0 1-5-4z" fill="${palette.alto}"/><path d="M-21 0h35l-4 14a5 5 0 0 1-5 4h-22z" fill="${palette.white}"/>` +
  `<ellipse rx="24" ry="10" fill="${palette.white}"/><ellipse cy=".5" rx="19.5" ry="7" fill="${sauce}"/><path d="M-9 1c3-4 10-4 13-1" stroke="${swirl}" stroke-width="3" stroke-linecap="round" fill="none"/>`;

/**
 * The middle wing is larger and follows the outer two, so that it lies on top of them. The dip
 * comes last and stands in front; at 0.85 its opening is 40.8 wide instead of 48.
 */
export const wings =
  shadow(35, 47) +
  `<ellipse cy="32" rx="48" ry="12" fill="${food.woodShade}"/><ellipse cy="28" rx="48" ry="12" fill="${food.wood}"/>` +
  place(wing, -26, 3, 0.98, -24) +
  place(wing, 26, 3, 0.98, 20) +
  place(wing, -2, -5, 1.12, -3) +
  place(dip(food.bbq, food.chocolateLight), 12, 27, 0.85);

/**
 * The light circle is shifted to the upper left, so the shade is widest at the lower right.
 */
const ball = `<circle r="13.5" fill="${food.crustShade}"/><circle cx="-1" cy="-1.3" r="12" fill="${food.crust}"/><path d="M-6-5c1-2 3-3.5 5.5-3.5" stroke="${food.cheeseLight}" stroke-width="3" stroke-linecap="round" fill="none"/><path d="M3 3l2 1M-4 5h1" stroke="${food.green}" stroke-width="2.5" stroke-linecap="round"/>`;

/**
 * The back row of two comes before the front row of three, and the bowl last, so that its rim
 * hides the lowest balls' undersides. Enlarged to about 28 wide, the balls in front overlap at
 * their distance of 25.
 */
export const doughBalls =
  shadow(37, 28) +
  [
    [-12, -29],
    [12, -29],
    [-25, -11],
    [0, -14],
    [25, -11],
  ]
    .map(([x = 0, y = 0]) => place(ball, x, y, 1.05))
    .join('') +
  `<path d="M-45-2h90c0 24-16 40-32 40h-26C-29 38-45 22-45-2z" fill="${palette.success500}"/><path d="M-45-2h82c-2 20-14 34-30 34h-30C-37 26-45 14-45-2z" fill="${palette.oceanGreen}"/><path d="M-44-1h88" stroke="${palette.oceanGreenSoft}" stroke-width="7" stroke-linecap="round"/>`;

/**
 * Both outlines share the tip at 0, -28, so the darker skin narrows to nothing towards the top.
 */
export const potatoWedge = `<path d="M-8 24C-16 6-14-18 0-28 12-18 16 6 9 24c-4 5-13 5-17 0z" fill="${food.toast}"/><path d="M-6 22C-11 6-10-16 0-28 5-16 7 6 5 22c-2 4-9 4-11 0z" fill="${food.cheese}"/><path d="M-2 8c-1-6-1-12 0-17" stroke="${food.cheeseLight}" stroke-width="3" stroke-linecap="round" fill="none"/>`;

/**
 * The list runs from the outer wedges to the middle one, which therefore lies in front. Negative
 * turns on the left and positive ones on the right spread them like a fan. The carton's upper edge
 * sags in the middle to show more of them. Both stripes end at y 37, level with the bottom of the
 * lighter front: 3 + 34 and 4 + 33.
 */
export const wedges =
  shadow(41, 32) +
  [
    [-28, -10, -26],
    [28, -10, 26],
    [-14, -17, -10],
    [15, -16, 12],
    [0, -9, 2],
  ]
    .map(([x = 0, y = 0, turn]) => place(potatoWedge, x, y, 0.95, turn))
    .join('') +
  `<path d="M-38-4C-20 6 20 6 38-4l-9 40a8 8 0 0 1-8 6h-42a8 8 0 0 1-8-6z" fill="${palette.success500}"/>` +
  `<path d="M-38-4C-22 5 10 6 30-1l-8 33a6 6 0 0 1-6 5h-45z" fill="${palette.oceanGreen}"/><path d="M-17 3l4 34M5 4v33" stroke="${food.cream}" stroke-width="6"/>`;
