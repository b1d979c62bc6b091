import { isIos, NOTCH, WINDOW_HEIGHT } from '@constants/device';

export const HEADER_HEIGHT = 70;

/** What stays free above a sheet. */
export const MODAL_OFFSET = 15 + (NOTCH && isIos ? 34 : 0);
export const MODAL_HEIGHT = WINDOW_HEIGHT - MODAL_OFFSET;
export const MODAL_CONTENT_HEIGHT = MODAL_HEIGHT - HEADER_HEIGHT;
