/*
 * Composes SVG markup from shared motifs and local fragments, and gives each finished picture a
 * name and a frame. Fragments are plain strings joined in painting order, so a later one covers an
 * earlier one: a shape in a darker shade comes first, and a slightly smaller light one on top
 * leaves a dark edge. Changing the order therefore changes what is visible. Some fragments already
 * use the coordinates of their picture, while others are drawn near 0, 0 and need place to bring
 * them to their position. With place, the point 0, 0 of the fragment lands at the given position,
 * whether that is its middle or, as with the warning sign, its top left corner.
 */
import { icon, scene, tinyIcon } from '../frames';
import { boxSilhouette, closedBox } from '../motifs/box';
import { food } from '../motifs/food';
import * as signs from '../motifs/signs';
import { slice } from '../motifs/slice';
import * as tiny from '../motifs/tiny';
import { palette } from '../palette';
import { drawing, place } from '../svg';

/** A warning sign, 66 × 58. */
const warning = `<path d="M28 5 3 49a6 6 0 0 0 5 9h50a6 6 0 0 0 5-9L38 5a6 6 0 0 0-10 0z" fill="${food.cheeseShade}"/><path d="M28 5 3 49a6 6 0 0 0 5 9h42a6 6 0 0 0 5-9L32.5 8 30 3.5c-.7.3-1.4.8-2 1.5z" fill="${palette.warning500}"/><path d="M31 21v16M31 47v.1" stroke="${palette.grey500}" stroke-width="6.5" stroke-linecap="round"/>`;

/**
 * Draws open lines without a fill. The round ends matter for dots: a path such as 'M-10-14v.1' is
 * only 0.1 long, but with a width of 6 its two round ends make a dot about 6 across. With flat
 * ends it would nearly vanish.
 */
const strokes = (paths: string, width: number, color: string = palette.grey500) =>
  `<path d="${paths}" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

/**
 * Two dots for eyes, a curved mouth and two brows whose inner ends are higher. The face lies
 * around x = 0, so it can be put on different bodies with place. On the phone of ic_network_error,
 * it is placed at 43, 74 with the scale 0.62: the left eye at -10, -14 lands at 43 - 6.2 = 36.8
 * and 74 - 8.7 = 65.3, within the white screen that spans 28 to 58 and 41 to 91.
 */
const worried =
  strokes('M-10-14v.1M9-14v.1', 6) +
  strokes('M-6-2c2-4 8-4 10 0', 3) +
  strokes('M-15-21.5l6-2.5M14-21.5l-6-2.5', 2.8);

/** A plug that is separated from its socket. */
const unplugged =
  strokes('M43 101v9c0 10 5 15 15 15M111 88v20c0 12-5 17-14 17', 4, palette.doveGray) +
  strokes('M68 121h6M68 129h6', 3, palette.grey500) +
  `<path d="M56 116h8a5 5 0 0 1 5 5v8a5 5 0 0 1-5 5h-8z" fill="${palette.crimson}"/><path d="M100 116h-9a5 5 0 0 0-5 5v8a5 5 0 0 0 5 5h9z" fill="${palette.oceanGreen}"/>` +
  strokes('M70 108l-3-6M78 106v-7M86 108l3-6', 3.5, food.cheeseShade);

/** An oven that is being repaired. */
const maintenance =
  `<ellipse cx="132" cy="154" rx="126" ry="12" fill="${palette.basil50}"/>` +
  `<path d="M128 14h24v30h-24z" fill="${food.tomatoShade}"/><rect x="123" y="8" width="34" height="10" rx="4" fill="${palette.grey500}"/>` +
  `<path d="M42 142V92c0-40 30-64 66-64s66 24 66 64v50z" fill="${food.tomatoShade}"/><path d="M42 142V92c0-40 30-64 66-64 8 0 16 1 23 3 20 12 31 33 31 61v50z" fill="${palette.crimson}"/>` +
  strokes(
    'M62 64l12 8M88 42l5 12M126 42l-4 12M152 66l-11 7M50 96h14M50 120h14M152 96h-10M152 120h-10',
    4,
    food.tomatoLight,
  ) +
  `<path d="M72 142v-38c0-22 15-34 36-34s36 12 36 34v38z" fill="${palette.grey500}"/><path d="M82 142v-36c0-16 10-26 26-26s26 10 26 26v36z" fill="${food.chocolate}"/>` +
  `<path d="M108 138c-15 0-21-10-16-20 2-5 7-7 8-15 10 4 9 11 13 12 2-2 2-6 1-9 9 4 14 12 11 20-2 8-8 12-17 12z" fill="${food.cheeseShade}"/><path d="M108 138c-8 0-12-5-9-11 1-3 4-4 5-8 6 2 5 6 8 7 1-1 1-2 1-4 5 3 7 6 5 10-1 4-5 6-10 6z" fill="${palette.warning500}"/>` +
  `<rect x="32" y="140" width="152" height="14" rx="5" fill="${food.woodShade}"/><rect x="32" y="140" width="144" height="10" rx="5" fill="${food.wood}"/>` +
  `<g transform="translate(212 106) rotate(6)">${strokes('M0 10V-22', 8, palette.loyaltySilverDark)}<path d="M-5-44a14 14 0 0 0-3 24h16a14 14 0 0 0-3-24v12H-5z" fill="${palette.loyaltySilverDark}"/></g>` +
  strokes('M240 108V82', 7, food.toast) +
  `<rect x="228" y="68" width="28" height="14" rx="4" fill="${palette.grey500}"/>` +
  `<rect x="192" y="106" width="64" height="48" rx="6" fill="${food.boxShade}"/><rect x="192" y="106" width="58" height="44" rx="6" fill="${palette.basil500}"/><path d="M192 120h64v-8a6 6 0 0 0-6-6h-52a6 6 0 0 0-6 6z" fill="${palette.basil400}"/><rect x="217" y="115" width="14" height="11" rx="2" fill="${palette.warning500}"/>`;

/** The pictures that the whole app uses, such as those for closing, loading, failures, fields and lists. */
export const shell = {
  ic_visibility: icon(signs.eye, 20),
  ic_visibility_off: icon(signs.eye + signs.struckThrough, 20),
  ic_delete: icon(signs.inCircle(signs.cross), 20),
  ic_delete_bin: icon(signs.bin, 24, palette.white),
  ic_top_bar: icon(signs.inCircle(signs.plus), 20, palette.basil500),
  arrow_up: icon(signs.chevronUp, 15),
  arrow_down: icon(signs.chevronDown, 15),
  list_note: tinyIcon(tiny.note, 15),
  tick: icon(signs.check, 12, palette.white),

  img_pizzabox_placeholder: drawing(96, 64, boxSilhouette(palette.white), {
    viewBox: '2 28 96 64',
    aliases: ['new_img_pizzabox_placeholder'],
  }),
  ic_error_warning: scene(place(slice('none') + worried, 66, 76, 1.25) + place(warning, 86, 88, 0.8)),
  ic_network_error: scene(
    `<rect x="24" y="34" width="38" height="68" rx="7" fill="${palette.grey500}"/><rect x="28" y="41" width="30" height="50" rx="3" fill="${palette.white}"/>${place(worried, 43, 74, 0.62)}${unplugged}${place(closedBox, 82, 38, 0.58)}`,
  ),
  ic_no_list: scene(
    `<rect x="39" y="32" width="72" height="96" rx="8" fill="${food.woodShade}"/><rect x="39" y="32" width="67" height="93" rx="8" fill="${food.wood}"/><rect x="47" y="43" width="56" height="76" rx="4" fill="${palette.white}"/>` +
      `<path d="M66 27h18a4 4 0 0 1 4 4v5h3a3 3 0 0 1 3 3v9H56v-9a3 3 0 0 1 3-3h3v-5a4 4 0 0 1 4-4z" fill="${palette.basil500}"/>` +
      strokes('M65 78v.1M85 78v.1', 6, palette.doveGray) +
      strokes('M69 91h12', 3.5, palette.doveGray),
  ),
  ic_maintenance: drawing(265, 170, maintenance),
};
