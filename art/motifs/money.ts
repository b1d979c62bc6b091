import { palette } from '../palette';
import { food } from './food';

/** 35 × 35 */
export const cash =
  `<rect x="1.5" y="6" width="29" height="18" rx="3" fill="${palette.basil400}"/><rect x="4.5" y="9" width="23" height="12" rx="1.5" fill="none" stroke="${palette.oceanGreenSoft}" stroke-width="1.5"/><circle cx="16" cy="15" r="3.5" fill="${palette.oceanGreenSoft}"/>` +
  `<circle cx="25.5" cy="23.5" r="8" fill="${food.cheeseShade}"/><circle cx="25" cy="23" r="7.2" fill="${palette.warning500}"/><circle cx="25" cy="23" r="4" fill="none" stroke="${food.cheeseShade}" stroke-width="1.8"/>`;

export const cardTerminal =
  `<rect x="10" y="21" width="15" height="12" rx="2" fill="${palette.oceanGreen}"/><path d="M10 28.5h15" stroke="${palette.basil500}" stroke-width="2.5"/>` +
  `<rect x="7" y="2" width="21" height="25" rx="3.5" fill="${palette.doveGray}"/><rect x="10" y="5" width="15" height="7.5" rx="1.5" fill="${palette.oceanGreenSoft}"/>` +
  `<g fill="${palette.white}">${[11.5, 17.5, 23.5].map(x => [16, 20.5].map(y => `<circle cx="${x}" cy="${y}" r="1.5"/>`).join('')).join('')}</g>`;
