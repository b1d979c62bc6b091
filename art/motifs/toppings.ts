/*
 * Draws pizza toppings as SVG fragments around 0, 0, so that a caller can move, turn and scale
 * them freely. Apart from basil, each piece starts with a helper that paints one outline twice, in
 * the shade and then in the face colour, and adds highlights or spots after it. Later parts cover
 * earlier ones, so the order within a piece matters. The strings are built once, when the module
 * loads, and the keys of the table also serve as the type for choosing a topping.
 */
import { palette } from '../palette';
import { food } from './food';

/** Draws an outline twice. The light part is a little higher and further left than the shaded one. */
const solid = (outline: string, face: string, shade: string) =>
  `<path d="${outline}" fill="${shade}"/><path d="${outline}" fill="${face}" transform="translate(-.5 -.6) scale(.93)"/>`;

/**
 * Strokes the outline without filling it, so the inside stays clear, as in an olive. The face is
 * 0.9 narrower than the shade and lies up and to the left, which leaves most of the shade showing
 * at the lower right. A width of 4 gives a face of 3.1. The width must stay above 0.9, or no face
 * is left.
 */
const ring = (outline: string, width: number, face: string, shade: string) =>
  `<g fill="none" stroke-linecap="round" stroke-linejoin="round"><path d="${outline}" stroke="${shade}" stroke-width="${width}"/>` +
  `<path d="${outline}" stroke="${face}" stroke-width="${width - 0.9}" transform="translate(-.45 -.5)"/></g>`;

/**
 * The fill is switched off because SVG would otherwise fill the area that an open line encloses.
 * The colour may also be a dark one, as for the creases on chicken and pineapple. Round caps turn
 * a segment of 0.1 into a dot as wide as the stroke, which the tomato uses.
 */
const glint = (line: string, color: string, width = 1.3) =>
  `<path d="${line}" stroke="${color}" stroke-width="${width}" stroke-linecap="round" fill="none"/>`;

/**
 * Each place is an x, a y and a radius in the piece's own coordinates. The small shift that solid
 * gives its face does not apply to these circles.
 */
const dots = (color: string, ...places: readonly (readonly [x: number, y: number, radius: number])[]) =>
  `<g fill="${color}">${places.map(([x, y, r]) => `<circle cx="${x}" cy="${y}" r="${r}"/>`).join('')}</g>`;

/**
 * Gives a circle as path data, because solid and ring take an outline and not an element. It needs
 * two half circles, since an arc that ends where it began draws nothing. With a radius of 8 it
 * starts at -8, 0, goes 16 to the right and comes back. The radius must be positive, as a minus
 * sign is written in front of it.
 */
const disc = (radius: number) =>
  `M-${radius} 0a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0-${2 * radius} 0z`;

/** Draws a leaf of basil. */
export const leaf = (face: string, shade: string) =>
  `<path d="M-8 5C-8-3-2-7 8-6 8 3 1 8-8 5z" fill="${face}"/><path d="M-8 5C0 5 5 0 8-6 8 3 1 8-8 5z" fill="${shade}"/>` +
  glint('M-8 5C-3 3 1 0 4-3', food.greenLight, 1.2);

/**
 * Only the face and the shade change here. The vein keeps the light green that is fixed inside
 * leaf.
 */
export const whiteLeaf = leaf(palette.white, palette.basil50);

/** One piece of each topping, about 16 wide around 0, 0. This is its size on a pizza that is 96 wide. */
export const pieces = {
  pepperoni:
    solid(disc(8), food.pepperoni, food.pepperoniRim) +
    dots(food.pepperoniFat, [-3.4, -1.6, 1.2], [1.9, -3.6, 0.9], [2.9, 1.2, 1.3], [-1.6, 3.4, 1]) +
    glint('M-5.6-2.9a6.2 6.2 0 0 1 3.4-3.1', food.pepperoniFat, 1.1),
  ham:
    solid(
      'M-7-4.5C-4-7 3.5-7 6.5-5.5 8-2 6.5 2.5 6.5 5.5 3 7.5-4 7-6.5 5.5-8 2-8-2-7-4.5z',
      food.ham,
      food.hamShade,
    ) +
    glint('M-5.5-3.5C-3-5.2 2-5.3 4.5-4.3', palette.white, 1.3) +
    glint('M-3.5 1.5l2.5-.6M1 3.5l2.5-.6M2.5-.9l1-.2', food.hamLight, 1.3),
  chicken:
    solid(
      'M-9 2.5C-9.5-2-5-4-1.5-4.5 2-7.5 8-7 8.5-3 9.5 1 6 2.5 3 3.5 0 7.5-8 7.5-9 2.5z',
      food.chicken,
      food.chickenShade,
    ) +
    glint('M-6.5 0C-4-2.5-1-2.5 1.5-4.5', palette.white, 1.3) +
    glint('M-5.5 4.2-3.5.8M-1.2 3.600 1-.8M3.600 1.600l2-4', food.chickenShade, 1.2),
  bacon:
    solid(
      'M-9-2.5c3-4 6 1.5 9-2S6-7 9-4.5v7.5C6 1-3.5 0 .5 3.5S-6 2.5-9 5.5z',
      food.tomato,
      food.tomatoDeep,
    ) + glint('M-8 1.3c3-3.6 5.6 1 8.4-1.8S6-2.6 7.8-1', food.hamLight, 1.9),
  chorizo:
    solid(
      'M-8 0C-8-4-4.4-6.6 0-6.6S8-4 8 0 4.4 6.6 0 6.6-8 4-8 0z',
      palette.loyaltyBronze,
      palette.loyaltyBronzeDark,
    ) + dots(food.shrimpLight, [-3.8, -1.4, 1.1], [0.8, -3.4, 0.9], [3.4, 0.4, 1.2], [-1, 2.4, 1]),
  mushroom:
    solid(
      'M-8.6.8C-8.6-4.6-5-8 0-8s8.6 3.4 8.6 8.8c0 2.4-4 2.6-5.4 1.2C3 4.6 4.4 8 0 8s-3-3.4-3.2-6C-4.6 3.4-8.6 3.2-8.6.8z',
      food.mushroom,
      food.mushroomShade,
    ) +
    glint('M-7.4-1.6C-6.4-5.2-3.6-6.9-.4-6.9S5-5.6 6.3-2.6', food.mushroomSkin, 1.7) +
    glint('M-3.6-1.5C-2.6-2.9 1.8-2.9 3-1.5', food.mushroomShade, 1.2),
  olive:
    ring(disc(4.8), 4, food.olive, food.oliveShade) +
    glint('M-5-2.4a5.4 5.4 0 0 1 2.6-2.7', palette.dustyGray, 1.1),
  onion:
    ring('M-7 3.4a7.6 7.6 0 1 1 13.6.6', 2.5, food.onion, food.onionShade) +
    ring('M-3.6 3.6a4.4 4.4 0 1 1 7 .2', 2.1, food.onionLight, food.onion),
  pepper: ring(
    'M0-5.5C2-8 7.5-7 7-2.5 8.5 1 5.5 6 1.5 5.2-1.5 7.5-7.5 5-6.5 0-8.5-4.5-3.5-8 0-5.5z',
    3.4,
    food.pepper,
    food.pepperShade,
  ),
  jalapeno:
    solid(disc(6.8), food.green, food.greenShade) +
    `<circle cx="-.4" cy="-.5" r="4.7" fill="${food.jalapeno}"/>` +
    glint('M-.4-4.2v7.4M-3.6-2.3l6.4 3.6', food.green, 1.3) +
    dots(food.cream, [1.8, -2.4, 0.9], [-2.4, 1.4, 0.9]),
  pineapple:
    solid(
      'M-7.6 4-3.4-6.2c1.6-1.7 5.2-1.7 6.8 0L7.6 4C7.6 7-7.6 7-7.6 4z',
      food.pineapple,
      food.pineappleShade,
    ) + glint('M-2-3.6-3.8 2M1.4-3.6 3 2M-.4-1v4', food.pineappleShade, 1.1),
  tomato:
    solid(disc(8.4), palette.crimson, food.tomatoDeep) +
    `<path d="M-.8-1.5-4.8-3.5a5.3 5.3 0 0 1 4-2.3zM1.2-1.5v-4.2a5.3 5.3 0 0 1 4 3zM1.5.8 5.6-.2A5.3 5.3 0 0 1 2.5 5zM-1.3.8-5.3-1.5A5.3 5.3 0 0 0 .8 5.2z" fill="${food.tomatoPulp}"/>` +
    glint('M-2.2-3.9v.1M2.5-3.6v.1M3.2 1.7v.1M-2.8 1.7v.1', food.tomatoLight, 1.6),
  blueCheese:
    solid('M-7.6-2-2-7 5.4-5.6 8.6.2 4.6 6-2.4 7-8 3.4z', food.cream, food.creamShade) +
    dots(palette.loyaltySilverDark, [-3, -1.5, 1.5], [2, -3, 1.2], [2.5, 1.8, 1.7]),
  shrimp:
    ring('M4.5-4.5C2-7-5-6-5.5 0S-1.5 6.5 2.5 5', 5.4, food.shrimp, food.shrimpShade) +
    `<path d="M3 4.5 6.5 2.5 7.5 6z" fill="${food.shrimpShade}" stroke="${food.shrimpShade}" stroke-width="1.6" stroke-linejoin="round"/>` +
    glint('M-1-7.5-.6-4.3M-7-4.2l2.8 1.8M-7.2 3l2.8-1.2M-3 6.6l1-2.8', food.shrimpLight, 1.4),
  curedHam:
    solid(
      'M-9 4c0-5 3-4 4.5-8S1-8.5 3-6.5 9-6 9-2 5 1.5 4 4.5-1 6.5-3 6-9 8-9 4z',
      food.curedHam,
      food.tomatoDeep,
    ) +
    glint('M-7.6 3.2c.4-4 3-3.2 4.3-6.8S1-6.8 3-5.2', food.hamLight, 1.7) +
    glint('M-3.6 3C-1.2 1.8.2-.8.8-3M.8 2.6C3 1.6 3.8-.2 5.6-1.6', food.ham, 1.1),
  creamCheese:
    solid('M-7.6 2.5C-8.6-3-4-7.5 1-7 6.6-7 9-1.5 7 2.6S-6 8-7.6 2.5z', food.cream, food.creamShade) +
    glint('M-3.8 1C-4.8-3.5 2.8-5 2.8-1.2 2.8 1-.7 1-.7-.8', food.creamShade, 1.4),
  basil: leaf(food.green, food.greenShade),
} as const;

/**
 * Follows the keys of the table, so adding or renaming a piece changes the accepted names at once.
 */
export type Topping = keyof typeof pieces;
