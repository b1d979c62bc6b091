import { palette } from '../palette';
import { place } from '../svg';
import { star } from './stars';

/** A coupon with notched sides and a star, on a grid of 24. */
export const ticket = `<path d="M4 5.5h16A1.5 1.5 0 0 1 21.5 7v2.7a2.4 2.4 0 0 0 0 4.6V17a1.5 1.5 0 0 1-1.5 1.5H4A1.5 1.5 0 0 1 2.5 17v-2.7a2.4 2.4 0 0 0 0-4.6V7A1.5 1.5 0 0 1 4 5.5z" fill="${palette.oceanGreen}" stroke="${palette.oceanGreen}"/>${place(star(palette.white), 12, 12.3, 0.46)}`;
