import { verticalScale } from '@theme/scaling';

/** The heights of the picture above a form. */
export const headerSizes = { MAX_HEIGHT: verticalScale(225), MIN_HEIGHT: 0 };

export const SCROLL_DISTANCE = headerSizes.MAX_HEIGHT - headerSizes.MIN_HEIGHT;
