import { isIos, NOTCH, STATUS_BAR_HEIGHT, WINDOW_HEIGHT } from '@constants/device';

export const HEADER_HEIGHT = 70;

const IPHONE_BAR = NOTCH ? 34 : 0;

/** The space above a sheet. It includes the status bar, behind which phones draw the app. */
export const MODAL_OFFSET = 15 + (isIos ? IPHONE_BAR : STATUS_BAR_HEIGHT);
export const MODAL_HEIGHT = WINDOW_HEIGHT - MODAL_OFFSET;
export const MODAL_CONTENT_HEIGHT = MODAL_HEIGHT - HEADER_HEIGHT;
