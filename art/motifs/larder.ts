import { palette } from '../palette';
import { place } from '../svg';
import { food } from './food';
import { pieces } from './toppings';

/** A bowl of sauce. */
export const bowl = (sauce: string, light: string) =>
  `<path d="M-9.5-1h19c0 5-3.5 9-7 9h-5c-3.5 0-7-4-7-9z" fill="${food.boxShade}"/><path d="M-9.5-1h16c0 4.5-3 7.5-6.5 7.5h-5C-8 5-9.5 2-9.5-1z" fill="${palette.basil500}"/>` +
  `<ellipse cy="-1.5" rx="9.8" ry="5.3" fill="${palette.basil400}"/><ellipse cy="-1.5" rx="7.8" ry="3.8" fill="${sauce}"/>` +
  `<path d="M-3.5-1c1-2 4.5-2.2 6-.8" stroke="${light}" stroke-width="1.6" stroke-linecap="round" fill="none"/>`;

const redSauce = bowl(food.tomato, food.tomatoLight);

const wholeTomato =
  `<path d="M0-5.5c5-2.5 9.5 0 9.5 5S5 9 0 9s-9.5-4-9.5-9.5S-5-8 0-5.5z" fill="${food.tomatoShade}"/><path d="M0-5.5c4-2.5 8 0 8 4.5S4 7.5-.5 7.5-9.5 4-9.5-.5-5-8 0-5.5z" fill="${palette.crimson}"/>` +
  `<path d="M-6.5-1c0-1.5.8-2.5 2-3" stroke="${food.hamLight}" stroke-width="1.6" stroke-linecap="round" fill="none"/>` +
  `<path d="M0-9v4M-4.5-6.5 0-5l4.5-1.5M-2-2.5 0-5l2.5 2.5" stroke="${food.green}" stroke-width="2" stroke-linecap="round" stroke-linejoin="round" fill="none"/>`;

const cheese = (face: string, top: string, shade: string, holes = shade) =>
  `<path d="M-9-.5 5.5-7.5A3.5 3.5 0 0 1 9-4v3.5z" fill="${top}"/><path d="M-9-.5H9v6A1.5 1.5 0 0 1 7.5 7h-15A1.5 1.5 0 0 1-9 5.5z" fill="${face}"/>` +
  `<path d="M-9 4.5H9v1A1.5 1.5 0 0 1 7.5 7h-15A1.5 1.5 0 0 1-9 5.5z" fill="${shade}"/>` +
  `<g fill="${holes}"><circle cx="-3.5" cy="2.6" r="1.7"/><circle cx="3.8" cy="2" r="1.9"/><ellipse cx="4" cy="-3.5" rx="1.7" ry="1"/></g>`;

const wedge = cheese(food.cheeseShade, food.cheese, food.crustShade);

const cutter = `<path d="m-1 1 8 7" stroke="${palette.basil500}" stroke-width="4" stroke-linecap="round"/><circle cx="-3" cy="-2" r="6.5" fill="${palette.loyaltySilverDark}"/><circle cx="-3.5" cy="-2.5" r="5.8" fill="${palette.alto}"/><circle cx="-3" cy="-2" r="1.6" fill="${palette.basil500}"/>`;

/** A head of garlic, on the same grid. */
export const garlic =
  `<path d="M-1.5-9.5h3c0 3 7 4.5 7 10.5C8.5 5.5 5 8 0 8s-8.5-2.5-8.5-7c0-6 7-7.5 7-10.5z" fill="${food.garlicShade}"/>` +
  `<path d="M-1.5-9.5h2c0 3 6 4.5 6 10.5 0 4-3 6-7 6C-5 7-8.5 5-8.5 1c0-6 7-7.5 7-10.5z" fill="${food.garlic}"/>` +
  `<path d="M-2-2.5c-2 2-2.5 5-1.5 8M1.5-2.5c1.8 2 2.2 5 1.2 8" stroke="${food.garlicShade}" stroke-width="1.4" stroke-linecap="round" fill="none"/>`;

/** What else goes on a pizza or happens to it, on the same grid as the pieces: about 18 around 0, 0. */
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
  uncut: `${cutter}<path d="M8-8-8 8" stroke="${palette.white}" stroke-width="4.5" stroke-linecap="round"/><path d="M8-8-8 8" stroke="${palette.crimson}" stroke-width="2.3" stroke-linecap="round"/>`,
} as const;
