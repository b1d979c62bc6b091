/*
 * Draws four bowls of dip with one shared function, which takes the tones of the bowl, those of
 * the sauce and the food to be dipped. The order of painting creates the depth: bowl, sauce, herbs
 * and food, then a patch in the colour of the sauce over the end of the food. Whatever should
 * stand in front of the bowl is added after it.
 */
import { darker, mixed, palette } from '../palette';
import { place } from '../svg';
import { food } from './food';
import { shadow } from './shadow';
import { doughStick, potatoWedge, wing } from './sides';

/**
 * Read by position: for a bowl they are face, shade and rim, for a sauce its surface, its edge and
 * the swirl. All three are strings, so the compiler does not notice a wrong order.
 */
type Tones = readonly [color: string, shade: string, light: string];

/** A bowl of sauce, 92 wide around 0, 0, with food that is dipped into it. */
const bowl = ([face, shade, rim]: Tones, [sauce, deep, light]: Tones, dipped: string, herbs = '') =>
  shadow(39, 28) +
  `<path d="M-45-2h90c0 25-17 42-34 42h-22C-28 40-45 23-45-2z" fill="${shade}"/><path d="M-45-2h80c-3 22-16 36-31 36h-26C-37 28-45 14-45-2z" fill="${face}"/>` +
  `<ellipse cy="-3" rx="46" ry="20" fill="${rim}"/><ellipse cy="-2" rx="39" ry="15.500" fill="${deep}"/><ellipse cy="-.5" rx="38" ry="14" fill="${sauce}"/>` +
  `<path d="M-30 1c2-7 12-10 22-9 11 1 13 9 3 11-7 1-11-3-6-6" stroke="${light}" stroke-width="4" stroke-linecap="round" fill="none"/>${herbs}${dipped}` +
  // The sauce covers the end of the dipped food.
  `<path d="M7-1c7-3 21-3 27 1-1 7-12 11-22 12C5 10 3 1 7-1z" fill="${sauce}"/>`;

const stone: Tones = [palette.dough500, food.doughShade, palette.white];
const teal: Tones = [palette.oceanGreen, palette.success500, palette.oceanGreenSoft];
const clay: Tones = [
  palette.loyaltyBronze,
  palette.loyaltyBronzeDark,
  mixed(palette.loyaltyBronze, palette.warning500, 0.35),
];

const butter = mixed(palette.warning500, palette.white, 0.6);

/** A head of garlic, 44 wide around 0, 0, and a clove of it. */
const bulb =
  `<path d="M-3-27c2 2 5 2 7 0 0 9 18 14 18 30C22 16 12 21 0 21s-22-5-22-18c0-16 19-21 19-30z" fill="${food.onion}"/>` +
  `<path d="M-3-27c1 2 3 2 5 1 0 10 15 14 15 28 0 11-8 16-18 16S-22 16-22 3c0-16 19-21 19-30z" fill="${palette.white}"/>` +
  `<path d="M-3-12C-12-5-13 8-7 17M2-12c7 7 9 19 4 29" stroke="${food.garlicShade}" stroke-width="3" stroke-linecap="round" fill="none"/>`;
/**
 * The white shape is slightly smaller than the one beneath, which leaves a darker rim.
 */
const clove = `<path d="M-9 6C-10-2-4-10 6-11 10-4 9 6 2 9-3 11-8 10-9 6z" fill="${food.onion}"/><path d="M-9 5C-9-3-4-9 5-11 8-5 5 4 0 6.500-4 8-8 8-9 5z" fill="${palette.white}"/>`;

/**
 * The strokes keep to x = -33 to 4, because the food and the patch of sauce are painted later and
 * would cover herbs further right.
 */
const chives = `<path d="M-28 5l5 2M-14 8l5-1M-33-2l3-2M-1-11l5 1M-19 0l4 3M-20-9l4-2M0 6l3 2" stroke="${palette.basil400}" stroke-width="3" stroke-linecap="round"/>`;
/**
 * Strokes of 1 to 2 units with round ends 4 wide look like flecks rather than blades.
 */
const parsley = `<path d="M-28 4l2 1M-14-7l2-1M-10 7l2 0M-31-4l1-1" stroke="${palette.success500}" stroke-width="4" stroke-linecap="round"/>`;

/**
 * The bulb and the clove follow the bowl in the string, so they overlap its front.
 */
export const garlicDip =
  bowl(clay, [butter, food.cheese, palette.white], place(doughStick, 24, -15, 0.95, 34), parsley) +
  place(bulb, -27, 23, 1, -8) +
  place(clove, 5, 36, 1.1, 20);

export const ranchDip = bowl(
  teal,
  [palette.white, food.doughShade, food.cheeseLight],
  place(potatoWedge, 25, -18, 0.95, 26),
  chives,
);

export const bbqDip = bowl(
  stone,
  [palette.sauce500, darker(palette.sauce500, 2), food.chocolateLight],
  place(wing, 24, -17, 0.95, 28),
);

export const honeyMustardDip = bowl(
  stone,
  [food.beer, palette.loyaltyGoldDark, food.cheeseLight],
  place(potatoWedge, 25, -18, 0.95, 26),
);
