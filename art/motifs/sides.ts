import { palette } from '../palette';
import { place } from '../svg';
import { food } from './food';
import { pieces } from './toppings';

const stick = `<rect x="-6" y="-36" width="12" height="62" rx="6" fill="${food.crustShade}"/><rect x="-6" y="-36" width="9.5" height="62" rx="4.7" fill="${food.crust}"/><path d="M-3-25l5-4M-3-14l5-4M-3-3l5-4" stroke="${food.cheeseLight}" stroke-width="2.5" stroke-linecap="round"/>`;

/** All around 0, 0 and about 92 wide or high. */
export const doughSticks =
  [
    [-25, -4, -16],
    [25, -4, 16],
    [-13, -9, -7],
    [13, -9, 7],
    [0, -12, 0],
  ]
    .map(([x = 0, y = 0, turn]) => place(stick, x, y, 1, turn))
    .join('') +
  `<path d="M-38 2h76l-7 34a8 8 0 0 1-8 6h-46a8 8 0 0 1-8-6z" fill="${food.boxShade}"/>` +
  `<path d="M-38 2h68l-6 30a6 6 0 0 1-6 5h-50z" fill="${palette.basil500}"/>` +
  `<path d="M-42 0h84" stroke="${palette.basil400}" stroke-width="9" stroke-linecap="round"/>` +
  place(
    pieces.basil.replaceAll(food.green, palette.white).replaceAll(food.greenShade, palette.basil50),
    -3,
    21,
    0.9,
  );

const garlicStick =
  `<rect x="-10.5" y="-28" width="23" height="58" rx="10" fill="${food.toast}"/><rect x="-11.5" y="-29" width="22" height="57" rx="10" fill="${food.crust}"/><rect x="-7.5" y="-24.5" width="14" height="48" rx="6.5" fill="${food.cheeseLight}"/>` +
  `<path d="M-2-17l3 2M2-7l-3 2M-3 4l3 1M2 14l-3 2" stroke="${food.green}" stroke-width="3.5" stroke-linecap="round"/>`;

export const garlicBread =
  `<rect x="-47" y="-30" width="94" height="68" rx="14" fill="${food.woodShade}"/><rect x="-47" y="-34" width="94" height="67" rx="14" fill="${food.wood}"/>` +
  [-29, -1, 27].map((x, i) => place(garlicStick, x, [2, -3, 1][i] ?? 0, 1.1, [-6, 2, 7][i])).join('');

const wing =
  `<path d="M-6 24-3 4M-6 24" stroke="${food.creamShade}" stroke-width="7" stroke-linecap="round"/><circle cx="-8.5" cy="26" r="4.5" fill="${food.cream}"/><circle cx="-2.5" cy="27.5" r="4.5" fill="${food.cream}"/>` +
  `<path d="M-8 12C-20-2-16-26 2-27S22-6 8 10C4 15-4 17-8 12z" fill="${palette.loyaltyBronzeDark}"/>` +
  `<path d="M-8 10C-19-3-15-25 1-26S18-7 5 8C1 13-5 14-8 10z" fill="${palette.loyaltyBronze}"/>` +
  `<path d="M-9-8c0-6 3-10 8-11" stroke="${food.shrimpLight}" stroke-width="4" stroke-linecap="round" fill="none"/>`;

export const dip = (sauce: string, swirl: string) =>
  `<path d="M-21 0h42l-4 17a5 5 0 0 1-5 4h-24a5 5 0 0 1-5-4z" fill="${palette.alto}"/><path d="M-21 0h35l-4 14a5 5 0 0 1-5 4h-22z" fill="${palette.white}"/>` +
  `<ellipse rx="24" ry="10" fill="${palette.white}"/><ellipse cy=".5" rx="19.5" ry="7" fill="${sauce}"/><path d="M-9 1c3-4 10-4 13-1" stroke="${swirl}" stroke-width="3" stroke-linecap="round" fill="none"/>`;

export const wings =
  place(wing, -22, -9, 1, 24) +
  place(wing, 24, -9, 1, -18) +
  place(wing, 1, -12, 1.1, 3) +
  place(dip(food.bbq, food.chocolateLight), 0, 28, 0.95);

const ball = `<circle r="13.5" fill="${food.crustShade}"/><circle cx="-1" cy="-1.3" r="12" fill="${food.crust}"/><path d="M-6-5c1-2 3-3.5 5.5-3.5" stroke="${food.cheeseLight}" stroke-width="3" stroke-linecap="round" fill="none"/><path d="M3 3l2 1M-4 5h1" stroke="${food.green}" stroke-width="2.5" stroke-linecap="round"/>`;

export const doughBalls =
  [
    [-12, -29],
    [12, -29],
    [-25, -11],
    [0, -14],
    [25, -11],
  ]
    .map(([x = 0, y = 0]) => place(ball, x, y, 1.05))
    .join('') +
  `<path d="M-45-2h90c0 24-16 40-32 40h-26C-29 38-45 22-45-2z" fill="${food.boxShade}"/><path d="M-45-2h82c-2 20-14 34-30 34h-30C-37 26-45 14-45-2z" fill="${palette.basil500}"/><path d="M-44-1h88" stroke="${palette.basil400}" stroke-width="7" stroke-linecap="round"/>`;

const wedge = `<path d="M-8 24C-16 6-14-18 0-28 12-18 16 6 9 24c-4 5-13 5-17 0z" fill="${food.toast}"/><path d="M-6 22C-11 6-10-16 0-28 5-16 7 6 5 22c-2 4-9 4-11 0z" fill="${food.cheese}"/><path d="M-2 8c-1-6-1-12 0-17" stroke="${food.cheeseLight}" stroke-width="3" stroke-linecap="round" fill="none"/>`;

export const wedges =
  [
    [-28, -10, -26],
    [28, -10, 26],
    [-14, -17, -10],
    [15, -16, 12],
    [0, -9, 2],
  ]
    .map(([x = 0, y = 0, turn]) => place(wedge, x, y, 0.95, turn))
    .join('') +
  `<path d="M-38-4C-20 6 20 6 38-4l-9 40a8 8 0 0 1-8 6h-42a8 8 0 0 1-8-6z" fill="${palette.success500}"/>` +
  `<path d="M-38-4C-22 5 10 6 30-1l-8 33a6 6 0 0 1-6 5h-45z" fill="${palette.oceanGreen}"/><path d="M-17 3l4 34M5 4v33" stroke="${food.cream}" stroke-width="6"/>`;
