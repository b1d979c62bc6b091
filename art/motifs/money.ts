/*
 * Draws means of payment as SVG fragments for a square of 35 × 35, with 0, 0 at its upper left
 * corner rather than in the middle. The voucher is a function that derives its darker print from
 * the one colour it is given; the others are fixed strings built when the module loads.
 */
import { darker, palette } from '../palette';
import { food } from './food';

/** Cash, 35 × 35. */
export const cash =
  `<rect x="1.5" y="6" width="29" height="18" rx="3" fill="${palette.basil400}"/><rect x="4.5" y="9" width="23" height="12" rx="1.5" fill="none" stroke="${palette.oceanGreenSoft}" stroke-width="1.5"/><circle cx="16" cy="15" r="3.5" fill="${palette.oceanGreenSoft}"/>` +
  `<circle cx="25.5" cy="23.5" r="8" fill="${food.cheeseShade}"/><circle cx="25" cy="23" r="7.2" fill="${palette.warning500}"/><circle cx="25" cy="23" r="4" fill="none" stroke="${food.cheeseShade}" stroke-width="1.8"/>`;

/**
 * The card is painted before the housing, which ends at y 27, so only its lowest 6 stick out, with
 * the stripe just below the edge. The keys come from three columns times two rows. Both levels
 * need `join('')`, since an array turned into text would put commas into the markup.
 */
export const cardTerminal =
  `<rect x="10" y="21" width="15" height="12" rx="2" fill="${palette.oceanGreen}"/><path d="M10 28.5h15" stroke="${palette.basil500}" stroke-width="2.5"/>` +
  `<rect x="7" y="2" width="21" height="25" rx="3.5" fill="${palette.doveGray}"/><rect x="10" y="5" width="15" height="7.5" rx="1.5" fill="${palette.oceanGreenSoft}"/>` +
  `<g fill="${palette.white}">${[11.5, 17.5, 23.5].map(x => [16, 20.5].map(y => `<circle cx="${x}" cy="${y}" r="1.5"/>`).join('')).join('')}</g>`;

/** A meal voucher, 35 × 35. */
export const voucher = (color: string) =>
  `<path d="M4 7.5h27a2.5 2.5 0 0 1 2.5 2.5v4a3.5 3.5 0 0 0 0 7v4a2.5 2.5 0 0 1-2.5 2.5H4A2.5 2.5 0 0 1 1.5 25v-4a3.5 3.5 0 0 0 0-7v-4A2.5 2.5 0 0 1 4 7.5z" fill="${color}"/>` +
  `<path d="M12 10v15" stroke="${darker(color)}" stroke-width="1.8" stroke-linecap="round" stroke-dasharray="2 3"/><path d="M17 14.5h10M17 20h6" stroke="${darker(color)}" stroke-width="2.5" stroke-linecap="round"/>`;

/** A wallet, 35 × 35. */
export const wallet =
  `<rect x="6" y="4" width="22" height="14" rx="2" fill="${palette.oceanGreenSoft}"/><path d="M10 8h14" stroke="${palette.oceanGreen}" stroke-width="2" stroke-linecap="round"/>` +
  `<rect x="2" y="10" width="31" height="20" rx="3.5" fill="${palette.basil400}"/><path d="M2 14.5h31" stroke="${palette.basil500}" stroke-width="1.5"/>` +
  `<path d="M24 17.5h9v7h-9a3.5 3.5 0 0 1 0-7z" fill="${palette.basil500}"/><circle cx="25.5" cy="21" r="1.8" fill="${palette.warning500}"/>`;
