import { palette } from '../palette';
import { food } from './food';

/** A bow of ribbon, 40 wide; its knot is at 0, 0. */
export const bow = (color: string, shade: string) =>
  `<path d="M-2 2-10 14M2 2l8 12" stroke="${shade}" stroke-width="5" stroke-linecap="round"/>` +
  `<path d="M0 0C-6-14-20-14-20-3-20 7-6 6 0 0z" fill="${color}"/><path d="M0 0C6-14 20-14 20-3 20 7 6 6 0 0z" fill="${shade}"/><circle r="5" fill="${color}"/>`;

/** A parcel whose lower edge stands on y = 0, with a ribbon round it. */
export const parcel = (
  width: number,
  height: number,
  [face, shade]: readonly [string, string],
  ribbon: string,
) => {
  const half = width / 2;
  return (
    `<path d="M${-half + 3}-${height - 8}h${width - 6}V0h${6 - width}z" fill="${face}"/><path d="M${half - 11}-${height - 8}h8V0h-8z" fill="${shade}"/>` +
    `<rect x="${-half}" y="-${height}" width="${width}" height="15" rx="4" fill="${face}"/><path d="M${-half + 3}-${height - 15}h${width - 6}v4h${6 - width}z" fill="${shade}"/>` +
    `<path d="M-6-${height}H6V0H-6z" fill="${ribbon}"/>`
  );
};

export const reds = [palette.crimson, food.tomatoShade] as const;
export const greens = [palette.oceanGreen, palette.success500] as const;
