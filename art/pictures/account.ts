/*
 * Gathers the pictures for signing in and for the customer's account in one object, keyed by
 * picture name. Fragments from the motifs are wrapped by drawing, icon, tinyIcon or scene, which
 * give them their size. The larger parts, such as the login pattern, the starry sky and the
 * portrait, are strings built beforehand as the module loads. Their positions and turns are
 * written out or computed from row and column, not random, so the same input gives the same
 * pictures each time.
 */
import { icon, scene, tinyIcon } from '../frames';
import { wordmark, wordmarkWidth } from '../motifs/brand';
import { brandSign } from '../motifs/brands';
import { food } from '../motifs/food';
import { skins } from '../motifs/hand';
import * as people from '../motifs/people';
import { chevronRight, lines, warning } from '../motifs/signs';
import { silhouette } from '../motifs/silhouette';
import { slice } from '../motifs/slice';
import { star } from '../motifs/stars';
import * as tiny from '../motifs/tiny';
import type { Topping } from '../motifs/toppings';
import { palette } from '../palette';
import { drawing, place } from '../svg';

/**
 * The parameter's type is taken from brandSign, so the two accept the same names. The sign sits at
 * 12, 12, the middle of the picture.
 */
const provider = (name: Parameters<typeof brandSign>[0]) =>
  drawing(24, 24, place(brandSign(name, palette.white, 22), 12, 12));

/**
 * The pattern picks from this list by index, so changing its order or length rearranges the login
 * background.
 */
const toppings: readonly Topping[] = ['pepperoni', 'mushroom', 'olive', 'basil', 'pepper', 'onion', 'tomato'];

/** The pattern of the background. It only covers the upper part, because the logo and the fields are below. */
const pattern = Array.from({ length: 4 }, (_, row) =>
  Array.from({ length: row % 2 ? 5 : 4 }, (_, column) => {
    // Odd rows have five pieces at 0 to 390, so the outer two are cut by the edges. Even rows have
    // four, half a step further in, at 48.75 to 341.25.
    const x = (column + (row % 2 ? 0 : 0.5)) * 97.5;
    const y = 32 + row * 58;
    // Row 1, column 2 gives (6 + 2) % 7 = 1, a mushroom. The remainder keeps the index within the
    // list, so the fallback only satisfies the type checker.
    const piece = toppings[(column * 3 + row * 2) % toppings.length] ?? 'basil';
    const turn = (column * 47 + row * 83) % 360;
    const color = (column + row) % 2 ? palette.basil50 : palette.dough500;
    // This holds once in each row, at columns 0, 3, 1 and 4 from the top down. A slice tilts by
    // -30 to 29 degrees instead of turning fully: row 1, column 3 has a turn of 224, and 224 % 60
    // - 30 is 14.
    return (column + row * 2) % 5 === 0
      ? place(silhouette('slice', color, palette.white), x, y, 0.62, (turn % 60) - 30)
      : place(silhouette(piece, color, palette.white), x, y, 2.3, turn);
  }).join(''),
).join('');

const pale = (topping: Topping) => silhouette(topping, palette.white, palette.basil50);

const [skin] = skins.light;

/**
 * The shoulders end in arcs of the same radius as the background circle, so they follow its edge
 * without a clip path. The eyes are strokes of 0.1 that show as dots because of their round caps.
 */
const portrait = `<circle cx="19" cy="19" r="19" fill="${palette.oceanGreenSoft}"/><path d="M5.8 32.7C7.5 26.5 12.5 23.5 19 23.5s11.5 3 13.2 9.2A19 19 0 0 1 19 38a19 19 0 0 1-13.2-5.3z" fill="${palette.basil500}"/><circle cx="19" cy="15" r="7.5" fill="${skin}"/><path d="M11 14c-.5-6 3-9 8-9s8.5 3 8 9c-2-1-3-2.5-3.5-4-3 2-8 2.5-12.5 4z" fill="${food.chocolate}"/><path d="M16.3 15.3v.1M21.7 15.3v.1" stroke="${palette.grey500}" stroke-width="1.8" stroke-linecap="round"/><path d="M16.5 18.3c1.3 1.5 3.7 1.5 5 0" stroke="${palette.grey500}" stroke-width="1.2" stroke-linecap="round"/>`;

/**
 * Each entry is x, y and scale on a ground of 350 by 640. Between the top and bottom groups the
 * stars stay near the sides, which leaves the middle free. The turn comes from x, so 30 gives 210
 * % 40 = 10 degrees.
 */
const starSky = (
  [
    [30, 40, 1.3],
    [80, 24, 0.7],
    [140, 46, 0.9],
    [205, 26, 0.6],
    [262, 48, 1.2],
    [318, 28, 0.8],
    [22, 120, 0.7],
    [330, 118, 1],
    [40, 200, 1],
    [318, 210, 0.7],
    [24, 300, 0.8],
    [330, 300, 1.2],
    [36, 400, 1.3],
    [312, 396, 0.8],
    [22, 490, 0.7],
    [328, 486, 1],
    [46, 580, 1],
    [120, 612, 0.7],
    [190, 590, 1.1],
    [256, 616, 0.7],
    [316, 584, 1.2],
  ] as const
)
  .map(([x, y, size]) => place(star(palette.oceanGreenSoft), x, y, size, (x * 7) % 40))
  .join('');

/** Signing in, and all that belongs to the customer's account. */
export const account = {
  bg_login_food: drawing(390, 844, `<path d="M0 0h390v844H0z" fill="${palette.white}"/>${pattern}`),
  logo_horizontal_color_green: drawing(200, 40, wordmark(), {
    viewBox: `${(wordmarkWidth - 240) / 2} 0 240 48`,
  }),
  provider_facebook: provider('facebook'),
  provider_google: provider('google'),
  provider_apple: provider('apple'),

  ic_user: icon(people.person, 18),
  ic_mail: icon(people.mail, 18),
  ic_phone: icon(people.phone, 18),
  ic_cake: icon(people.cake, 18),
  ic_password: icon(people.padlock, 18),
  lock_small: tinyIcon(tiny.padlock, 12),
  changed_password_lock: drawing(
    150,
    180,
    `<path fill-rule="evenodd" d="M30 78h-6a14 14 0 0 0-14 14v68a14 14 0 0 0 14 14h102a14 14 0 0 0 14-14V92a14 14 0 0 0-14-14h-6V52a45 45 0 0 0-90 0zm20 0V52a25 25 0 0 1 50 0v26zm25 28a13 13 0 0 1 7 24v16a7 7 0 0 1-14 0v-16a13 13 0 0 1 7-24z" fill="${palette.alto}"/>`,
  ),

  bg_join_stars: drawing(350, 640, `<path d="M0 0h350v640H0z" fill="${palette.basil50}"/>${starSky}`),
  ic_join_stars: drawing(
    120,
    70,
    place(slice(), 60, 46, 0.5) +
      place(star(), 60, 11, 1) +
      place(star(), 27, 22, 0.85, -16) +
      place(star(), 93, 22, 0.85, 16),
  ),
  ic_profile_colors: drawing(38, 38, portrait),
  img_profile_bg: drawing(
    390,
    844,
    `<path d="M0 0h390v844H0z" fill="${palette.basil50}"/>` +
      place(pale('basil'), 40, 60, 2.6, 20) +
      place(pale('pepper'), 116, 44, 2.4) +
      place(pale('tomato'), 330, 54, 2.6) +
      place(pale('olive'), 120, 130, 2.4) +
      place(pale('mushroom'), 250, 120, 2.4, 30),
  ),

  ic_localizacion_red: tinyIcon(tiny.pin, 14, palette.red),
  ic_apt: { ...icon(people.building, 18), aliases: ['ic_dpt'] },
  company_card: icon(people.building, 24),
  ic_help: tinyIcon(tiny.help, 14),
  ic_terms_conditions: tinyIcon(tiny.documentWithTick, 14),
  'ic-franchises': tinyIcon(tiny.franchise, 14),
  ic_angle_right_grey: drawing(8, 14, lines(chevronRight, palette.dustyGray, 2.4), { viewBox: '6 3 12 18' }),
  bill: scene(
    `<path d="M45 22h60v106l-10-7-10 7-10-7-10 7-10-7-10 7z" fill="${palette.white}"/><path d="M96 22h9v106l-9-6.3z" fill="${palette.alto}"/><g stroke="${palette.alto}" stroke-width="5" stroke-linecap="round"><path d="M56 38h34M56 51h34M56 64h20"/></g><g transform="translate(74 74) rotate(-10)"><circle cx="16" cy="16" r="21" stroke="${palette.oceanGreen}" stroke-width="4"/><g transform="translate(4 4)">${lines(people.building, palette.oceanGreen, 2.4)}</g></g>`,
  ),
  warning_small: icon(warning, 20, palette.crimson),
};
