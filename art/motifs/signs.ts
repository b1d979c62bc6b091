/*
 * Holds bare shapes for signs and the function that gives them colour, width and round ends
 * through a group around them. The shapes inherit these, so one sign can appear in several
 * colours. The group sets no fill, which comes from the element around it; SVG would otherwise
 * fill closed shapes with black.
 */
import { palette } from '../palette';

/** Line icons on a grid of 24 × 24: line 2, round ends, nothing filled. */
export const lines = (paths: string, color: string = palette.doveGray, width = 2) =>
  `<g stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round">${paths}</g>`;

export const check = '<path d="M5 12.5l4.5 4.5L19 7.5"/>';
export const cross = '<path d="M6 6l12 12M18 6L6 18"/>';
export const plus = '<path d="M12 5v14M5 12h14"/>';
export const minus = '<path d="M5 12h14"/>';
export const chevronLeft = '<path d="M15 5l-7 7 7 7"/>';
export const chevronRight = '<path d="M9 5l7 7-7 7"/>';
export const chevronUp = '<path d="M5 15l7-7 7 7"/>';
export const chevronDown = '<path d="M5 9l7 7 7-7"/>';
export const eye =
  '<path d="M2.5 12C5 7.5 8.2 5.5 12 5.5s7 2 9.5 6.5c-2.5 4.5-5.7 6.5-9.5 6.5S5 16.5 2.5 12z"/><circle cx="12" cy="12" r="3"/>';
export const ban = '<circle cx="12" cy="12" r="9"/><path d="M18.3 5.7L5.7 18.3"/>';
export const struckThrough = '<path d="M4.5 4.5l15 15"/>';
/**
 * Shrinks the sign around the middle of the grid: 12 × 0.6 + 4.8 is 12 again. Its lines shrink
 * too, so a width of 3 appears as 1.8.
 */
export const inCircle = (sign: string) =>
  `<circle cx="12" cy="12" r="9.5"/><g transform="translate(4.8 4.8) scale(.6)" stroke-width="3">${sign}</g>`;
export const bin = '<path d="M4 7h16M9.5 7V4.5h5V7M6 7l1 12.5h10L18 7M10.2 11v5M13.8 11v5"/>';
export const note = '<path d="M6 3.5h8.5L18.5 7.5v13H6zM14 3.5V8h4.5M9 12h6M9 15h6M9 18h3.5"/>';
export const warning =
  '<path d="M10.3 4.5a2 2 0 0 1 3.4 0l7.5 13a2 2 0 0 1-1.7 3h-15a2 2 0 0 1-1.7-3zM12 9.5v4.5M12 17v.1"/>';
export const magnifier = '<circle cx="10.5" cy="10.5" r="6.5"/><path d="M15.5 15.5 20.5 20.5"/>';
