import { openBox } from '../motifs/box';
import { hand } from '../motifs/hand';
import { padlock } from '../motifs/people';
import { halvesPizza, pizza, place } from '../motifs/pizza';
import { whitePointsLogo } from '../motifs/pointsLogo';
import { pencil } from '../motifs/shop';
import * as signs from '../motifs/signs';
import { type levels, medal, star, stars } from '../motifs/stars';
import { chillies, leaf, sprout } from '../motifs/tags';
import { pieces } from '../motifs/toppings';
import { palette } from '../palette';
import { drawing } from '../svg';
import { words } from '../words';

const banner = (ground: string, title: string, content: string, aliases: readonly string[] = []) =>
  drawing(
    340,
    80,
    `<path d="M0 0h340v80H0z" fill="${ground}"/>${content}${words(title, { x: 18, y: 48, size: 24, color: palette.white })}`,
    { aliases },
  );

const toppingHands =
  place(pizza({ toppings: ['tomato', 'mushroom', 'pepper'] }), 266, 50, 1.15) +
  place(pieces.basil, 300, 26, 1.5, 20) +
  place(hand('light', palette.oceanGreen), 304, 23, 0.9) +
  place(pieces.pepperoni, 240, 31, 1.5) +
  `<g transform="translate(236 28) scale(-.9 .9)">${hand('dark', palette.warning500)}</g>`;

const twoHalves = place(
  halvesPizza({ toppings: ['pepperoni'] }, { toppings: ['mushroom', 'pepper'] }),
  280,
  40,
  1.2,
);

const makeYourOwn = (title: string) => banner(palette.basil500, title, toppingHands);
const byHalves = (title: string) => banner(palette.crimson, title, twoHalves);

const tag = (content: string) => drawing(15, 15, content, { viewBox: '0 0 16 16' });

/** White, so that the app can give it any colour. */
const sign = (paths: string, size = 16) =>
  drawing(size, size, signs.lines(paths, palette.white, 2.5), { viewBox: '0 0 24 24' });

const level = (name: keyof typeof levels) => drawing(60, 60, medal(name), { viewBox: '-31 -31 62 62' });

/** Menu, promotions and what is written on product cards. */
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
      `<path d="M52 42h38M30 62h56M46 82h40" stroke="${palette.white}" stroke-width="6" stroke-linecap="round"/>` +
      place(openBox, 98, -4, 1.15) +
      `<path d="M0 8C-14-2-12-14-5-14c3 0 5 2 5 4 0-2 2-4 5-4 7 0 9 12-5 22z" transform="translate(246 46) scale(1.6)" fill="${palette.crimson}"/>`,
  ),

  ic_mild: tag(chillies(1, '#B5934E')),
  ic_spicy: tag(chillies(2, '#FF3333')),
  ic_hot: tag(chillies(3, '#B50000')),
  ic_vegetarian: tag(leaf('#487257')),
  ic_vegan: tag(sprout('#65A17A')),

  stars: drawing(12, 12, stars(palette.tagDangerTextColor), { viewBox: '0 0 24 24' }),
  plus: sign(signs.plus),
  lock: sign(padlock),
  add_round: sign(signs.plus, 18),
  line_modify: sign(pencil),
  line_remove: sign(signs.minus),
  line_add: sign(signs.plus),
  level_star: drawing(12, 12, star(palette.white), { viewBox: '-11 -11 22 22' }),
  level_bronze: level('bronze'),
  level_silver: level('silver'),
  level_gold: level('gold'),
  points_logo_white: drawing(50, 10, whitePointsLogo('Puntos'), { viewBox: '0 0 160 32' }),
  points_logo_white_pt: drawing(50, 10, whitePointsLogo('Pontos'), { viewBox: '0 0 160 32' }),
  legal_age: drawing(
    25,
    25,
    `<circle cx="12.5" cy="12.5" r="11.3" stroke="${palette.crimson}" stroke-width="2"/>${words('18+', { x: 12.4, y: 16.2, size: 10.5, color: palette.crimson, anchor: 'middle' })}`,
  ),
  no_results: drawing(
    72,
    60,
    `<ellipse cx="32" cy="34" rx="30" ry="24" fill="${palette.alto}"/><ellipse cx="32" cy="32" rx="30" ry="23.5" fill="${palette.separator}"/><ellipse cx="32" cy="32" rx="20" ry="15" fill="${palette.white}"/>` +
      `<path d="m54 40 12 13" stroke="${palette.basil500}" stroke-width="7" stroke-linecap="round"/><circle cx="43" cy="27" r="15" fill="${palette.oceanGreenSoft}" stroke="${palette.basil400}" stroke-width="5"/><path d="M35 25c1-4 4-6 8-6" stroke="${palette.white}" stroke-width="3" stroke-linecap="round"/>`,
  ),
};
