/** What many drawings have in common: their grids, the width of their lines, and what they stand on. */
import { check, lines } from './motifs/signs';
import { palette } from './palette';
import { type Drawing, drawing } from './svg';

export const on24 = { viewBox: '0 0 24 24' };

/** Lines are a twelfth of their grid, but never thinner than 1.5 points where they are shown. */
const lineWidth = (grid: number, size: number) => Math.max(grid / 12, (1.5 * grid) / size);

type Icon = (paths: string, size: number, color?: string) => Drawing;

const iconOn =
  (grid: number): Icon =>
  (paths, size, color) =>
    drawing(size, size, lines(paths, color, lineWidth(grid, size)), { viewBox: `0 0 ${grid} ${grid}` });

/** A line icon on a grid of 24. */
export const icon = iconOn(24);
/** One of the simpler forms in `motifs/tiny.ts`, for 16 points or less. */
export const tinyIcon = iconOn(16);

/** A white sign on a filled disc. */
export const badge = (paths: string, size: number, color: string) =>
  drawing(
    size,
    size,
    `<circle cx="12" cy="12" r="10.5" fill="${color}"/>${lines(paths, palette.white, 2.4)}`,
    on24,
  );

export const done = (size: number, color: string) => badge(check, size, color);

/** A small scene on a round, pale ground. */
export const scene = (content: string) =>
  drawing(150, 150, `<circle cx="75" cy="78" r="66" fill="${palette.basil50}"/>${content}`);
