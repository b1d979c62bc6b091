/*
 * Makes the banners, product labels, level medals and line controls of the menu. Banner artwork is
 * built once as a constant and shared between languages, with only the title passed in. Several
 * motifs are drawn around 0, 0, so their pictures use a viewBox that starts at a negative value,
 * while signs on a grid start at 0, 0.
 */
import { icon, tinyIcon } from '../frames';
import { openBox } from '../motifs/box';
import { food } from '../motifs/food';
import { hand } from '../motifs/hand';
import { halvesPizza, pizza } from '../motifs/pizza';
import { whitePointsLogo } from '../motifs/pointsLogo';
import * as signs from '../motifs/signs';
import { type levels, medal, star, stars } from '../motifs/stars';
import { chillies, leaf, sprout } from '../motifs/tags';
import { padlock, pencil } from '../motifs/tiny';
import { pieces } from '../motifs/toppings';
import { palette } from '../palette';
import { drawing, place } from '../svg';
import { words } from '../words';

/**
 * The title is painted last, so it stays readable if the artwork reaches under it. It starts at x
 * = 18, and the artwork passed in is placed from about the middle to the right.
 */
const banner = (ground: string, title: string, content: string) =>
  drawing(
    340,
    80,
    `<path d="M0 0h340v80H0z" fill="${ground}"/>${content}${words(title, { x: 18, y: 48, size: 24, color: palette.white })}`,
    { fills: true },
  );

/**
 * Each hand follows the piece it holds and so covers part of it. Both sit 4 units further out and
 * 3 higher than their piece: 304, 23 for the basil at 300, 26, and 236, 28 for the pepperoni at
 * 240, 31. The left hand is mirrored by a negative x scale, which is why it has a transform of its
 * own instead of place.
 */
const toppingHands =
  place(pizza({ toppings: ['tomato', 'mushroom', 'pepper'] }), 266, 50, 1.15) +
  place(pieces.basil, 300, 26, 1.5, 20) +
  place(hand('light', palette.oceanGreen), 304, 23, 0.9) +
  place(pieces.pepperoni, 240, 31, 1.5) +
  `<g transform="translate(236 28) scale(-.9 .9)">${hand('dark', palette.warning500)}</g>`;

/**
 * Centred at y = 40, half the banner's height; the lists are the left and the right half.
 */
const twoHalves = place(halvesPizza(['pepperoni'], ['mushroom', 'pepper']), 280, 40, 1.2);

/**
 * Used for three titles, so a change to the colour or artwork reaches all of them.
 */
const makeYourOwn = (title: string) => banner(palette.basil500, title, toppingHands);
/**
 * Same frame as the other banner, told apart by the crimson ground and the divided pizza.
 */
const byHalves = (title: string) => banner(palette.crimson, title, twoHalves);

/** A heart, 20 wide around 0, 0. */
const heart = `<path d="M0 9C-6 4.5-10 1-10-3.5A5.2 5.2 0 0 1 0-5.5 5.2 5.2 0 0 1 10-3.5C10 1 6 4.5 0 9z" fill="${palette.crimson}"/>`;

/**
 * The content is drawn on a grid of 16 units and shown at 15, so it shrinks slightly, by a factor
 * of about 0.94.
 */
const tag = (content: string) => drawing(15, 15, content, { viewBox: '0 0 16 16' });

/**
 * The name must be a key of levels, which is imported as a type only, so a new level there is
 * accepted here without a change. The window of 62 units runs from -31 to 31 because the medal is
 * drawn around 0, 0.
 */
const level = (name: keyof typeof levels) => drawing(60, 60, medal(name), { viewBox: '-31 -31 62 62' });

/** The pictures for the menu, for promotions and for the labels on product cards. */
export const menu = {
  cyop_banner_es: makeYourOwn('Arma tu Pizza'),
  cyop_banner_spain: makeYourOwn('Crea tu Pizza'),
  cyop_banner_pt: makeYourOwn('Cria a tua Pizza'),
  half_pizza_banner_es: byHalves('Pizza por mitades'),
  half_pizza_banner_pt: byHalves('Pizza por metades'),
  placeholder_banner_quickorder: drawing(
    310,
    155,
    `<path d="M0 0h310v155H0z" fill="${palette.warning500}"/>` +
      `<circle cx="155" cy="78" r="90" fill="${food.cheesePool}"/>` +
      `<path d="M42 46h38M14 68h66M32 90h44" stroke="${palette.white}" stroke-width="6" stroke-linecap="round"/>` +
      place(openBox, 90, 2, 1.28, -4) +
      place(heart, 232, 34, 2.2, 10) +
      place(heart, 276, 74, 1.4, -8),
  ),

  ic_mild: tag(chillies(1, palette.warning700)),
  ic_spicy: tag(chillies(2, '#FF3333')),
  ic_hot: tag(chillies(3, '#B50000')),
  ic_vegetarian: tag(leaf('#487257')),
  ic_vegan: tag(sprout(palette.success500)),

  stars: drawing(12, 12, stars(palette.tagDangerTextColor), { viewBox: '0 0 24 24' }),
  plus: icon(signs.plus, 16, palette.white),
  lock: tinyIcon(padlock, 16, palette.white),
  add_round: icon(signs.plus, 18, palette.white),
  line_modify: tinyIcon(pencil, 16, palette.white),
  line_remove: icon(signs.minus, 16, palette.white),
  line_add: icon(signs.plus, 16, palette.white),
  level_star: drawing(12, 12, star(palette.white), { viewBox: '-11 -11 22 22' }),
  level_bronze: level('bronze'),
  level_silver: level('silver'),
  level_gold: level('gold'),
  points_logo_white: drawing(50, 10, whitePointsLogo('Puntos'), { viewBox: '0 0 160 32' }),
  points_logo_white_pt: drawing(50, 10, whitePointsLogo('Pontos'), { viewBox: '0 0 160 32' }),
  ban: icon(signs.ban, 20, palette.grey300),
  legal_age: drawing(
    25,
    25,
    `<circle cx="12.5" cy="12.5" r="11.3" stroke="${palette.crimson}" stroke-width="2"/>${words('18+', { x: 12.4, y: 16.2, size: 10.5, color: palette.crimson, anchor: 'middle' })}`,
  ),
  no_results: drawing(
    72,
    60,
    `<circle cx="31" cy="31" r="28" fill="${palette.alto}"/><circle cx="30" cy="30" r="27" fill="${palette.separator}"/><circle cx="30" cy="30" r="18" fill="${palette.white}"/>` +
      `<path d="M54 44l11 11" stroke="${palette.basil500}" stroke-width="7" stroke-linecap="round"/><circle cx="44" cy="34" r="14.5" fill="${palette.oceanGreenSoft}" stroke="${palette.basil400}" stroke-width="5"/><path d="M36 32c1-4 4-6 8-6" stroke="${palette.white}" stroke-width="3" stroke-linecap="round"/>`,
  ),
};
