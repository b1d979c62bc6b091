/** The common parts of many drawings: their grids, the width of their lines and their backgrounds. */
import { check, lines } from './motifs/signs';
import { palette } from './palette';
import { type Drawing, drawing } from './svg';

export const on24 = { viewBox: '0 0 24 24' };

/** Returns the width of an icon's lines. It is a twelfth of the grid, but at least 1.5 points on the screen. */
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

/** Draws a white sign on a filled circle. */
export const badge = (paths: string, size: number, color: string) =>
  drawing(
    size,
    size,
    `<circle cx="12" cy="12" r="10.5" fill="${color}"/>${lines(paths, palette.white, 2.4)}`,
    on24,
  );

export const done = (size: number, color: string) => badge(check, size, color);

/** Draws a small scene on a pale circle. */
export const scene = (content: string) =>
  drawing(150, 150, `<circle cx="75" cy="78" r="66" fill="${palette.basil50}"/>${content}`);
