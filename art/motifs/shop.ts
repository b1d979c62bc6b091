/*
 * Holds two kinds of SVG fragments for a shop. The line icons have no colour or line width of
 * their own and need the group from `lines` to become visible. The tag and the card bring their
 * own colours and are drawn around 0, 0, with the shade painted first and a slightly smaller face
 * over it.
 */
import { palette } from '../palette';
import { food } from './food';

/** Line icons on a grid of 24, for `lines`. */
export const pencil =
  '<path d="M4 20l1-4.5L15.8 4.7a2 2 0 0 1 2.8 0l.7.7a2 2 0 0 1 0 2.8L8.5 19zM13.5 7l3.5 3.5"/>';
export const info = '<path d="M12 11v5.5M12 7.5v.1"/>';

/** A tag with "%", about 44 wide around 0, 0; hung up at its upper right. */
export const largeTag =
  `<path d="M2-22h16a4 4 0 0 1 4 4v16a6 6 0 0 1-2 4L2 20a6 6 0 0 1-8 0l-15-15a6 6 0 0 1 0-8L-2-20a6 6 0 0 1 4-2z" fill="${food.tomatoShade}"/>` +
  `<path d="M2-22h15a3 3 0 0 1 3 3v15a6 6 0 0 1-2 4L1 17a6 6 0 0 1-8 0L-20.5 3.5a6 6 0 0 1-.5-6.5L-2-20a6 6 0 0 1 4-2z" fill="${palette.crimson}"/><circle cx="13" cy="-14" r="3.5" fill="${palette.white}"/>` +
  `<g stroke="${palette.white}" stroke-width="3.5" stroke-linecap="round"><path d="M3-6-9 6"/></g><g fill="none" stroke="${palette.white}" stroke-width="2.8"><circle cx="-7.5" cy="-4" r="2.8"/><circle cx="1.5" cy="4.5" r="2.8"/></g>`;

/** A card with stripe and chip, 80 × 56 around 0, 0. */
export const largeCard = (face: string = palette.oceanGreen, shade: string = palette.success500) =>
  `<rect x="-40" y="-28" width="80" height="56" rx="7" fill="${shade}"/><path d="M-33-28h66a7 7 0 0 1 7 7v36a7 7 0 0 1-7 7h-73v-43a7 7 0 0 1 7-7z" fill="${face}"/>` +
  `<path d="M-40-16h80v11h-80z" fill="${palette.basil500}"/><rect x="-31" y="3" width="16" height="12" rx="3" fill="${palette.warning500}"/><path d="M10 12h18" stroke="${palette.white}" stroke-width="5" stroke-linecap="round"/>`;
