/*
 * Composes drinks as fixed SVG fragments around 0, 0. Cola and lemonade share the glass, the straw
 * and the ice; the others draw their own vessels. In each, the shadow comes first, then the
 * vessel, usually a dark shape with a narrower light one on top, and labels or garnish towards the
 * end. The strings are joined on loading, so shared pieces must be declared above the drinks that
 * use them.
 */
import { palette } from '../palette';
import { place } from '../svg';
import { food } from './food';
import { shadow } from './shadow';
import { pieces, whiteLeaf } from './toppings';

/** Paper cup with a lid and a straw, 60 × 92 around 0, 0. */
export const cup =
  shadow(45, 24) +
  `<path d="M2-26 8-44h12" stroke="${palette.crimson}" stroke-width="5.5" stroke-linecap="round" stroke-linejoin="round" fill="none"/>` +
  `<path d="M-25-18h50l-6 58a6 6 0 0 1-6 6h-26a6 6 0 0 1-6-6z" fill="${food.boxShade}"/><path d="M-25-18h42l-5 53a6 6 0 0 1-6 6h-24.5z" fill="${palette.basil500}"/>` +
  `<rect x="-30" y="-28" width="60" height="12" rx="5" fill="${palette.alto}"/><rect x="-30" y="-28" width="53" height="12" rx="5" fill="${palette.white}"/>` +
  place(whiteLeaf, -3, 13, 1.3);

/**
 * Starts at y = -6, below the surface of the drink at -20, and is added after the glass, so it
 * seems to stand in the drink.
 */
const straw = `<path d="M3-6 12-44h10" stroke="${palette.crimson}" stroke-width="5" stroke-linecap="round" stroke-linejoin="round" fill="none"/>`;

/**
 * The shade fills the whole drink, 48 wide at the top; the main colour covers 40 of it and leaves
 * a darker strip on the right. The glass begins at y = -32 and the drink at -20, so 12 units stay
 * empty below the rim.
 */
const tumbler = (drink: string, shade: string) =>
  shadow(45, 26) +
  `<path d="M-27-32h54l-6 72a6 6 0 0 1-6 6h-30a6 6 0 0 1-6-6z" fill="${palette.white}" fill-opacity=".75"/>` +
  `<path d="M-24-20h48l-5 57a5 5 0 0 1-5 5h-28a5 5 0 0 1-5-5z" fill="${shade}"/><path d="M-24-20h40l-4 52a5 5 0 0 1-5 5h-25z" fill="${drink}"/>` +
  `<path d="M-18-13l3 38" stroke="${palette.white}" stroke-opacity=".4" stroke-width="4" stroke-linecap="round"/>`;

/**
 * Drawn around 0, 0, so that a cube can be turned about its own centre. The drink shows through
 * its partly transparent face.
 */
export const ice = (color: string) =>
  `<rect x="-6.5" y="-6.5" width="13" height="13" rx="3" fill="${color}" fill-opacity=".8"/><path d="M-3-3h4" stroke="${palette.white}" stroke-opacity=".5" stroke-width="2" stroke-linecap="round"/>`;

/**
 * A corner of a cube is at most 9.2 from its centre, so even the highest one, at y = -10, stays
 * below the surface at -20 however it is turned.
 */
export const cola =
  tumbler(food.chocolate, food.cola) +
  straw +
  place(ice(food.chocolateLight), -11, -10, 1, 15) +
  place(ice(food.chocolateLight), 6, -5, 1, -20) +
  place(ice(food.chocolateLight), -6, 8, 1, 40);

/** A large bottle of cola. */
export const colaBottle =
  shadow(46, 23) +
  `<rect x="-8" y="-48" width="16" height="10" rx="3" fill="${palette.basil500}"/>` +
  `<path d="M-8-37H8c0 9 12 12 12 25v52a7 7 0 0 1-7 7h-26a7 7 0 0 1-7-7v-52c0-13 12-16 12-25z" fill="${food.cola}"/><path d="M-8-37H3c0 9 11 12 11 25v47a7 7 0 0 1-7 7h-26.5a7 7 0 0 1-.5-2v-52c0-13 12-16 12-25z" fill="${food.chocolate}"/>` +
  `<path d="M-20-6h40v27h-40z" fill="${palette.alto}"/><path d="M-20-6h34v27h-34z" fill="${palette.white}"/>${place(pieces.basil, -2, 8, 1.1)}` +
  `<path d="M-14-12c1-6 5-8 7-12" stroke="${food.chocolateTop}" stroke-width="3.5" stroke-linecap="round" fill="none"/>`;

/**
 * The three lines are diameters 60 degrees apart and make six segments: 9.5 and 5.5 are 11 × cos
 * 30° and 11 × sin 30°, rounded.
 */
export const lemon = `<circle r="15" fill="${food.lemonRind}"/><circle r="13" fill="${food.cream}"/><circle r="11" fill="${food.lemon}"/><path d="M0-11v22M-9.5-5.5l19 11M9.5-5.5l-19 11" stroke="${food.cream}" stroke-width="2.5"/>`;

/**
 * The straw is recoloured by replacing the colour's text in the finished string. This works only
 * as long as the straw is drawn in crimson; with another colour nothing would match, and no error
 * would appear.
 */
export const lemonade =
  tumbler(food.lemonade, food.cheese) +
  straw.replaceAll(palette.crimson, palette.success500) +
  place(ice(palette.white), -10, -6, 1, 15) +
  place(ice(palette.white), 7, 8, 1, -20) +
  place(pieces.basil, -8, -32, 1.2, 30) +
  place(lemon, 24, -26, 0.95);

/**
 * The handle is painted before the mug, whose side at x = 24 hides the handle's ends at x = 20.
 * The foam comes last, to cover the straight upper edge of the beer.
 */
export const beer =
  shadow(45, 32) +
  `<path d="M20-12h10a8 8 0 0 1 8 8v20a8 8 0 0 1-8 8H20" stroke="${palette.white}" stroke-width="7" fill="none"/>` +
  `<path d="M-30-24h54v62a8 8 0 0 1-8 8h-38a8 8 0 0 1-8-8z" fill="${palette.loyaltyGoldDark}"/><path d="M-30-24h46v56a8 8 0 0 1-8 8h-37a8 8 0 0 1-1-4z" fill="${food.beer}"/>` +
  `<path d="M-17 0v24M-3 0v24" stroke="${food.cheeseLight}" stroke-width="5" stroke-linecap="round"/>` +
  `<path d="M-28-14a11 11 0 0 1-3-21c1-8 12-12 18-7 6-6 18-4 21 3 9-1 18 5 18 13s-6 12-12 12c-3 0-5-1-6-2v9a5 5 0 0 1-10 0v-8z" fill="${palette.white}"/>`;

/**
 * The label is exactly as wide as the bottle, 38. The highlights stop above it and go on below it.
 */
export const water =
  shadow(45, 22) +
  `<rect x="-8" y="-47" width="16" height="12" rx="3" fill="${palette.basil500}"/>` +
  `<path d="M-8-34H8c0 8 11 9 11 20v53a7 7 0 0 1-7 7h-24a7 7 0 0 1-7-7v-53c0-11 11-12 11-20z" fill="${food.waterShade}"/>` +
  `<path d="M-8-34H3c0 8 9 10 9 20v49a6 6 0 0 1-6 6h-24.5a7 7 0 0 1-.5-2v-53c0-11 11-12 11-20z" fill="${food.water}"/>` +
  `<path d="M-13-14c1-5 4-7 6-10M-13 26v11" stroke="${palette.white}" stroke-width="4" stroke-linecap="round"/>` +
  `<path d="M-19-8h38v28h-38z" fill="${palette.white}"/><path d="M0-3c5 6 7 9 7 12a7 7 0 0 1-14 0c0-3 2-6 7-12z" fill="${palette.oceanGreen}"/>`;

/**
 * Bottle and glass stand apart, at about x = -18 and 18, so each has its own shadow. The wine is
 * painted over the translucent glass, which therefore does not pale its colour.
 */
export const wine =
  shadow(45, 19, -18) +
  shadow(45, 12, 18) +
  `<path d="M-25-46h13v20c0 7 9 10 9 20v44a7 7 0 0 1-7 7h-17a7 7 0 0 1-7-7V-6c0-10 9-13 9-20z" fill="${palette.basil400}"/><path d="M-25-46h8v21c0 7 8 10 8 20v41a5 5 0 0 1-5 5h-19.5a7 7 0 0 1-.5-3V-6c0-10 9-13 9-20z" fill="${palette.success500}"/>` +
  `<path d="M-25-46h13v11h-13z" fill="${palette.sauce500}"/><rect x="-34" y="2" width="31" height="24" fill="${food.cream}"/>${place(pieces.basil, -18.5, 14, 0.9)}` +
  `<path d="M18 14v28M8 43.5h20" stroke="${palette.white}" stroke-width="5" stroke-linecap="round"/><path d="M2-16h32c2 18-4 32-16 32S0 2 2-16z" fill="${palette.white}" fill-opacity=".75"/><path d="M5-5h26c0 11-5 17.5-13 17.5S5 6 5-5z" fill="${food.wine}"/>`;
