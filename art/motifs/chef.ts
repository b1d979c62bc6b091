/*
 * Builds two fixed SVG fragments, a cook and a peel, from strings that are joined once on loading.
 * SVG paints in document order, so the order of the pieces matters: clothes first, then neck and
 * head, the hat over the hair, and the arm with its hand last. Neither fragment contains the
 * other; to combine them, the foot of the peel's handle has to be positioned by the hand at 56,
 * 14.
 */
import { palette } from '../palette';
import { food } from './food';
import { skins } from './hand';

/**
 * The second tone colours the neck, which sets it off from the face above.
 */
const [skin, skinShade] = skins.dark;

/**
 * The white shape repeats the grey one but is 35 instead of 40 wide at its foot, which leaves a
 * shaded strip on the right. The band ends at y = -28, 2 below the top of the head, so it hides
 * the edge where face and hair begin.
 */
const hat =
  `<path d="M-21-42c-13-1-16-19-3-23 2-13 20-16 26-7 9-6 23 0 21 12 10 4 7 18-4 18v14h-40z" fill="${palette.alto}"/>` +
  `<path d="M-21-42c-13-1-16-19-3-23 2-13 20-16 26-7 7-4 14-2 17 4 4 8 1 18-5 22v18h-35z" fill="${palette.white}"/>` +
  `<path d="M-21-38h40v10h-40z" fill="${palette.crimson}"/>`;

/** A cook to the waist, 120 high; the chin is near 0, 0. The left arm holds a peel. Fits into the disc of a scene. */
export const chef =
  `<path d="M-40 24C-33 14-20 9 0 9s36 9 38 30A66 66 0 0 1-40 24z" fill="${palette.success500}"/><path d="M-40 24C-33 14-20 9 0 9c10 0 18 2 24 6 4 8 5 17 5 28A66 66 0 0 1-40 24z" fill="${palette.oceanGreen}"/>` +
  `<path d="M-19 40V22h38v23A66 66 0 0 1-19 40z" fill="${palette.basil500}"/><path d="M-16.5 24-20 10M16.5 24 20 10" stroke="${palette.basil500}" stroke-width="5"/>` +
  `<path d="M-9-4H9v11c0 10-18 10-18 0z" fill="${skinShade}"/><path d="M-15 5C-8 12 8 12 15 5l3 8c-9 8-27 8-36 0z" fill="${palette.crimson}"/>` +
  `<path d="M-20-30h38v13C18-5 10 3-1 3S-20-5-20-17z" fill="${skin}"/><path d="M-20-30h5v10h-5zM14-30h4v10h-4z" fill="${food.chocolate}"/>${hat}` +
  `<path d="M-9-17v.1M8-17v.1" stroke="${palette.grey500}" stroke-width="4.5" stroke-linecap="round"/><path d="M-6-8c3 4 8 4 11 0" stroke="${palette.grey500}" stroke-width="2.5" stroke-linecap="round"/>` +
  `<path d="M30 32 53 17" stroke="${palette.success500}" stroke-width="15" stroke-linecap="round"/><circle cx="56" cy="14" r="7.5" fill="${skin}"/>`;

/** A wooden peel for bread and pizza, 110 high; its handle stands on 0, 0. */
export const peel =
  `<path d="M0 0V-60" stroke="${food.woodShade}" stroke-width="6" stroke-linecap="round"/><path d="M-25-105a5 5 0 0 1 5-5h40a5 5 0 0 1 5 5v30c0 14-14 12-20 24H-5c-6-12-20-10-20-24z" fill="${food.woodShade}"/>` +
  `<path d="M-25-105a5 5 0 0 1 5-5h34a5 5 0 0 1 5 5v29c0 13-12 12-17 25H-5c-6-12-20-10-20-24z" fill="${food.wood}"/><path d="M-16-98v18M-7-98v10" stroke="${food.crust}" stroke-width="3" stroke-linecap="round"/>`;
