import { verticalScale } from '@theme/scaling';

/** Of the picture above a form, before and after it has collapsed. */
export const headerSizes = { MAX_HEIGHT: verticalScale(225), MIN_HEIGHT: 0 };

export const SCROLL_DISTANCE = headerSizes.MAX_HEIGHT - headerSizes.MIN_HEIGHT;
