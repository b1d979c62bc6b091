/** Converts words into outlines of the app's bold font, because a drawing can't rely on an installed font. */
import { type Point, readFont, toPath } from './font';

const font = readFont('src/app/assets/fonts/CrustoSans-Bold.ttf');

interface Lettering {
  x: number;
  /** The vertical position of the letters' baseline. */
  y: number;
  size: number;
  color: string;
  anchor?: 'start' | 'middle' | 'end';
}

export const widthOf = (text: string, size: number) =>
  [...text].reduce((width, character) => width + font.advance(font.glyphOf(character)), 0) *
  (size / font.unitsPerEm);

export function words(text: string, { x, y, size, color, anchor = 'start' }: Lettering) {
  const scale = size / font.unitsPerEm;
  const before = { start: 0, middle: 0.5, end: 1 }[anchor] * widthOf(text, size);
  let left = x - before;
  let path = '';
  for (const character of text) {
    const glyph = font.glyphOf(character);
    const from = left;
    const place = (point: Point) =>
      [Math.round((from + point.x * scale) * 100), Math.round((y - point.y * scale) * 100)] as const;
    path += font
      .contours(glyph)
      .map(line => toPath(line, place))
      .join('');
    left += font.advance(glyph) * scale;
  }
  return `<path d="${path}" fill="${color}"/>`;
}
