import { WINDOW_HEIGHT, WINDOW_WIDTH } from '@constants/device';

/** Screens are drawn for this size. */
const DESIGN_SHORT_SIDE = 350;
const DESIGN_LONG_SIDE = 680;

const shortSide = Math.min(WINDOW_WIDTH, WINDOW_HEIGHT);
const longSide = Math.max(WINDOW_WIDTH, WINDOW_HEIGHT);

/** For widths, horizontal distances and icons. */
export const scale = (size: number) => (shortSide / DESIGN_SHORT_SIDE) * size;

/** For heights and vertical distances. */
export const verticalScale = (size: number) => (longSide / DESIGN_LONG_SIDE) * size;

/** For sizes that follow the screen only part of the way. */
export const moderateScale = (size: number, factor = 0.5) => size + (scale(size) - size) * factor;
