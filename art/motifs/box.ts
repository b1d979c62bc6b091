import { palette } from '../palette';
import { place } from '../svg';
import { food } from './food';
import { pizza } from './pizza';
import { pieces } from './toppings';

/**
 * The pizza box from the front, on a grid of 100 × 100, standing on y = 90. The open lid turns on the edge
 * y = 64: scaled down to nothing from there it lies on the tray. Drawn in the order lid, pizza, tray.
 */
export const boxLid =
  `<rect x="12" y="10" width="76" height="62" rx="6" fill="${palette.basil500}"/>` +
  `<rect x="18" y="16" width="64" height="56" rx="3" fill="${palette.dough500}"/>`;

export const boxPizza = place(pizza(), 50, 55, 0.62);

const leaf = pieces.basil.replaceAll(food.green, palette.white).replaceAll(food.greenShade, palette.basil50);

export const boxTray =
  `<path d="M9 64h82a2 2 0 0 1 2 2v18a6 6 0 0 1-6 6H13a6 6 0 0 1-6-6V66a2 2 0 0 1 2-2z" fill="${food.boxShade}"/>` +
  `<path d="M9 64h79v15a6 6 0 0 1-6 6H7V66a2 2 0 0 1 2-2z" fill="${palette.basil500}"/>${place(leaf, 48, 75.5, 0.9)}`;

/** The lid lying on the tray. */
export const boxLidShut = `<path d="M10 54h80a5 5 0 0 1 5 5v7a2 2 0 0 1-2 2H7a2 2 0 0 1-2-2v-7a5 5 0 0 1 5-5z" fill="${palette.basil400}"/>`;

/** Picture forms, 100 × 100. */
export const openBox = boxLid + boxPizza + boxTray;
export const closedBox = boxTray + boxLidShut;
