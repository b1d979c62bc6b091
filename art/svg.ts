/** A picture with its size in points, its content and its other names. */
export interface Drawing {
  width: number;
  height: number;
  content: string;
  /**
   * The left edge, the top edge, the width and the height of the visible part. By default, it starts at 0, 0 and has
   * the picture's size.
   */
  viewBox?: string;
  aliases?: readonly string[];
  /** Whether the picture fills its space and is cropped; otherwise all of it is visible. */
  fills?: boolean;
}

/** The drawings, by the names that the app uses. */
export type Drawings = Readonly<Record<string, Drawing>>;

export const drawing = (
  width: number,
  height: number,
  content: string,
  options: Pick<Drawing, 'viewBox' | 'aliases' | 'fills'> = {},
): Drawing => ({ width, height, content, ...options });

/** Rounds a number for use in a path. */
export const short = (value: number) => String(Math.round(value * 10) / 10);

/** Moves, rotates and scales a part of a drawing that is centred at 0, 0. */
export const place = (fragment: string, x: number, y: number, scale = 1, turn = 0) =>
  `<g transform="translate(${short(x)} ${short(y)})${turn ? ` rotate(${Math.round(turn)})` : ''}${
    scale === 1 ? '' : ` scale(${Math.round(scale * 100) / 100})`
  }">${fragment}</g>`;

/** Rounds all numbers to two decimal places. More wouldn't be visible. */
const rounded = (markup: string) =>
  markup.replace(/-?\d*\.\d{3,}/g, number => String(Math.round(Number(number) * 100) / 100));

export const toSvg = ({ width, height, content, viewBox = `0 0 ${width} ${height}`, fills }: Drawing) =>
  rounded(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${viewBox}"${fills ? ' preserveAspectRatio="xMidYMid slice"' : ''} fill="none">${content}</svg>\n`,
  );
