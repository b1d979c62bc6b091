/** One picture: its size in points, what it shows, and the other names it goes by. */
export interface Drawing {
  width: number;
  height: number;
  content: string;
  /** Left, top, width and height of what is shown; by default from 0, 0 in the picture's size. */
  viewBox?: string;
  aliases?: readonly string[];
  /** Fills whatever place it gets, and loses its edges there, in place of showing whole. */
  fills?: boolean;
}

/** Drawings by the names under which the app asks for them. */
export type Drawings = Readonly<Record<string, Drawing>>;

export const drawing = (
  width: number,
  height: number,
  content: string,
  options: Pick<Drawing, 'viewBox' | 'aliases' | 'fills'> = {},
): Drawing => ({ width, height, content, ...options });

/** As written in a path. */
export const short = (value: number) => String(Math.round(value * 10) / 10);

/** Moves, turns and scales a fragment that is drawn around 0, 0. */
export const place = (fragment: string, x: number, y: number, scale = 1, turn = 0) =>
  `<g transform="translate(${short(x)} ${short(y)})${turn ? ` rotate(${Math.round(turn)})` : ''}${
    scale === 1 ? '' : ` scale(${Math.round(scale * 100) / 100})`
  }">${fragment}</g>`;

/** More decimals than these can't be seen. */
const rounded = (markup: string) =>
  markup.replace(/-?\d*\.\d{3,}/g, number => String(Math.round(Number(number) * 100) / 100));

export const toSvg = ({ width, height, content, viewBox = `0 0 ${width} ${height}`, fills }: Drawing) =>
  rounded(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${viewBox}"${fills ? ' preserveAspectRatio="xMidYMid slice"' : ''} fill="none">${content}</svg>\n`,
  );
