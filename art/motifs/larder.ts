/*
 * Draws ingredients as SVG fragments and collects them by name in one table. The drawings share a
 * small grid around 0, 0, so that they can be swapped for one another and combined with the
 * topping pieces. Two helpers take colours and return a sauce bowl or a cheese, and the double
 * versions place smaller copies of one finished drawing. The table is filled when the module
 * loads, so the constants that it reads have to stand above it.
 */
import { palette } from '../palette';
import { place } from '../svg';
import { food } from './food';
import { pieces } from './toppings';

/** A bowl of sauce. */
export const bowl = (sauce: string, light: string) =>
  `<path d="M-9.5-1h19c0 5-3.5 9-7 9h-5c-3.5 0-7-4-7-9z" fill="${food.boxShade}"/><path d="M-9.5-1h16c0 4.5-3 7.5-6.5 7.5h-5C-8 5-9.5 2-9.5-1z" fill="${palette.basil500}"/>` +
  `<ellipse cy="-1.5" rx="9.8" ry="5.3" fill="${palette.basil400}"/><ellipse cy="-1.5" rx="7.8" ry="3.8" fill="${sauce}"/>` +
  `<path d="M-3.5-1c1-2 4.5-2.2 6-.8" stroke="${light}" stroke-width="1.6" stroke-linecap="round" fill="none"/>`;

/**
 * Kept as a constant because the table uses it three times. For more sauce, two bowls shrink from
 * 19.6 to about 14 wide and sit 8.5 apart in height; the lower one is painted last and so stands
 * in front.
 */
const redSauce = bowl(food.tomato, food.tomatoLight);

/**
 * Both bodies start at -9.5 on the left, but the crimson one ends at 8 instead of 9.5 and at 7.5
 * instead of 9, which leaves a shaded crescent at the lower right. The green lines meet at 0, -5,
 * in the dip of the outline.
 */
const wholeTomato =
  `<path d="M0-5.5c5-2.5 9.5 0 9.5 5S5 9 0 9s-9.5-4-9.5-9.5S-5-8 0-5.5z" fill="${food.tomatoShade}"/><path d="M0-5.5c4-2.5 8 0 8 4.5S4 7.5-.5 7.5-9.5 4-9.5-.5-5-8 0-5.5z" fill="${palette.crimson}"/>` +
  `<path d="M-6.5-1c0-1.5.8-2.5 2-3" stroke="${food.hamLight}" stroke-width="1.6" stroke-linecap="round" fill="none"/>` +
  `<path d="M0-9v4M-4.5-6.5 0-5l4.5-1.5M-2-2.5 0-5l2.5 2.5" stroke="${food.green}" stroke-width="2" stroke-linecap="round" stroke-linejoin="round" fill="none"/>`;

/**
 * `top` fills the slanted upper side and `face` the cut front. The `shade` strip lies over the
 * front's lowest 2.5 and repeats its rounded corners, or it would stick out there. Without a
 * fourth colour, the holes take that of the strip.
 */
const cheese = (face: string, top: string, shade: string, holes = shade) =>
  `<path d="M-9-.5 5.5-7.5A3.5 3.5 0 0 1 9-4v3.5z" fill="${top}"/><path d="M-9-.5H9v6A1.5 1.5 0 0 1 7.5 7h-15A1.5 1.5 0 0 1-9 5.5z" fill="${face}"/>` +
  `<path d="M-9 4.5H9v1A1.5 1.5 0 0 1 7.5 7h-15A1.5 1.5 0 0 1-9 5.5z" fill="${shade}"/>` +
  `<g fill="${holes}"><circle cx="-3.5" cy="2.6" r="1.7"/><circle cx="3.8" cy="2" r="1.9"/><ellipse cx="4" cy="-3.5" rx="1.7" ry="1"/></g>`;

/**
 * Drawn once for the single and the double cheese. The copies at 0.75 are 13.5 wide, and the lower
 * one overlaps the upper one.
 */
const wedge = cheese(food.cheeseShade, food.cheese, food.crustShade);

/**
 * The handle comes first, so that the wheel hides its inner end. In `uncut`, the white line is 4.5
 * wide and the crimson one over it 2.3, so 1.1 of white on either side sets the stroke off from
 * the cutter.
 */
const cutter = `<path d="m-1 1 8 7" stroke="${palette.basil500}" stroke-width="4" stroke-linecap="round"/><circle cx="-3" cy="-2" r="6.5" fill="${palette.loyaltySilverDark}"/><circle cx="-3.5" cy="-2.5" r="5.8" fill="${palette.alto}"/><circle cx="-3" cy="-2" r="1.6" fill="${palette.basil500}"/>`;

/** A head of garlic, on the same grid. */
export const garlic =
  `<path d="M-1.5-9.5h3c0 3 7 4.5 7 10.5C8.5 5.5 5 8 0 8s-8.5-2.5-8.5-7c0-6 7-7.5 7-10.5z" fill="${food.garlicShade}"/>` +
  `<path d="M-1.5-9.5h2c0 3 6 4.5 6 10.5 0 4-3 6-7 6C-5 7-8.5 5-8.5 1c0-6 7-7.5 7-10.5z" fill="${food.garlic}"/>` +
  `<path d="M-2-2.5c-2 2-2.5 5-1.5 8M1.5-2.5c1.8 2 2.2 5 1.2 8" stroke="${food.garlicShade}" stroke-width="1.4" stroke-linecap="round" fill="none"/>`;

/**
 * The lighter body stops 1.4 short of the dark one at the right and at the bottom, which forms the
 * shade. The two marks below it start at 9.4, just outside the outline.
 */
const redOnion =
  `<path d="M0-10c.4 3.6 9 4.6 9 11.6C9 6.6 5 9 0 9s-9-2.4-9-7.400C-9-5.4-.4-6.4 0-10z" fill="${food.onionShade}"/>` +
  `<path d="M0-9.500C0-6 7.6-4.6 7.6 1.2 7.6 5.6 4 7.6-.6 7.600S-9 5.6-9 1.200C-9-5.2-.4-6 0-9.500z" fill="${food.onion}"/>` +
  `<path d="M-2.4-3.400C-5-.8-5 3.4-3.4 6M1.6-3.600C4.4-.8 4.4 3.4 2.8 6" stroke="${food.onionLight}" stroke-width="1.5" stroke-linecap="round" fill="none"/>` +
  `<path d="M-1.6 9.400v-.5M1.6 9.400v-.5" stroke="${food.onionShade}" stroke-width="1.2" stroke-linecap="round"/>`;

/**
 * The leaves are painted first, because their lower point at y -2 has to vanish behind the fruit,
 * whose top is at -3.5. Nothing clips the six crossing lines, so their ends must be moved along
 * with the ellipses.
 */
const wholePineapple =
  `<path d="M0-2C-1-5-4-6.5-6.5-6c.5-1.5 2-2.3 3.5-2-.6-1 0-1.8 1-2.2 1.4.4 2 1.2 2 2 0-.8.6-1.6 2-2 1 .4 1.6 1.2 1 2.2 1.5-.3 3 .5 3.5 2C4-6.5 1-5 0-2z" fill="${food.greenShade}"/>` +
  `<ellipse cy="3.4" rx="6.4" ry="6.9" fill="${food.pineappleShade}"/><ellipse cx="-.5" cy="3" rx="5.7" ry="6.2" fill="${food.pineapple}"/>` +
  `<path d="M-4.6-.4 3 7.400M-1.2-2.6 5 3.600M-5.6 3.6-1.4 8M3.6-.4-4 7.400M.2-2.6-6 3.600M4.8 3.6.4 8" stroke="${food.pineappleShade}" stroke-width="1"/>`;

/**
 * The meat covers the inner end of the bone, so the bone has to come first. Its two knobs mirror
 * each other across the diagonal: 8.2, 6 and 6, 8.2.
 */
const drumstick =
  `<path d="m1 1 6 6" stroke="${food.creamShade}" stroke-width="3.4" stroke-linecap="round"/><circle cx="8.2" cy="6" r="2.1" fill="${food.creamShade}"/><circle cx="6" cy="8.2" r="2.1" fill="${food.creamShade}"/>` +
  `<path d="M-7.6-7.600C-3.6-11.4 4-8.4 4.6-2.6 4.8 0 4.4 2.4 3.4 3.400S0 4.8-2.6 4.600C-8.4 4-11.4-3.6-7.6-7.600z" fill="${food.crustShade}"/>` +
  `<path d="M-7.6-7.600C-4-11 2.8-8.4 3.4-3.4 3.6-1 3.2.8 2.2 1.800S-1 3.6-3.4 3.400C-8.4 2.8-11-4-7.6-7.600z" fill="${food.crust}"/>` +
  `<path d="M-7-3.400C-7-5.4-5.4-7-3.4-7" stroke="${food.crustLight}" stroke-width="1.8" stroke-linecap="round" fill="none"/>`;

/** A leg of ham with its hoof, cut open. */
const serrano =
  `<path d="M9.8-7.2 7.2-9.8 2.6-6.400C-1-7-6-4.6-8-1S-9.4 7-6.6 8.6 3 8 5.4 4 6.4-1 5.8-3.400z" fill="${food.pepperoniRim}"/>` +
  `<path d="M9.8-7.2 7.2-9.8 5.4-8.5 7.9-5.400z" fill="${palette.grey500}" stroke="${palette.grey500}" stroke-linejoin="round"/>` +
  `<ellipse rx="6.8" ry="5.4" transform="translate(-2.6 2.4) rotate(-48)" fill="${food.hamLight}"/><ellipse rx="5" ry="3.7" transform="translate(-2.6 2.4) rotate(-48)" fill="${palette.crimson}"/>` +
  `<path d="M-4.8 4.600C-3.6 3.8-1.8 2.4-1-.2" stroke="${food.ham}" stroke-width="1.4" stroke-linecap="round" fill="none"/>`;

/**
 * The cream is painted after the tub and reaches down to y 0.4, past the tub's upper edge at 0, so
 * that no gap shows between them.
 */
const tub =
  `<path d="M-9 0H9L7.4 7.600A2 2 0 0 1 5.4 9.200H-5.400a2 2 0 0 1-2-1.600z" fill="${food.greenShade}"/><path d="M-9 0H6.400L5 7.600H-7.400z" fill="${palette.oceanGreen}"/>` +
  `<path d="M-9 .4C-9.4-3-7-4-5.6-4-5.4-6.6-2.6-7-1.4-7-1-8.6.6-9.8 2.8-9.6 1.8-8.4 2.6-7.4 3.6-6.8 5.8-6.4 6-4.6 5.8-4 8-3.8 9.4-2 9 .4z" fill="${food.creamShade}"/>` +
  `<path d="M-8 .4C-8.2-2-6.4-3-4.8-3-4.6-5.4-2-6-.4-6-.4-7.6.6-8.4 1.4-8.6 1.4-7 2-6.4 2.8-5.8 4.6-5 4.4-3.6 4-2.8 6-2.6 7-1.4 6.8.4z" fill="${palette.white}"/>`;

/** Further ingredients and signs, on the same grid as the toppings: about 18 wide around 0, 0. */
export const larder = {
  tomatoSauce: wholeTomato,
  bbqSauce: bowl(food.bbq, food.chocolateTop),
  sauce: redSauce,
  moreSauce: place(redSauce, -2.2, -4.5, 0.72) + place(redSauce, 2.5, 4, 0.72),
  cheese: wedge,
  doubleCheese: place(wedge, -1.5, -4, 0.75) + place(wedge, 1.5, 4.5, 0.75),
  veganCheese:
    cheese(food.creamShade, food.veganCheese, food.doughBaked) + place(pieces.basil, -4, -4.5, 0.6, -10),
  blueWedge: cheese(food.creamTop, food.creamShade, food.doughBaked, palette.loyaltySilverDark),
  onion: redOnion,
  pineapple: wholePineapple,
  chicken: drumstick,
  curedHam: serrano,
  creamCheese: tub,
  uncut: `${cutter}<path d="M8-8-8 8" stroke="${palette.white}" stroke-width="4.5" stroke-linecap="round"/><path d="M8-8-8 8" stroke="${palette.crimson}" stroke-width="2.3" stroke-linecap="round"/>`,
} as const;
