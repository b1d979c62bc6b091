/** Reads the outlines of letters from a font file. */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';

export interface Point {
  x: number;
  y: number;
  onCurve: boolean;
}

/** Opens a font file. The path starts at the project's root. */
export const readFont = (path: string) => {
  const file = readFileSync(join(__dirname, '..', path));
  // A Node buffer can be a window into a larger block of memory, hence the offset and length.
  // DataView reads big-endian by default, which is the byte order of font files.
  const font = new DataView(file.buffer, file.byteOffset, file.byteLength);

  const tables = new Map(
    Array.from({ length: font.getUint16(4) }, (_, i) => {
      // The directory of tables starts at byte 12 and takes 16 bytes per table: four letters of
      // name and, 8 bytes in, the table's position.
      const at = 12 + i * 16;
      return [file.toString('latin1', at, at + 4), font.getUint32(at + 8)] as const;
    }),
  );
  const table = (name: string) => {
    const start = tables.get(name);
    if (start === undefined) throw new Error(`The font has no table "${name}"`);
    return start;
  };

  const head = table('head');
  const unitsPerEm = font.getUint16(head + 18);
  const longOffsets = font.getInt16(head + 50) === 1;
  const metricCount = font.getUint16(table('hhea') + 34);

  // Glyphs beyond the last full record share its width: with 3 records, glyph 7 reads record 2.
  const advance = (glyph: number) => font.getUint16(table('hmtx') + Math.min(glyph, metricCount - 1) * 4);

  /** The font's table of characters, as ranges of 16-bit codes. */
  const ranges = (() => {
    const cmap = table('cmap');
    for (let i = 0; i < font.getUint16(cmap + 2); i++) {
      const start = cmap + font.getUint32(cmap + 8 + i * 8);
      if (font.getUint16(start) === 4) return start;
    }
    throw new Error('The font has no character table that we read');
  })();

  function glyphOf(character: string) {
    const code = character.charCodeAt(0);
    // The length in bytes of each of four parallel arrays: last codes, first codes, deltas and
    // offsets. Two spare bytes follow the first array, hence the extra 2 in the positions below.
    const size = font.getUint16(ranges + 6);
    for (let at = ranges + 14; at < ranges + 14 + size; at += 2) {
      // Ranges are sorted by their last code, so the first one that does not end before the code
      // is the only candidate. If it starts later, the character is missing.
      if (font.getUint16(at) < code) continue;
      const from = font.getUint16(at + 2 + size);
      if (from > code) break;
      const delta = font.getUint16(at + 2 + size * 2);
      const offsetAt = at + 2 + size * 3;
      const offset = font.getUint16(offsetAt);
      // A non-zero offset counts from its own position in the file. Otherwise the delta alone maps
      // the code and wraps at 16 bits: code 65 with delta 65507 gives 65572 % 65536 = 36.
      const glyph = offset ? font.getUint16(offsetAt + offset + (code - from) * 2) : code;
      return (glyph + delta) % 65536;
    }
    throw new Error(`The font has no "${character}"`);
  }

  /** Returns the closed outlines of a glyph, in the font's own units. */
  function contours(glyph: number): Point[][] {
    const loca = table('loca');
    // Short offsets are stored halved. Two equal neighbours mean a glyph without an outline, such
    // as a space.
    const offset = (index: number) =>
      longOffsets ? font.getUint32(loca + index * 4) : font.getUint16(loca + index * 2) * 2;
    if (offset(glyph) === offset(glyph + 1)) return [];

    const start = table('glyf') + offset(glyph);
    const count = font.getInt16(start);
    if (count < 0) return parts(start + 10);

    const ends = Array.from({ length: count }, (_, i) => font.getUint16(start + 10 + i * 2));
    const total = (ends.at(-1) ?? -1) + 1;
    let at = start + 10 + count * 2;
    at += 2 + font.getUint16(at);

    const flags: number[] = [];
    while (flags.length < total) {
      const flag = font.getUint8(at++);
      const repeats = flag & 8 ? font.getUint8(at++) : 0;
      for (let i = 0; i <= repeats; i++) flags.push(flag);
    }
    // Reads one axis as a running sum of differences. A short difference is one byte whose sign is
    // given by the other bit; in a long one, that bit means no change. Both calls advance the
    // shared position, so xs must be read before ys.
    const coordinates = (short: number, same: number) => {
      let value = 0;
      return flags.map(flag => {
        if (flag & short) value += font.getUint8(at++) * (flag & same ? 1 : -1);
        else if (!(flag & same)) {
          value += font.getInt16(at);
          at += 2;
        }
        return value;
      });
    };
    const xs = coordinates(2, 16);
    const ys = coordinates(4, 32);
    const points = flags.map((flag, i) => ({ x: xs[i] ?? 0, y: ys[i] ?? 0, onCurve: (flag & 1) === 1 }));
    // The ends are inclusive: ends 3 and 7 give the points 0 to 3 and 4 to 7.
    return ends.map((end, i) => points.slice((ends[i - 1] ?? -1) + 1, end + 1));
  }

  /** Returns a letter with its accent, which consists of several glyphs. */
  function parts(from: number): Point[][] {
    const found: Point[][] = [];
    let at = from;
    let flags = 0;
    do {
      flags = font.getUint16(at);
      const glyph = font.getUint16(at + 2);
      const wide = flags & 1;
      const dx = wide ? font.getInt16(at + 4) : font.getInt8(at + 4);
      const dy = wide ? font.getInt16(at + 6) : font.getInt8(at + 5);
      at += wide ? 8 : 6;
      at += flags & 8 ? 2 : flags & 64 ? 4 : flags & 128 ? 8 : 0;
      found.push(...contours(glyph).map(line => line.map(p => ({ ...p, x: p.x + dx, y: p.y + dy }))));
    } while (flags & 32);
    return found;
  }

  return { unitsPerEm, advance, glyphOf, contours };
};

const between = (one: Point, other: Point): Point => ({
  x: (one.x + other.x) / 2,
  y: (one.y + other.y) / 2,
  onCurve: true,
});

/**
 * Converts an outline into path commands. Each point is relative to the one before, which is shorter than absolute
 * positions.
 */
export function toPath(line: Point[], place: (point: Point) => readonly [x: number, y: number]) {
  const [first, last] = [line[0], line.at(-1)];
  if (!first || !last) return '';
  // The path must start on the curve. Two neighbouring control points imply a curve point halfway
  // between them, which serves when neither the first nor the last point is on the curve.
  const start = first.onCurve ? first : last.onCurve ? last : between(first, last);
  const rest = [...(first.onCurve ? line.slice(1) : line), start];

  let [x, y] = place(start);
  let path = `M${joined([x, y])}`;
  let control: Point | undefined;
  const go = (to: Point, by?: Point) => {
    const [toX, toY] = place(to);
    const [byX, byY] = by ? place(by) : [0, 0];
    // Differences are taken between the placed positions themselves, so rounding done by the
    // caller does not add up along the outline. A step of 150 and -25 hundredths becomes l1.5-.25.
    path += by ? `q${joined([byX - x, byY - y, toX - x, toY - y])}` : `l${joined([toX - x, toY - y])}`;
    [x, y] = [toX, toY];
  };
  for (const point of rest) {
    if (point.onCurve) go(point, control);
    else if (control) go(between(control, point), control);
    control = point.onCurve ? undefined : point;
  }
  return `${path}z`;
}

/** Joins numbers in hundredths as briefly as a path allows. */
const joined = (hundredths: readonly number[]) =>
  hundredths
    .map(value => String(value / 100).replace(/^(-?)0\./, '$1.'))
    .reduce((path, number) => path + (number.startsWith('-') ? '' : ' ') + number);
