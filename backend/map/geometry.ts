/** A position in metres east and south of the country's centre. */
export interface Point {
  x: number;
  y: number;
}

/** An area with four corners, clockwise from the north-west. */
export type Quad = readonly [nw: Point, ne: Point, se: Point, sw: Point];

export interface Line {
  from: Point;
  to: Point;
}

export const between = (a: Point, b: Point, part: number): Point => ({
  x: a.x + (b.x - a.x) * part,
  y: a.y + (b.y - a.y) * part,
});

export const lengthOf = ({ from, to }: Line) => Math.hypot(to.x - from.x, to.y - from.y);

/** Returns a point inside an area. `east` and `south` are shares of the way, from 0 to 1. */
export const inside = ([nw, ne, se, sw]: Quad, east: number, south: number) =>
  between(between(nw, ne, east), between(sw, se, east), south);

export const middleOf = (quad: Quad) => inside(quad, 0.5, 0.5);

export const sizeOf = ([nw, ne, se, sw]: Quad) => ({
  width: (lengthOf({ from: nw, to: ne }) + lengthOf({ from: sw, to: se })) / 2,
  height: (lengthOf({ from: nw, to: sw }) + lengthOf({ from: ne, to: se })) / 2,
});

/** Returns the part of an area between two shares of the way east, and two of the way south. */
export const cutOut = (
  quad: Quad,
  [west, east]: [number, number],
  [north, south]: [number, number],
): Quad => [
  inside(quad, west, north),
  inside(quad, east, north),
  inside(quad, east, south),
  inside(quad, west, south),
];

/** Returns the area that remains if each side moves inwards by this many metres. */
export function inset(quad: Quad, metres: number): Quad {
  const { width, height } = sizeOf(quad);
  const [east, south] = [Math.min(metres / width, 0.4), Math.min(metres / height, 0.4)];
  return cutOut(quad, [east, 1 - east], [south, 1 - south]);
}

interface Division {
  parts: Quad[];
  cuts: Line[];
}

/**
 * Divides an area across its longer side until no side is longer than `longest`. `next` returns random numbers from 0
 * to 1, which move each end of a cut by up to half of `unevenness`.
 */
export function divide(quad: Quad, longest: number, next: () => number, unevenness: number): Division {
  const { width, height } = sizeOf(quad);
  if (Math.max(width, height) <= longest) return { parts: [quad], cuts: [] };
  const [nw, ne, se, sw] = quad;
  const middle = 0.5 + (next() - 0.5) * unevenness;
  const slant = (next() - 0.5) * unevenness * 0.4;
  const [start, end] = [middle - slant, middle + slant];
  const isWide = width > height;
  const from = isWide ? between(nw, ne, start) : between(nw, sw, start);
  const to = isWide ? between(sw, se, end) : between(ne, se, end);
  const one = divide(isWide ? [nw, from, to, sw] : [nw, ne, to, from], longest, next, unevenness);
  const other = divide(isWide ? [from, ne, se, to] : [from, to, se, sw], longest, next, unevenness);
  return { parts: [...one.parts, ...other.parts], cuts: [{ from, to }, ...one.cuts, ...other.cuts] };
}

export const contains = (quad: Quad, { x, y }: Point) =>
  quad.every((corner, index) => {
    const next = quad[(index + 1) % 4] ?? corner;
    return (next.x - corner.x) * (y - corner.y) >= (next.y - corner.y) * (x - corner.x);
  });

/** Returns the distance of a point from a line, in metres. */
export function distanceTo({ from, to }: Line, { x, y }: Point) {
  const [dx, dy] = [to.x - from.x, to.y - from.y];
  const part = ((x - from.x) * dx + (y - from.y) * dy) / (dx * dx + dy * dy);
  const nearest = between(from, to, Math.min(Math.max(part, 0), 1));
  return Math.hypot(x - nearest.x, y - nearest.y);
}
