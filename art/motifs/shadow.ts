import { palette } from '../palette';

/** Under what stands on a table, whose foot is at this height and so wide on each side. */
export const shadow = (y: number, radius: number, x = 0) =>
  `<ellipse cx="${x + 3}" cy="${y}" rx="${radius}" ry="${Math.round(radius * 1.5) / 10}" fill="${palette.grey500}" fill-opacity=".18"/>`;
