/*
 * Turns characters of an icon font into SVG paths of one colour. The font is read once, when the
 * module loads; each call then looks up a glyph, measures the box around its points and centres
 * and scales them on their way through toPath.
 */
import { type Point, readFont, toPath } from '../font';

const font = readFont(
  'node_modules/@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/FontAwesome5_Brands.ttf',
);

/** The codes of the services' logos in the icon font. */
const codes = {
  amex: 0xf1f3,
  apple: 0xf179,
  discover: 0xf1f2,
  facebook: 0xf39e,
  google: 0xf1a0,
  mastercard: 0xf1f1,
  paypal: 0xf1ed,
  visa: 0xf1f0,
  whatsapp: 0xf232,
};

const middleOf = (values: readonly number[]) => {
  const [least, most] = [Math.min(...values), Math.max(...values)];
  return { middle: (least + most) / 2, length: most - least };
};

/** Draws a service's logo around 0, 0, as large as the given size allows. */
export const brandSign = (name: keyof typeof codes, color: string, width: number, height = width) => {
  const lines = font.contours(font.glyphOf(String.fromCharCode(codes[name])));
  const x = middleOf(lines.flat().map(point => point.x));
  const y = middleOf(lines.flat().map(point => point.y));
  // toPath expects hundredths, hence the 100. The smaller ratio keeps the proportions: 512 × 256
  // units in a 24 × 24 space become 24 × 12.
  const scale = 100 * Math.min(width / x.length, height / y.length);
  // The y axis is turned over, because fonts count upwards and SVG downwards.
  const place = (point: Point) =>
    [Math.round((point.x - x.middle) * scale), Math.round((y.middle - point.y) * scale)] as const;
  return `<path d="${lines.map(line => toPath(line, place)).join('')}" fill="${color}"/>`;
};
