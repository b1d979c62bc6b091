import { bend } from './bend';
import { between, type Line, lengthOf, type Point, type Quad } from './geometry';
import { TILE_SIZE, type Tile } from './projection';

/**
 * The length of the straight pieces that form a curve, in metres. On low zoom levels, the minimum in points applies.
 */
const STEP = 60;
const SHORTEST_STEP = 10;
/** The maximum distance from a road's or river's centre to its edge, in metres. */
const REACH = 56;

/** Returns functions that convert the city's plan, in metres, into paths on a tile, in points. */
export function penFor({ corner, metresPerPoint }: Tile) {
  const step = Math.max(STEP, SHORTEST_STEP * metresPerPoint);
  const stepsOf = (line: Line) => {
    const count = Math.ceil(lengthOf(line) / step);
    return Array.from({ length: count + 1 }, (_, i) => between(line.from, line.to, i / count));
  };
  const place = (planned: Point): Point => {
    const { x, y } = bend(planned);
    return { x: (x - corner.x) / metresPerPoint, y: (y - corner.y) / metresPerPoint };
  };
  const path = (points: readonly Point[]) =>
    `M${points
      .map(place)
      .map(({ x, y }) => `${Math.round(x * 10) / 10} ${Math.round(y * 10) / 10}`)
      .join('L')}`;
  const isVisible = (points: readonly Point[], reach = 0) => {
    const placed = points.map(place);
    const margin = reach / metresPerPoint + 4;
    return [placed.map(({ x }) => x), placed.map(({ y }) => y)].every(
      values => Math.min(...values) < TILE_SIZE + margin && Math.max(...values) > -margin,
    );
  };
  const outline = ([nw, ne, se, sw]: Quad) =>
    [
      { from: nw, to: ne },
      { from: ne, to: se },
      { from: se, to: sw },
      { from: sw, to: nw },
    ].flatMap(stepsOf);

  return {
    place,
    isVisible: (quad: Quad) => isVisible(outline(quad)),
    points: (metres: number) => metres / metresPerPoint,
    lines: (lines: readonly Line[]) =>
      lines
        .map(stepsOf)
        .filter(points => isVisible(points, REACH))
        .map(path),
    areas: (quads: readonly Quad[]) => quads.map(outline).map(path),
    /** Converts areas that are too small to have visible curves. */
    spots: (quads: readonly Quad[]) => quads.filter(quad => isVisible(quad)).map(path),
  };
}

export type Pen = ReturnType<typeof penFor>;
