import { palette } from '../palette';

/**
 * Draws the shadow of something that stands on a table. `y` is the height of its foot, and `radius` half of its width.
 */
export const shadow = (y: number, radius: number, x = 0) =>
  `<ellipse cx="${x + 3}" cy="${y}" rx="${radius}" ry="${Math.round(radius * 1.5) / 10}" fill="${palette.grey500}" fill-opacity=".18"/>`;
