/*
 * Composes desserts as SVG fragments by joining strings, where later pieces cover earlier ones.
 * The shadow comes first, then a plate if there is one, then the body, and the garnish last.
 * Bodies are mostly drawn twice, in a darker tone and then smaller in a lighter one, so that a
 * shaded edge remains. The garnishes are drawn around their own origin and positioned with place.
 * As the strings are built on loading, a garnish must be declared above the desserts that use it.
 */
import { mixed, palette } from '../palette';
import { place } from '../svg';
import { food } from './food';
import { shadow } from './shadow';

/**
 * The light circle is smaller and moved up and to the left by 1, so the dark rim is about 0.1
 * thick at the upper left and 2.9 at the lower right. The stalk needs fill="none", because SVG
 * also fills open paths.
 */
export const cherry = `<path d="M0-7c0-5 3-8 8-9" stroke="${food.green}" stroke-width="3" stroke-linecap="round" fill="none"/><circle r="9" fill="${food.tomatoShade}"/><circle cx="-1" cy="-1" r="7.5" fill="${palette.crimson}"/><circle cx="-3.5" cy="-3.5" r="2" fill="${food.hamLight}"/>`;

/** A slice of layer cake from the side, 92 × 76 around 0, 0. */
export const cakeSlice =
  shadow(38, 46) +
  `<path d="M-44-4 36-26a8 8 0 0 1 10 8V-4z" fill="${palette.garlic500}"/>` +
  `<path d="M-44-4h90v36a6 6 0 0 1-6 6h-78a6 6 0 0 1-6-6z" fill="${food.chocolate}"/><path d="M-44-4h82v31a5 5 0 0 1-5 5h-77z" fill="${food.chocolateLight}"/>` +
  `<path d="M-44 14h90" stroke="${food.cream}" stroke-width="6"/>` +
  `<path d="M-44-7h90v9a6 6 0 0 1-12 0 6 6 0 0 0-12 0v3a6 6 0 0 1-12 0V1a5 5 0 0 0-10 0v1a6 6 0 0 1-12 0 6 6 0 0 0-12 0v5a6 6 0 0 1-12 0V1a4 4 0 0 0-8 0z" fill="${food.ham}"/>` +
  place(cherry, 17, -23, 1.1);

/** Whipped cream with a leaf of mint, 30 wide; it stands on y = 8. */
const creamRosette =
  `<path d="M-15 3C-16-2-12-5-9-5-9-10-4-12-2-12-2-16 1-18 4-19c0 3 0 5 2 7 3 1 4 4 3 7 4 0 6 4 5 8-2 7-27 7-29 0z" fill="${palette.white}"/>` +
  `<path d="M-9-5C-5-2 4-3 8-7M-14 3C-6 6 6 5 11-1" stroke="${palette.alto}" stroke-width="2.500" stroke-linecap="round" fill="none"/>`;

/** A small warm chocolate cake with a liquid centre. */
export const chocolateCake =
  shadow(36, 46) +
  `<ellipse cy="32" rx="47" ry="9" fill="${palette.alto}"/><ellipse cy="29" rx="47" ry="9" fill="${palette.white}"/>` +
  `<path d="M-30-14h60l4 38c0 6-68 6-68 0z" fill="${food.chocolate}"/><path d="M-30-14h52l3 35c0 6-59 7-59 3z" fill="${food.chocolateLight}"/><ellipse cy="-14" rx="30" ry="10" fill="${food.chocolateTop}"/>` +
  `<path d="M-16-15c0-7 32-7 32 0 0 3-2 4-2 8v14a5 5 0 0 1-10 0V2a3.5 3.5 0 0 0-7 0v17a5 5 0 0 1-10 0V-7c0-4-3-5-3-8z" fill="${food.cola}"/><path d="M-9-15c4-3 12-3 16-1" stroke="${food.chocolateTop}" stroke-width="3" stroke-linecap="round" fill="none"/>` +
  place(cherry, 1, -27, 0.9);

/**
 * Colours the front of the cheesecake from x = -38 to 28. The face beneath it reaches 37.5, so a
 * strip of 9.5 stays visible as the shaded side.
 */
const filling = mixed(palette.warning500, palette.white, 0.68);

/** A thick slice of cheesecake on its plate, browned by the oven. */
export const cheesecake =
  shadow(37, 46) +
  `<ellipse cy="33" rx="47" ry="10" fill="${palette.alto}"/><ellipse cy="30" rx="47" ry="10" fill="${palette.white}"/>` +
  `<path d="M-38-8 28-33a7 7 0 0 1 9.500 6V-8z" fill="${food.cheeseShade}"/><path d="M-30-9 26-30.500a5 5 0 0 1 7 4.500v17z" fill="${food.cheese}"/>` +
  `<path d="M-38-8h75.500v30H-38z" fill="${food.cheese}"/><path d="M-38-8h66v30h-66z" fill="${filling}"/><path d="M-38-9.500h75.500v5H-38z" fill="${food.cheeseShade}"/>` +
  `<path d="M-38 18c6-3 9 1 15-1s10 2 16 0 10-1 16 1 11-2 16-1 8 2 12.500 0v12a5 5 0 0 1-5 5H-33a5 5 0 0 1-5-5z" fill="${food.toast}"/>` +
  `<path d="M-31 25h3M-20 29h2M-13 23h3M-3 28h3M6 24h2M14 29h3M22 24h3M31 28h1" stroke="${food.crust}" stroke-width="3" stroke-linecap="round"/>` +
  place(creamRosette, 15, -28, 1);
