/** The parts of the vector-animation format that the app's animations use. */

type Point = readonly [number, number];

/** The values at certain frames. The changes between them start and end slowly, unless `linear` is set. */
export interface Keyframes<Value> {
  frames: Readonly<Record<number, Value>>;
  linear?: boolean;
}

type Animated<Value> = Value | Keyframes<Value>;

const isAnimated = <Value>(value: Animated<Value>): value is Keyframes<Value> =>
  typeof value === 'object' && value !== null && 'frames' in value;

const property = <Value extends number | readonly number[]>(value: Animated<Value>) => {
  if (!isAnimated(value)) return { a: 0, k: value };
  const [outX, inX] = value.linear ? [0, 1] : [0.42, 0.58];
  return {
    a: 1,
    k: Object.entries(value.frames).map(([frame, at]) => ({
      t: Number(frame),
      s: [at].flat(),
      o: { x: [outX], y: [0] },
      i: { x: [inX], y: [1] },
    })),
  };
};

export const rgb = (hex: string) =>
  [1, 3, 5].map(at => Math.round((Number.parseInt(hex.slice(at, at + 2), 16) / 255) * 1000) / 1000);

export const fill = (color: string) => ({
  ty: 'fl',
  c: { a: 0, k: [...rgb(color), 1] },
  o: { a: 0, k: 100 },
});

export const stroke = (color: string, width: number) => ({
  ty: 'st',
  c: { a: 0, k: [...rgb(color), 1] },
  o: { a: 0, k: 100 },
  w: { a: 0, k: width },
  lc: 2,
  lj: 2,
});

export const rectangle = (left: number, top: number, width: number, height: number, radius = 0) => ({
  ty: 'rc',
  p: { a: 0, k: [left + width / 2, top + height / 2] },
  s: { a: 0, k: [width, height] },
  r: { a: 0, k: radius },
});

export const oval = ([x, y]: Point, width: number, height: number) => ({
  ty: 'el',
  p: { a: 0, k: [x, y] },
  s: { a: 0, k: [width, height] },
});

export const circle = (centre: Point, radius: number) => oval(centre, radius * 2, radius * 2);

/** A line through points. Each point can have handles that bend the line before and after it. */
export const path = (points: readonly { at: Point; before?: Point; after?: Point }[], closed = false) => ({
  ty: 'sh',
  ks: {
    a: 0,
    k: {
      c: closed,
      v: points.map(({ at }) => at),
      i: points.map(({ before = [0, 0] }) => before),
      o: points.map(({ after = [0, 0] }) => after),
    },
  },
});

type Place = (point: Point) => Point;

/**
 * Converts an SVG path into outlines, and moves each point with `place`. The path may only contain M, L, C and Z with
 * whole numbers.
 */
export const outlines = (commands: string, place: Place = point => point) => {
  const lines: { closed: boolean; points: { at: Point; before: Point; after: Point }[] }[] = [];
  for (const [, command, numbers = ''] of commands.matchAll(/([MLCZ])([^MLCZ]*)/g)) {
    const values = (numbers.match(/-?[\d.]+/g) ?? []).map(Number);
    const points = Array.from({ length: values.length / 2 }, (_, i) =>
      place([values[i * 2] ?? 0, values[i * 2 + 1] ?? 0]),
    );
    const [at] = points.slice(-1);
    if (command === 'M') lines.push({ closed: false, points: [] });
    const line = lines.at(-1);
    if (!line) throw new Error(`"${commands}" doesn't begin with M`);
    if (command === 'Z') line.closed = true;
    if (!at) continue;
    const last = line.points.at(-1);
    const [leaving, arriving] = command === 'C' ? points : [];
    if (last && leaving) last.after = [leaving[0] - last.at[0], leaving[1] - last.at[1]];
    line.points.push({
      at,
      before: arriving ? [arriving[0] - at[0], arriving[1] - at[1]] : [0, 0],
      after: [0, 0],
    });
  }
  return lines.map(({ closed, points }) => path(points, closed));
};

/** Draws a part of a line. `share` is its length in per cent. */
export const drawnTo = (share: Animated<number>) => ({
  ty: 'tm',
  s: { a: 0, k: 0 },
  e: property(share),
  o: { a: 0, k: 0 },
});

const still = {
  ty: 'tr',
  p: { a: 0, k: [0, 0] },
  a: { a: 0, k: [0, 0] },
  s: { a: 0, k: [100, 100] },
  r: { a: 0, k: 0 },
  o: { a: 0, k: 100 },
};

/** Combines shapes with the fill or the stroke that follows them. */
export const group = (...items: object[]) => ({ ty: 'gr', it: [...items, still] });

interface LayerOptions {
  /** The point that doesn't move when the layer is scaled or rotated. */
  anchor?: Point;
  position?: Animated<Point>;
  scale?: Animated<Point>;
  rotation?: Animated<number>;
  opacity?: Animated<number>;
}

export const layer = (
  shapes: object[],
  { anchor = [0, 0], position = anchor, scale = [100, 100], rotation = 0, opacity = 100 }: LayerOptions = {},
) => ({
  ty: 4,
  sr: 1,
  st: 0,
  ip: 0,
  bm: 0,
  ks: {
    a: property(anchor),
    p: property(position),
    s: property(scale),
    r: property(rotation),
    o: property(opacity),
  },
  shapes,
});

export type Layer = ReturnType<typeof layer> & { refId?: string; w?: number; h?: number };

/** A layer that shows one of the animation's compositions. */
export const composed = (refId: string, [w, h]: Point, options: LayerOptions): Layer => ({
  ...layer([], options),
  ty: 0,
  refId,
  w,
  h,
});

interface AnimationOptions {
  size: Point;
  frames: number;
  frameRate: number;
  /** The layers, from front to back. */
  layers: readonly Layer[];
  /** The compositions that `composed` layers show. */
  compositions?: Readonly<Record<string, readonly Layer[]>>;
  name?: string;
}

const lasting = (layers: readonly Layer[], frames: number) =>
  layers.map((one, index) => ({ ...one, ind: index + 1, op: frames }));

export const animation = ({
  size: [w, h],
  frames,
  frameRate,
  layers,
  compositions = {},
  name = '',
}: AnimationOptions) => ({
  v: '5.3.4',
  nm: name,
  fr: frameRate,
  ip: 0,
  op: frames,
  w,
  h,
  ddd: 0,
  assets: Object.entries(compositions).map(([id, parts]) => ({ id, layers: lasting(parts, frames) })),
  layers: lasting(layers, frames),
  markers: [],
});
