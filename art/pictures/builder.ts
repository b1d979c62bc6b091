/*
 * Assembles the pictures for making and changing a pizza and for the steps of an offer, in one
 * object keyed by picture name. Most of the shapes are drawn on a grid of 24, and drawing then
 * sets the size at which they appear. Small helpers each fix one look, such as the corner sign,
 * the tooltip's outline or a step in three tones, and the object combines them with a side or a
 * set of colours. Spread groups and single entries share that object, so a repeated key would
 * replace the earlier picture.
 */
import { done, icon, on24 } from '../frames';
import { food } from '../motifs/food';
import { flame, portions, sliceGlyph } from '../motifs/glyphs';
import * as signs from '../motifs/signs';
import {
  smallDessert,
  smallDip,
  smallDrink,
  smallExtra,
  smallHalf,
  smallPizza,
  smallSide,
  type Tones,
} from '../motifs/small';
import { palette } from '../palette';
import { drawing, place } from '../svg';
import { words } from '../words';
import { headers, tutorials } from './builderScenes';

/**
 * The shapes carry no colour, so the group around them decides whether they are filled or
 * outlined. The halves share a flat edge at x = 12 and differ only in the arc's sweep flag. With a
 * radius of 9, the left half runs from 12, 3 out to x = 3 and back to 12, 21, and the closing line
 * forms the flat edge.
 */
const shapes = {
  whole: (r: number) => `<circle cx="12" cy="12" r="${r}"/>`,
  left: (r: number) => `<path d="M12 ${12 - r}a${r} ${r} 0 0 0 0 ${2 * r}z"/>`,
  right: (r: number) => `<path d="M12 ${12 - r}a${r} ${r} 0 0 1 0 ${2 * r}z"/>`,
};
type Side = keyof typeof shapes;

const filled = (side: Side, r: number, color: string) => `<g fill="${color}">${shapes[side](r)}</g>`;

/** The sign in the corner of an ingredient's picture, which shows the half of the pizza that has it. */
const circle = (side: Side) =>
  `<circle cx="12" cy="12" r="10.8" fill="${palette.white}" stroke="${palette.oceanGreen}" stroke-width="1.8"/>${filled(side, 7.8, palette.oceanGreen)}`;

/**
 * Covers the lower right corner of the sign, so it has to be drawn after the circle. The text is
 * anchored at 17, the middle of a box that starts at 10 and is 14 wide.
 */
const twice = `<rect x="10" y="13" width="14" height="10.5" rx="4" fill="${palette.basil500}" stroke="${palette.white}"/>${words('x2', { x: 17, y: 21.2, size: 8.8, color: palette.white, anchor: 'middle' })}`;

/**
 * At a scale of 0.6, a grid of 24 becomes 14.4 wide. An offset of 4.8 on either side centres it,
 * as 4.8 + 14.4 + 4.8 = 24.
 */
const tick = place(signs.lines(signs.check, palette.white, 3.6), 4.8, 4.8, 0.6);

/**
 * The extra sign comes after the circle so that it lies on top. Without one, the plain circle or
 * half remains.
 */
const portion = (side: Side, sign = '') => drawing(26, 26, circle(side) + sign, on24);

/** The same sign in the ingredient's tooltip: an outline, or white when it is selected. */
const choice = (side: Side) =>
  drawing(
    16,
    16,
    `<g stroke="${palette.doveGray}" stroke-width="2.2" stroke-linejoin="round">${shapes[side](9)}</g>`,
    on24,
  );
/**
 * The radius of 10 nearly matches the outline of choice, whose stroke reaches 9 + 1.1 = 10.1, so
 * the sign hardly changes size when it is selected.
 */
const taken = (side: Side) => drawing(16, 16, filled(side, 10, palette.white), on24);

/**
 * Takes the drawing function and not a finished string, so one shape can be made in the baked,
 * grey or country colours.
 */
const step = (draw: (tones: Tones) => string, tones: Tones) => drawing(24, 24, draw(tones), on24);
const grey: Tones = { main: palette.dustyGray, second: palette.alto, accent: palette.doveGray };
const greyStep = (draw: (tones: Tones) => string) => step(draw, grey);
const baked: Tones = { main: food.crust, second: palette.warning500, accent: palette.crimson };

/**
 * Mirrors the left half by mapping x to 24 - x, so its flat edge moves from 11 to 13. Without the
 * shift of 24 the shape would land at negative x, outside the grid. The pale other half is
 * mirrored along with it.
 */
const rightHalf = (tones: Tones) => `<g transform="matrix(-1 0 0 1 24 0)">${smallHalf(tones)}</g>`;

/** The steps of an offer, as they look in the builds for a country. Without colours they look alike everywhere. */
const stepsIn = (country: string, tones: Record<'pizza' | 'dessert' | 'drink' | 'side', Tones>) => ({
  [`step_pizza_${country}`]: step(smallPizza, tones.pizza),
  [`step_dessert_${country}`]: step(smallDessert, tones.dessert),
  [`step_drink_${country}`]: step(smallDrink, tones.drink),
  [`step_side_${country}`]: step(smallSide, tones.side),
});

/**
 * Returns a copy with the extra names attached and leaves the given picture unchanged. Aliases
 * that the picture already had would be replaced, not added to.
 */
const named = (picture: ReturnType<typeof drawing>, ...aliases: string[]) => ({ ...picture, aliases });

/** Making and changing a pizza, and the steps of an offer. */
export const builder = {
  ...headers,
  ...tutorials,

  circle_full: portion('whole', tick),
  circle_half_1: portion('left'),
  circle_half_2: portion('right'),
  circle_full_x2: portion('whole', twice),
  circle_half_1_x2: portion('left', twice),
  circle_half_2_x2: portion('right', twice),
  ic_image: drawing(35, 35, sliceGlyph(palette.alto), on24),

  side_all: choice('whole'),
  side_left: choice('left'),
  side_right: choice('right'),
  side_all_on: taken('whole'),
  side_left_on: taken('left'),
  side_right_on: taken('right'),

  half_done: done(36, palette.oceanGreen),
  half_base: step(smallPizza, baked),
  half_first: step(smallHalf, baked),
  half_second: step(rightHalf, baked),
  half_first_pending: greyStep(smallHalf),
  half_second_pending: greyStep(rightHalf),

  flame: drawing(20, 20, flame, on24),
  portions_mark: drawing(20, 20, portions, on24),

  step_pizza: named(step(smallPizza, baked), 'ic_pizzas'),
  step_dessert: named(
    step(smallDessert, { main: food.chocolateLight, second: food.ham, accent: palette.crimson }),
    'ic_dessert',
  ),
  step_drink: named(
    step(smallDrink, { main: palette.basil500, second: palette.oceanGreen, accent: palette.crimson }),
    'ic_drink',
  ),
  step_side: named(
    step(smallSide, { main: palette.basil500, second: food.crust, accent: palette.basil400 }),
    'ic_side',
  ),
  step_optional: step(smallExtra, { main: palette.white, second: palette.alto, accent: palette.oceanGreen }),
  ...stepsIn('cl', {
    pizza: { main: food.crust, second: palette.crimson, accent: palette.warning500 },
    dessert: { main: palette.warning500, second: food.toast, accent: palette.basil400 },
    drink: { main: palette.crimson, second: palette.warning500, accent: palette.basil500 },
    side: { main: palette.crimson, second: food.crust, accent: palette.basil500 },
  }),
  ...stepsIn('es', {
    pizza: { main: food.toast, second: palette.warning500, accent: palette.basil400 },
    dessert: { main: palette.warning500, second: palette.crimson, accent: palette.basil400 },
    drink: { main: palette.warning700, second: palette.warning500, accent: palette.basil500 },
    side: { main: palette.oceanGreen, second: food.crust, accent: palette.basil500 },
  }),
  step_optional_es: step(smallExtra, {
    main: palette.white,
    second: palette.warning500,
    accent: palette.basil500,
  }),
  ic_extras: step(smallDip, { main: palette.basil500, second: palette.crimson, accent: palette.basil400 }),
  step_pizza_grey: greyStep(smallPizza),
  step_dessert_grey: greyStep(smallDessert),
  step_drink_grey: greyStep(smallDrink),
  step_side_grey: greyStep(smallSide),
  step_optional_grey: step(smallExtra, { ...grey, main: palette.white, accent: palette.dustyGray }),
  step_check: done(16, palette.success500),
  row_remove: icon(signs.cross, 16),

  'ic-close-gray': icon(signs.cross, 25, palette.dustyGray),
  ic_left_arrow: icon(signs.chevronLeft, 20, palette.dustyGray),
  ic_right_arrow: icon(signs.chevronRight, 20, palette.dustyGray),
  size_option_all: drawing(30, 30, filled('whole', 12, palette.alto), on24),
  size_option_all_selected: drawing(30, 30, filled('whole', 12, palette.oceanGreen), on24),
  size_option_left: drawing(15, 30, filled('left', 12, palette.alto), { viewBox: '0 0 12 24' }),
  size_option_right: drawing(15, 30, filled('right', 12, palette.alto), { viewBox: '12 0 12 24' }),
  badge_side: drawing(13, 26, filled('right', 12, palette.oceanGreen), { viewBox: '12 0 12 24' }),
};
