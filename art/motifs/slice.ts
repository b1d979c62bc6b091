import { place } from '../svg';
import { food } from './food';
import { pieces, type Topping } from './toppings';

/** One slice, tip down, 76 × 92 around 0, 0. */
export const slice = (topping: Topping | 'none' = 'pepperoni') =>
  `<path d="M-33-31C-16-42 16-42 33-31L4 41q-4 6-8 0z" fill="${food.tomato}"/>` +
  `<path d="M-30-31C-14-40 14-40 30-31L19-2c0 7-6 9-7.5 5L4 34q-4 7-8 0L-13 9c-2 5-7 3-7-2z" fill="${food.cheese}"/>` +
  `<path d="M30-31 19-2c0 7-6 9-7.5 5L4 34q-2 3.5-4 3.5L21-35z" fill="${food.cheeseShade}"/>` +
  `<g fill="${food.cheesePool}"><ellipse cx="-14" cy="-6" rx="7" ry="4"/><ellipse cx="6" cy="-24" rx="8" ry="4"/></g>` +
  `<g fill="${food.cheeseToast}"><ellipse cx="1" cy="-8" rx="3.4" ry="2.2"/><ellipse cx="-22" cy="-25" rx="3" ry="2"/><ellipse cx="2" cy="24" rx="2" ry="3"/></g>` +
  (topping === 'none'
    ? ''
    : place(pieces[topping], -11, -20, 1.15) +
      place(pieces[topping], 12, -14, 1.15, 70) +
      place(pieces[topping], -1, 8, 1.05, 200)) +
  `<path d="M-31-31C-15-42 15-42 31-31" stroke="${food.crustShade}" stroke-width="14" stroke-linecap="round" fill="none"/>` +
  `<path d="M-31-32.5C-15-43 13-43 29-33.5" stroke="${food.crust}" stroke-width="10.5" stroke-linecap="round" fill="none"/>` +
  `<path d="M-24-37.5l5-2M4-41.5h5" stroke="${food.toast}" stroke-width="2.5" stroke-linecap="round"/>`;
