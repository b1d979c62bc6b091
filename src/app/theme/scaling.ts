import { WINDOW_HEIGHT, WINDOW_WIDTH } from '@constants/device';

/** The width of the screen for which the sizes were designed. */
const DESIGN_SHORT_SIDE = 350;
const DESIGN_LONG_SIDE = 680;

const shortSide = Math.min(WINDOW_WIDTH, WINDOW_HEIGHT);
const longSide = Math.max(WINDOW_WIDTH, WINDOW_HEIGHT);

/** Scales widths, horizontal distances and icons. */
export const scale = (size: number) => (shortSide / DESIGN_SHORT_SIDE) * size;

/** Scales heights and vertical distances. */
export const verticalScale = (size: number) => (longSide / DESIGN_LONG_SIDE) * size;

/** Scales sizes that follow the screen's size only partly. */
export const moderateScale = (size: number, factor = 0.5) => size + (scale(size) - size) * factor;
