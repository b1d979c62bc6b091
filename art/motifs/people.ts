/** Line icons of people, places and letters on a grid of 24 × 24, for `lines` of `signs.ts`. */
export const person = '<circle cx="12" cy="8" r="4"/><path d="M4 20.5c.6-4.2 3.7-6.5 8-6.5s7.4 2.3 8 6.5"/>';
/**
 * The flap starts at 3.8 instead of 3, because the corners of the envelope are rounded.
 */
export const mail = '<rect x="3" y="5" width="18" height="14" rx="2"/><path d="M3.8 7l8.2 6 8.2-6"/>';
export const phone =
  '<path d="M6.5 3.5h2.8l1.7 4.3-2.2 1.7c1 2.2 2.5 3.7 4.7 4.7l1.7-2.2 4.3 1.7v2.8c0 1.7-1.3 3-3 3C9.8 19.5 4.5 14.2 3.5 6.5c0-1.7 1.3-3 3-3z"/>';
/**
 * The shackle ends at y 10.5, exactly on the body's upper edge, so both have to move together.
 */
export const padlock =
  '<rect x="5" y="10.5" width="14" height="10" rx="2"/><path d="M8 10.5V8a4 4 0 0 1 8 0v2.5M12 14.5v2.5"/>';
/**
 * The flame is a line only 0.1 long, which the round ends set by `lines` turn into a dot.
 */
export const cake =
  '<path d="M4 20.5h16M5 20.5v-8a2 2 0 0 1 2-2h10a2 2 0 0 1 2 2v8M5 15c1.8 1.6 3.5 1.6 5 0 1.3 1.6 2.7 1.6 4 0 1.5 1.6 3.2 1.6 5 0M12 10.5V7M12 3.5v.1"/>';
/**
 * The windows are such dots too, mirrored around x 12: 9 to 9.1 and 15 to 14.9.
 */
export const building =
  '<path d="M5 20.5v-15a2 2 0 0 1 2-2h10a2 2 0 0 1 2 2v15M3 20.5h18M10 20.5V16.5h4v4M9 7.5h.1M15 7.5h-.1M9 11.5h.1M15 11.5h-.1"/>';
export const house = '<path d="M3.5 11.5L12 4l8.5 7.5M6 9.5v11h12v-11M10 20.5v-6h4v6"/>';
export const heart =
  '<path d="M12 20.5C6.5 16.5 3 13.2 3 9.2A4.7 4.7 0 0 1 7.7 4.5C9.5 4.5 11 5.5 12 7.2 13 5.5 14.5 4.5 16.3 4.5A4.7 4.7 0 0 1 21 9.2c0 4-3.5 7.3-9 11.3z"/>';
export const pin =
  '<path d="M12 21.5c-4.7-5-7-8.5-7-11.8a7 7 0 0 1 14 0c0 3.3-2.3 6.8-7 11.8z"/><circle cx="12" cy="9.7" r="2.6"/>';
/**
 * The awning's four arcs lead back from 21.5 by 19 to 2.5, which keeps it symmetrical.
 */
export const store =
  '<path d="M5 11.5v9h14v-9M4 4h16l1.5 5a2.6 2.6 0 0 1-4.8 1 2.6 2.6 0 0 1-4.7 0 2.6 2.6 0 0 1-4.7 0 2.6 2.6 0 0 1-4.8-1zM10 20.5V15h4v5.5"/>';
