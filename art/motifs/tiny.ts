/** Line icons for 16 points or less, simpler than their larger forms, on a grid of 16 × 16. */

const sheet = 'M3 2.8c0-.7.6-1.3 1.3-1.3h5.2L13 5v8.2c0 .7-.6 1.3-1.3 1.3H4.3c-.7 0-1.3-.6-1.3-1.3z';
/**
 * Path data, not an element. It opens with an absolute move and closes itself, so it can stand
 * between other strokes in one path.
 */
const awning =
  'M2.8 1.8h10.4L14.5 5a1.8 1.8 0 0 1-3.3.8 1.9 1.9 0 0 1-3.2 0 1.9 1.9 0 0 1-3.2 0A1.8 1.8 0 0 1 1.5 5z';

/**
 * The sheet closes before the text lines begin with an absolute move, so one path holds both.
 */
export const note = `<path d="${sheet}M5.8 6.8h2.4M5.8 9.2h4.4M5.8 11.6h4.4"/>`;
export const documentWithTick = `<path d="${sheet}M5.7 9.3l1.7 1.7 3-3.3"/>`;
/**
 * The last stroke is only 0.1 long and shows as a dot when line caps are round. The warning and
 * info icons rely on this too.
 */
export const help =
  '<path d="M8 1.5c3.6 0 6.5 2.3 6.5 5.3S11.6 12 8 12c-.5 0-1 0-1.5-.1L3.3 14l.4-3.3C2.3 9.7 1.5 8.3 1.5 6.8c0-3 2.9-5.3 6.5-5.3zM6.5 5.6c.2-1.7 3-1.7 3 .1 0 1.1-1.5 1.2-1.5 2.1M8 9.7v.1"/>';
export const franchise = `<path d="M2.8 7.5V14H7${awning}M12 9.5v5M9.5 12h5"/>`;
/**
 * The shackle's half circle of radius 3.2 spans 4.8 to 11.2, and its ends meet the body's top edge
 * at 7.
 */
export const padlock =
  '<rect x="2.5" y="7" width="11" height="7.5" rx="1.5"/><path d="M4.8 7V4.7a3.2 3.2 0 0 1 6.4 0V7M8 10v1.5"/>';
export const pin =
  '<path d="M8 14.7C4.5 11.3 2.8 8.9 2.8 6.5a5.2 5.2 0 0 1 10.4 0c0 2.4-1.7 4.8-5.2 8.2z"/><circle cx="8" cy="6.5" r="1.7"/>';
export const stopwatch = '<circle cx="8" cy="9" r="5.5"/><path d="M8 6.3V9l1.7 1M6.5 1.3h3M8 1.3v2"/>';
export const warning =
  '<path d="M6.9 2.3a1.3 1.3 0 0 1 2.2 0l5.2 9.4a1.3 1.3 0 0 1-1.1 2H2.8a1.3 1.3 0 0 1-1.1-2zM8 6v3M8 11.2v.1"/>';
export const info = '<circle cx="8" cy="8" r="6.5"/><path d="M8 7.5V11M8 4.9v.1"/>';
export const phone =
  '<path d="M4 1.5h1.7c.3 0 .6.2.7.5l.8 2.2c.1.3 0 .6-.2.8L5.8 6c.7 1.7 2.1 3.1 3.9 3.9l1.1-1.2c.2-.2.5-.3.8-.2l2.3.8c.3.1.5.4.5.7v1.8c0 1.4-1.1 2.6-2.5 2.5C6.6 13.9 1.9 9.3 1.5 4 1.4 2.6 2.6 1.5 4 1.5z"/>';
export const pencil =
  '<path d="M2 14l.7-3.3 7.9-7.9a1.5 1.5 0 0 1 2.1 0l.5.5a1.5 1.5 0 0 1 0 2.1l-7.9 7.9z"/>';
