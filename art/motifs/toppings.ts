import { palette } from '../palette';
import { food } from './food';

/** One piece of each topping, about 16 wide around 0, 0: as it lies on a pizza of 96. */
export const pieces = {
  pepperoni:
    `<circle r="8" fill="${food.tomatoShade}"/><circle cx="-.6" cy="-.6" r="7" fill="${food.tomato}"/>` +
    `<g fill="${food.tomatoLight}"><circle cx="-3" cy="-3" r="1.3"/><circle cx="2.6" cy="-1.4" r="1"/><circle cx="-.8" cy="3" r="1.2"/></g>`,
  ham:
    `<path d="M-8.5 0C-8.5-5-4-8 0-6.7 4-8.3 9-4.5 8.5.5 8 5.5 3.5 7.5-.5 6.8-5 7.8-8.5 5-8.5 0z" fill="${food.hamShade}"/>` +
    `<path d="M-8.5-.5C-8.5-5-4-8 0-6.7 4-8.3 8.7-4.5 8 0 7.5 4.5 3.5 6.5-.5 5.8-5 6.8-8.5 4.5-8.5-.5z" fill="${food.hamLight}"/>` +
    `<path d="M-6.7-.5C-6.7-4-3-6 0-4.8 3.5-6 6.8-3.5 6.3 0 5.8 3.2 3 4.6-.5 3.9-4 4.7-6.7 3-6.7-.5z" fill="${food.ham}"/>` +
    `<circle cx="-2.5" cy="-.8" r="1.9" fill="${food.cream}"/><path d="M1.5 1.8C3 1.5 4 .5 4.2-.8" stroke="${food.hamShade}" stroke-width="1.3" stroke-linecap="round" fill="none"/>`,
  chicken:
    `<path d="M-8 1c-1-4 2-7 5.5-6.5C0-8 6-7.5 7.5-3.5 9.5 0 8 5 4 5.5 1 8-6.5 7-8 1z" fill="${palette.warning700}"/>` +
    `<path d="M-8 0c-.8-3.5 2-6 5.3-5.6C0-8 5.5-7.3 6.8-3.6 8.3 0 6.5 3.5 3.5 4 .5 6-6.7 5-8 0z" fill="${food.creamTop}"/>` +
    `<path d="M-4.5 2.5-.5-4M0 3l4-6.5" stroke="${food.toast}" stroke-width="1.7" stroke-linecap="round" fill="none"/>`,
  bacon:
    `<path d="M-9-1c3-5 6 2 9-1.5S6-6 9-3l-.5 7C6 1.5 3.5 1 .5 4S-6 3-8.5 6z" fill="${food.tomatoShade}"/>` +
    `<path d="M-8.8 2c3-4 6 1.5 9-1.5S6-2 8.8.5" stroke="${food.hamLight}" stroke-width="2" fill="none"/>`,
  chorizo:
    `<ellipse rx="8" ry="6.5" fill="${palette.loyaltyBronzeDark}"/><ellipse cx="-.5" cy="-.6" rx="7" ry="5.5" fill="${palette.loyaltyBronze}"/>` +
    `<g fill="${food.shrimpLight}"><circle cx="-3.5" cy="-1.5" r="1.2"/><circle cx="1" cy="-3.4" r=".9"/><circle cx="3.5" cy=".2" r="1.2"/><circle cx="-.8" cy="2" r="1"/></g>`,
  mushroom:
    `<path d="M-8.5.5C-8.5-4.5-5-8 0-8s8.5 3.5 8.5 8.5c0 2-4 2.3-5.3 1.3C3 5 4 8 0 8s-3-3-3.2-6.2C-4.5 2.8-8.5 2.5-8.5.5z" fill="${food.mushroom}"/>` +
    `<path d="M-7 .3C-6.7-3.8-3.8-5.8 0-5.8s6.7 2 7 6.1c-1.7.8-3.5.4-4.7-.2C2 3.5 2.7 6.7 0 6.7S-2 3.5-2.3.1C-3.5.7-5.3 1.1-7 .3z" fill="${food.cream}"/>` +
    `<path d="M-4.3-1.6C-3-3.3 3-3.3 4.3-1.6" stroke="${food.creamShade}" stroke-width="1.3" stroke-linecap="round" fill="none"/>`,
  olive: `<circle r="5" fill="none" stroke="${food.olive}" stroke-width="3.8"/><path d="M-4.2-2.8a5 5 0 0 1 2.4-1.9" stroke="${palette.dustyGray}" stroke-width="1.3" stroke-linecap="round" fill="none"/>`,
  onion:
    `<path d="M-7.5 3a8 8 0 1 1 14.5 1" stroke="${food.onion}" stroke-width="2.4" stroke-linecap="round" fill="none"/>` +
    `<path d="M-4.5 3.5A5 5 0 1 1 4 3.5" stroke="${food.onionLight}" stroke-width="2.4" stroke-linecap="round" fill="none"/>`,
  pepper:
    `<path d="M0-5.5C2-8 7.5-7 7-2.5 8.5 1 5.5 6 1.5 5.2-1.5 7.5-7.5 5-6.5 0-8.5-4.5-3.5-8 0-5.5z" fill="none" stroke="${food.greenShade}" stroke-width="3.4" stroke-linejoin="round"/>` +
    `<path d="M0-5.5C2-8 7.5-7 7-2.5 8.5 1 5.5 6 1.5 5.2-1.5 7.5-7.5 5-6.5 0-8.5-4.5-3.5-8 0-5.5z" fill="none" stroke="${palette.success500}" stroke-width="1.7"/>`,
  jalapeno:
    `<circle r="6.5" fill="${food.greenShade}"/><circle r="4.6" fill="${palette.pepperoncini500}"/>` +
    `<path d="M0-4v8M-3.5-2l7 4" stroke="${food.green}" stroke-width="1.4"/><g fill="${food.cream}"><circle cx="2.2" cy="-1.8" r="1"/><circle cx="-2.2" cy="1.6" r="1"/></g>`,
  pineapple:
    `<path d="M-7.5 3.5-3-6.5c1.5-1.5 5-1.5 6.5 0L8 3.5C8 6.5-7.5 6.5-7.5 3.5z" fill="${food.pineappleShade}"/>` +
    `<path d="M-7 2.5-3-6c1.5-1.3 4.5-1.3 6 0L7 2.5C6 4.5-6 4.5-7 2.5z" fill="${food.pineapple}"/>` +
    `<path d="M-1.5-4-3 1.5M1.5-4 3 1.5" stroke="${food.pineappleShade}" stroke-width="1.2" stroke-linecap="round"/>`,
  tomato:
    `<circle r="8.5" fill="${food.tomatoShade}"/><circle cx="-.4" cy="-.4" r="7.6" fill="${palette.crimson}"/>` +
    `<path d="M-.8-1.5-4.8-3.5a5.3 5.3 0 0 1 4-2.3zM1.2-1.5v-4.2a5.3 5.3 0 0 1 4 3zM1.5.8 5.6-.2A5.3 5.3 0 0 1 2.5 5zM-1.3.8-5.3-1.5A5.3 5.3 0 0 0 .8 5.2z" fill="${palette.loyaltyBronze}"/>` +
    `<path d="M-2.2-3.9v.1M2.5-3.6v.1M3.2 1.7v.1M-2.8 1.7v.1" stroke="${food.tomatoLight}" stroke-width="1.6" stroke-linecap="round"/>`,
  blueCheese:
    `<path d="M-7-2-2-6.5 5-5l3 5-3.5 5.5-7 1-5-3.5z" fill="${food.creamShade}" stroke="${food.creamShade}" stroke-width="2" stroke-linejoin="round"/>` +
    `<path d="M-7-2-2-6.5 5-5l2 4-3 4.5-6.5.8-4.8-2.6z" fill="${palette.white}" stroke="${palette.white}" stroke-width="1" stroke-linejoin="round"/>` +
    `<g fill="${palette.loyaltySilverDark}"><circle cx="-3" cy="-1.5" r="1.5"/><circle cx="2" cy="-3" r="1.2"/><circle cx="2.5" cy="1.5" r="1.7"/></g>`,
  shrimp:
    `<path d="M6.5-4.5C3-8.5-6-7-7 0s6 9 10 6" stroke="${food.shrimpShade}" stroke-width="5.6" stroke-linecap="round" fill="none"/>` +
    `<path d="M6.3-5C3-8.5-6-7-7-.5s6 8.5 9.8 5.7" stroke="${food.shrimp}" stroke-width="4.4" stroke-linecap="round" fill="none"/>` +
    `<path d="M-1.5-8.5-.5-4.5M-8.3-3.5l3.3 1.8M-8 4l3.3-1.8M-1.8 7.8-1 4.2" stroke="${food.shrimpLight}" stroke-width="1.5" stroke-linecap="round"/>` +
    `<path d="m3.5 5.5 5.5-2.5-1 3.5 1.5 3z" fill="${food.shrimpShade}" stroke="${food.shrimpShade}" stroke-linejoin="round"/>`,
  curedHam:
    `<path d="M-9 4c0-5 3-4 4.5-8S1-8.5 3-6.5 9-6 9-2 5 1.5 4 4.5-1 6.5-3 6-9 8-9 4z" fill="${food.hamLight}"/>` +
    `<path d="M-6.8 3.5c0-3.5 3-3.5 4.3-7S1.5-6.5 3-4.6 8-4.5 8-1.5 4 1 3 3.5-1 5-2.8 4.5-6.8 6-6.8 3.5z" fill="${food.tomatoShade}"/>` +
    `<path d="M-4 2.5C-1.5 1.5 0-1 .5-3.5M0 2.5C2.5 1.5 3.5-.5 5-2" stroke="${food.tomatoLight}" stroke-width="1.2" stroke-linecap="round" fill="none"/>`,
  creamCheese:
    `<path d="M-7.5 2.5C-8.5-3-4-7.5 1-7 6.5-7 9-1.5 7 2.5S-6 8-7.5 2.5z" fill="${food.creamShade}"/>` +
    `<path d="M-7 1.5C-8-3-4-7.3 1-6.8 6-6.8 8-2 6.3 1.5S-6 6-7 1.5z" fill="${palette.white}"/>` +
    `<path d="M-3.5 1C-4.5-3.5 3-5 3-1.2 3 1-.5 1-.5-.8" stroke="${food.creamShade}" stroke-width="1.5" stroke-linecap="round" fill="none"/>`,
  basil:
    `<path d="M-8 5C-8-3-2-7 8-6 8 3 1 8-8 5z" fill="${food.green}"/><path d="M-8 5C0 5 5 0 8-6 8 3 1 8-8 5z" fill="${food.greenShade}"/>` +
    `<path d="M-8 5C-3 3 1 0 4-3" stroke="${food.greenLight}" stroke-width="1.2" stroke-linecap="round" fill="none"/>`,
} as const;

export type Topping = keyof typeof pieces;
