/*
 * Collects the small pictures around the cart under the keys by which they are looked up. Plain
 * signs go through icon, tinyIcon, badge or done, which take a size and mostly a colour, while
 * drawings with several colours are composed here. The faces share one head and combine separate
 * eyes and mouths, so a change to one feature shows in each face that uses it.
 */
import { badge, done, icon, on24, tinyIcon } from '../frames';
import { food } from '../motifs/food';
import { bag, sliceGlyph } from '../motifs/glyphs';
import { pizza } from '../motifs/pizza';
import { pointsLogo } from '../motifs/pointsLogo';
import { largeTag } from '../motifs/shop';
import * as signs from '../motifs/signs';
import * as tiny from '../motifs/tiny';
import { palette } from '../palette';
import { drawing, place } from '../svg';

/**
 * The second stroke is only .1 long, so it shows as the dot below the bar.
 */
const exclamation = '<path d="M12 6.5v6.5M12 17v.1"/>';

/** A face. It only fills the middle 80 %, because the app draws a ring around it. */
const face = (features: string) =>
  drawing(
    30,
    30,
    `<circle cx="15" cy="15" r="12" fill="${food.cheeseShade}"/><circle cx="14.4" cy="14.4" r="11.2" fill="${palette.warning500}"/><g stroke="${palette.grey500}" stroke-width="1.7" stroke-linecap="round" stroke-linejoin="round">${features}</g>`,
  );
/**
 * Its own width of 2.4 overrides the 1.7 of the group in face, while the round caps are inherited.
 * A stroke of 1.2 thus becomes an oval 2.4 wide and 3.6 high. Eyes at 11 and 19 lie evenly around
 * the centre, 15.
 */
const eye = (x: number) => `<path d="M${x} 11.5v1.2" stroke-width="2.4"/>`;
/**
 * Has no stroke of its own; colour and width come from the group in face.
 */
const smile = '<path d="M9.5 17.5c2.5 4 8.5 4 11 0"/>';
/**
 * Closed and filled with white, so it reads as an open mouth with teeth, outlined by the group's
 * stroke.
 */
const grin = `<path d="M9 16.5h12c0 7.5-12 7.5-12 0z" fill="${palette.white}"/>`;
const laughingEyes = '<path d="M8.5 12.8c.6-2 2.9-2 3.5 0M18 12.8c.6-2 2.9-2 3.5 0"/>';
/**
 * Needs its own fill, because the group in face sets only the stroke and the lenses would not turn
 * dark.
 */
const sunglasses = `<path d="M5.5 10.5h19M7.5 10.5h6v2a2.5 2.5 0 0 1-5.5 0zM16.5 10.5h6l-.5 2a2.5 2.5 0 0 1-5.5 0z" fill="${palette.grey500}"/>`;

/**
 * The path uses 24-unit coordinates although the picture is 10 by 10; on24 makes them fit. The
 * stroke in the fill's colour rounds the corners and adds 1.5 units on each side, so the path must
 * stay that far from the edge.
 */
const triangle = (path: string) =>
  drawing(
    10,
    10,
    `<path d="${path}" fill="${palette.doveGray}" stroke="${palette.doveGray}" stroke-width="3" stroke-linejoin="round"/>`,
    on24,
  );

/**
 * The two literal types are the spellings for the two languages; another spelling does not
 * compile.
 */
const logo = (programme: 'Puntos' | 'Pontos') => drawing(160, 32, pointsLogo(programme));

/** The cart and what it proposes. */
export const cart = {
  time_small: tinyIcon(tiny.stopwatch, 14, palette.success500),
  coupon_remove: icon(signs.cross, 16, palette.dustyGray),
  coupon_success: done(16, palette.oceanGreen),
  coupon_error: badge(exclamation, 16, palette.crimson),

  winking_face: face(`${eye(11)}<path d="M17 12.5h4"/>${smile}`),
  grinning_face: face(eye(11) + eye(19) + grin),
  smiling_face_with_sunglasses: face(sunglasses + smile),
  beaming_face_with_smiling_eyes: face(laughingEyes + grin),
  slightly_smiling_face: face(`${eye(11)}${eye(19)}<path d="M10.5 18.5c2 2 7 2 9 0"/>`),
  circle_border: drawing(
    30,
    30,
    `<circle cx="15" cy="15" r="14.2" stroke="${palette.oceanGreen}" stroke-width="1.4"/>`,
  ),

  your_products: icon(bag, 24),
  points_logo: logo('Puntos'),
  points_logo_pt: logo('Pontos'),
  info_small: tinyIcon(tiny.info, 16),
  fold_up: triangle('M12 7.5 19 17H5z'),
  fold_down: triangle('M12 16.5 5 7h14z'),
  promo_badge: drawing(
    32,
    32,
    `<circle cx="16" cy="16" r="16" fill="${palette.warning500}"/>${place(largeTag, 16, 16, 0.5)}`,
  ),

  upsell: drawing(
    42,
    42,
    `${place(pizza(), 22, 20, 0.41)}<circle cx="9" cy="33" r="8.5" fill="${palette.oceanGreen}"/>${signs.lines('<path d="M9 37.5v-9M5 32l4-4 4 4"/>', palette.white, 2)}`,
  ),
  upsell_check: done(13, palette.oceanGreen),
  upsell_remove: icon(signs.cross, 20, palette.dustyGray),

  detail_arrow: icon(signs.chevronRight, 8, palette.success500),
  card_add: badge(signs.plus, 18, palette.oceanGreen),
  card_added: icon(signs.check, 18, palette.success500),
  slice_count: drawing(16, 16, sliceGlyph(palette.doveGray), on24),
};
