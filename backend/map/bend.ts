import type { Point } from './geometry';

/** Slow waves and quicker ones: enough for no street to be quite straight, too little for two to meet. */
const shift = ({ x, y }: Point): Point => ({
  x: 190 * Math.sin(y / 1130 + x / 2900) + 60 * Math.sin(y / 270 + x / 700),
  y: 190 * Math.sin(x / 1270 - y / 2300 + 2) + 55 * Math.sin(x / 250 - y / 800),
});

/** Cities are planned with straight lines; this is where a point of the plan lies on the map. */
export function bend(planned: Point): Point {
  const { x, y } = shift(planned);
  return { x: planned.x + x, y: planned.y + y };
}

/** Where on the plan a point of the map is: each round comes nearer. */
export function unbend(point: Point): Point {
  let planned = point;
  for (let round = 0; round < 30; round++) {
    const { x, y } = shift(planned);
    planned = { x: point.x - x, y: point.y - y };
  }
  return planned;
}
