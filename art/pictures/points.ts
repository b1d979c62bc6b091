/*
 * Draws the pictures of the points programme, its invitations and its gift cards. Stars, slices,
 * hands and bows are reused at many sizes, with white passed to star where the ground is coloured.
 * The large scenes are sums of fragments whose order gives the depth: in landing_head the fingers
 * come after the phone, so they appear to hold it. In gifts the parcels are placed at y = 207, the
 * height of the picture, and the bows after them.
 */
import { icon } from '../frames';
import { openBox } from '../motifs/box';
import { mark } from '../motifs/brand';
import { brandSign } from '../motifs/brands';
import { food } from '../motifs/food';
import { bow, greens, parcel, reds } from '../motifs/gift';
import { sliceGlyph } from '../motifs/glyphs';
import { hand, skins } from '../motifs/hand';
import { largeTag } from '../motifs/shop';
import * as signs from '../motifs/signs';
import { slice } from '../motifs/slice';
import { star, stars } from '../motifs/stars';
import { palette } from '../palette';
import { drawing, place } from '../svg';
import { words } from '../words';

/**
 * Flips a fragment around x = 0, so a point at 5 goes to -5. It wraps the fragment before place
 * moves it, so the position itself is not flipped. In share, the hands at 49 and 21 with turns of
 * 42 and -42 therefore mirror each other around 35, the middle of the picture.
 */
const mirrored = (fragment: string) => `<g transform="scale(-1 1)">${fragment}</g>`;

/**
 * For the person in landing_head: the second, darker colour is the neck, the first the face, arm
 * and fingers.
 */
const [skin, skinShade] = skins.light;

/**
 * The circle fills the whole 48 by 48 picture. The content is added as it is, so a caller has to
 * centre it at 24, 24 itself.
 */
const disc = (content: string) =>
  drawing(48, 48, `<circle cx="24" cy="24" r="24" fill="${palette.oceanGreen}"/>${content}`);
/**
 * Centres a sign from the 24-unit grid: scaled by 1.1 it is 26.4 wide, and (48 - 26.4) / 2 gives
 * the shift of 10.8. If the scale changes, the shift has to change with it.
 */
const discSign = (paths: string) =>
  disc(`<g transform="translate(10.8 10.8) scale(1.1)">${signs.lines(paths, palette.white)}</g>`);

/**
 * The rear sheet is an open path that stops before the front one. These are outlines without a
 * fill, so a closed rear sheet would show its lines through the front. Used both on a green disc
 * and as a plain icon.
 */
const sheets =
  '<rect x="8.5" y="8.5" width="12" height="12" rx="2"/><path d="M15.5 5.5A2 2 0 0 0 13.5 3.5h-8a2 2 0 0 0-2 2v8a2 2 0 0 0 2 2"/>';

/**
 * Each row is x, y, size and turn on a tile of 100 by 100. The stars keep clear of the edges, so
 * none is cut off: the one at 84 with size 1.05 reaches to about 84 + 11.6 = 95.6. Without `as
 * const` the rows are plain number arrays of unknown length to the compiler, which is why x and y
 * get a default of 0 where they are unpacked.
 */
const starTile = [
  [22, 24, 1.1, -12],
  [72, 14, 0.6, 20],
  [56, 52, 0.85, 8],
  [16, 74, 0.65, 30],
  [84, 80, 1.05, -20],
];

/** Points, levels, invitations and gift cards. */
export const points = {
  points_programme: drawing(
    64,
    60,
    place(slice(), 32, 39, 0.43) +
      place(star(), 32, 9.5, 0.8) +
      place(star(), 13, 15, 0.6, -18) +
      place(star(), 51, 15, 0.6, 18),
  ),
  bg_stars_green: drawing(
    100,
    100,
    `<path d="M0 0h100v100H0z" fill="${palette.oceanGreen}"/><g opacity=".14">${starTile.map(([x = 0, y = 0, size, turn]) => place(star(palette.white), x, y, size, turn)).join('')}</g>`,
  ),
  star_points: drawing(16, 16, star(palette.white), { viewBox: '-11 -11 22 22' }),
  points_balance: drawing(28, 28, stars(palette.warning500), { viewBox: '0 0 24 24' }),
  points_redeem: drawing(14, 14, star(palette.white), { viewBox: '-11 -11 22 22' }),
  landing_head: drawing(
    150,
    157,
    `<circle cx="75" cy="87" r="70" fill="${palette.basil50}"/><path d="M18 127.6C24 116 36 111 56 111s36 16 36 43.9A70 70 0 0 1 18 127.6z" fill="${palette.oceanGreen}"/>` +
      `<path d="M46 98h18v14c0 10-18 10-18 0z" fill="${skinShade}"/><path d="M35 74c0-16 8-22 20-22s20 7 20 22-8 28-20 28-20-12-20-28z" fill="${skin}"/>` +
      `<path d="M33 78c-6-24 6-36 24-35 16 0 24 12 18 28-2-8-6-11-10-12-8 5-20 5-26 4-4 4-5 9-6 15z" fill="${food.chocolate}"/>` +
      `<circle cx="48" cy="77" r="2.2" fill="${palette.grey500}"/><circle cx="63" cy="77" r="2.2" fill="${palette.grey500}"/><path d="M49 86c3 5 10 5 13 0" stroke="${palette.grey500}" stroke-width="2.5" stroke-linecap="round"/>` +
      `<path d="M82 132 104 116" stroke="${palette.success500}" stroke-width="19" stroke-linecap="round"/><path d="M104 116 108 102" stroke="${skin}" stroke-width="11" stroke-linecap="round"/>` +
      `<rect x="94" y="62" width="27" height="46" rx="5" fill="${palette.grey500}"/><rect x="97" y="66" width="21" height="36" rx="2" fill="${palette.white}"/>${place(star(palette.oceanGreen), 107.5, 84, 0.7)}` +
      `<path d="M96 102h13" stroke="${skin}" stroke-width="7" stroke-linecap="round"/>` +
      place(slice(), 108, 32, 0.52, 12) +
      place(star(), 80, 28, 0.8, -10) +
      place(star(), 136, 52, 0.6, 10) +
      place(star(), 84, 52, 0.5),
  ),
  gifts: drawing(
    260,
    207,
    place(star(), 138, 48, 1.5, -10) +
      place(star(), 196, 70, 1.1, 12) +
      place(star(), 104, 20, 0.9, 20) +
      place(parcel(92, 118, reds, palette.warning500), 60, 207) +
      place(bow(palette.warning500, food.cheeseShade), 60, 86, 1.4) +
      place(parcel(80, 88, greens, palette.basil50), 212, 207) +
      place(bow(palette.white, palette.oceanGreenSoft), 212, 116, 1.3) +
      place(openBox, 66, 76.5, 1.45) +
      place(bow(palette.crimson, food.tomatoShade), 138.5, 94, 1.5),
  ),
  pizza_bullet: drawing(18, 18, sliceGlyph(palette.oceanGreen), { viewBox: '0 0 24 24' }),
  share: drawing(
    70,
    48,
    place(slice(), 35, 25, 0.47) +
      place(hand('light', palette.oceanGreen), 49, 14, 0.42, 42) +
      place(mirrored(hand('dark', palette.warning500)), 21, 14, 0.42, -42),
  ),
  ic_mail_circle: discSign(
    '<rect x="2.5" y="5" width="19" height="14" rx="2"/><path d="m3.5 7 8.5 6.5L20.5 7"/>',
  ),
  ic_face_circle: disc(place(brandSign('facebook', palette.white, 26), 24, 24)),
  ic_whatsapp_circle: disc(place(brandSign('whatsapp', palette.white, 28), 24, 24)),
  ic_copy_circle: discSign(sheets),
  share_with_people: drawing(20, 20, place(brandSign('facebook', palette.oceanGreen, 18), 10, 10)),
  share_in_chat: drawing(20, 20, place(brandSign('whatsapp', palette.oceanGreen, 18), 10, 10)),
  share_copy: icon(sheets, 20),

  giftcard_es: drawing(
    280,
    170,
    `<rect width="280" height="170" rx="12" fill="${palette.basil500}"/><path d="M280 62v96a12 12 0 0 1-12 12H96C190 164 254 126 280 62z" fill="${food.boxShade}"/>` +
      `<path d="M206 0h22v170h-22z" fill="${palette.crimson}"/><path d="M221 0h7v170h-7z" fill="${food.tomatoShade}"/>` +
      place(bow(palette.crimson, food.tomatoShade), 217, 62, 2.6) +
      `<g transform="translate(22 22) scale(1.15)">${mark(palette.white, palette.oceanGreen)}</g>` +
      words('Gift Card', { x: 24, y: 142, size: 34, color: palette.white }),
    { aliases: ['giftcard_pt'] },
  ),
  gift_discount: { ...drawing(32, 32, place(largeTag, 16.5, 16, 0.7)), aliases: ['ic_promo'] },
};
