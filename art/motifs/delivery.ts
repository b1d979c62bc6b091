import * as steps from './steps';

/** Line icons of places, times and maps on a grid of 24 × 24, for `lines` of `signs.ts`. */
export const terrace =
  '<path d="M3 9.5c.6-4 4.3-6.3 9-6.3s8.4 2.3 9 6.3zM12 9.5v6M7 15.5h10M9 15.5l-1.5 5M15 15.5l1.5 5"/>';
export const stopwatch = steps.pathsOf(steps.stopwatch);
export const calendar =
  '<rect x="3.5" y="5" width="17" height="15.5" rx="2"/><path d="M3.5 10h17M8 3v4M16 3v4M8 14h.1M12 14h.1M16 14h.1M8 17h.1M12 17h.1"/>';
export const flash = '<path d="M13.5 3 5.5 13.5H11L10.5 21l8-10.5H13z"/>';

/** A shop behind its shutter, as a silhouette. */
export const closedStore = (color: string) =>
  `<path fill-rule="evenodd" d="M5 3h14l2.5 5a2.5 2.5 0 0 1-4.6 1.4 2.8 2.8 0 0 1-4.9 0 2.8 2.8 0 0 1-4.9 0A2.5 2.5 0 0 1 2.5 8zM4.5 13.3c1 0 2-.3 2.6-.8a5 5 0 0 0 4.9 0 5 5 0 0 0 4.9 0c.6.5 1.6.8 2.6.8v7.7h-15zM6.8 14.6v1.8h10.4v-1.8zM6.8 17.7v1.8h10.4v-1.8z" fill="${color}" stroke="${color}" stroke-width=".8" stroke-linejoin="round"/>`;
