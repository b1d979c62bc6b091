export const WIDTH_DELETE_BUTTON = 70;

/** A finger that has moved farther than this to the side drags; until then it may still press or scroll. */
export const DRAG_START = 10;
