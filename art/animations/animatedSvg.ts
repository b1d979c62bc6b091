import type { animation, Layer } from './lottie';

/**
 * Converts an animation into an SVG that moves by itself. Browsers don't need a player for it, which would be larger
 * than everything else on the first screen.
 */

interface Keyframe {
  t: number;
  s: readonly number[];
  o: { x: readonly number[]; y: readonly number[] };
  i: { x: readonly number[]; y: readonly number[] };
}

interface Property {
  a: number;
  k: unknown;
}

type Shape = { ty: string } & Record<string, unknown>;

interface Timing {
  frames: number;
  seconds: number;
  repeats: boolean;
}

const numbers = (value: unknown) => [value].flat().map(Number);

const rounded = (value: number) => Math.round(value * 1000) / 1000;

/**
 * Returns an animated value's keyframes, with times from 0 to 1. The value doesn't change before the first and after
 * the last one.
 */
const keyframesOf = ({ a, k }: Property, { frames }: Timing): readonly Keyframe[] | null => {
  if (!a) return null;
  const given = k as readonly Keyframe[];
  const [first] = given;
  const last = given.at(-1);
  if (!first || !last) return null;
  return [
    ...(first.t > 0 ? [{ ...first, t: 0 }] : []),
    ...given,
    ...(last.t < frames ? [{ ...last, t: frames }] : []),
  ];
};

const animate = (
  element: 'animate' | 'animateTransform',
  attributes: string,
  keyframes: readonly Keyframe[],
  { frames, seconds, repeats }: Timing,
  write: (values: readonly number[]) => string,
) => {
  const curve = ({ o, i }: Keyframe) => [o.x[0], o.y[0], i.x[0], i.y[0]].join(' ');
  return (
    `<${element} ${attributes} dur="${seconds}s" ${repeats ? 'repeatCount="indefinite"' : 'fill="freeze"'} calcMode="spline"` +
    ` keyTimes="${keyframes.map(({ t }) => rounded(t / frames)).join(';')}"` +
    ` keySplines="${keyframes.slice(0, -1).map(curve).join(';')}"` +
    ` values="${keyframes.map(({ s }) => write(s)).join(';')}"/>`
  );
};

/** Draws a group with a transform, which may be animated. */
const transformed = (
  type: 'translate' | 'scale' | 'rotate',
  property: Property,
  timing: Timing,
  unit: number,
  content: string,
) => {
  const write = (values: readonly number[]) => values.map(value => rounded(value * unit)).join(' ');
  const keyframes = keyframesOf(property, timing);
  if (!keyframes) {
    const nothing = type === 'scale' ? 1 : 0;
    const still = numbers(property.k).map(value => value * unit);
    return still.every(value => value === nothing)
      ? content
      : `<g transform="${type}(${write(numbers(property.k))})">${content}</g>`;
  }
  return `<g>${animate('animateTransform', `attributeName="transform" type="${type}"`, keyframes, timing, write)}${content}</g>`;
};

const color = (property: Property) =>
  `#${numbers(property.k)
    .slice(0, 3)
    .map(part =>
      Math.round(part * 255)
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`;

interface Line {
  c: boolean;
  v: readonly (readonly [number, number])[];
  i: readonly (readonly [number, number])[];
  o: readonly (readonly [number, number])[];
}

const pathData = ({ c, v, i, o }: Line) => {
  const at = ([x, y]: readonly [number, number], [dx, dy]: readonly [number, number]) =>
    `${x + dx} ${y + dy}`;
  const none = [0, 0] as const;
  const segments = v.map((point, index) => {
    const previous = v[index - 1];
    if (!previous) return `M${at(point, none)}`;
    return `C${at(previous, o[index - 1] ?? none)} ${at(point, i[index] ?? none)} ${at(point, none)}`;
  });
  return segments.join('') + (c ? 'Z' : '');
};

/** Draws a shape, with the animations inside it. */
const outline = (shape: Shape, attributes: string, content: string) => {
  const element = (name: string, own: string) => `<${name} ${own}${attributes}>${content}</${name}>`;
  const [x = 0, y = 0] = numbers((shape.p as Property | undefined)?.k ?? 0);
  const [width = 0, height = 0] = numbers((shape.s as Property | undefined)?.k ?? 0);
  if (shape.ty === 'rc') {
    const radius = numbers((shape.r as Property).k)[0];
    return element(
      'rect',
      `x="${x - width / 2}" y="${y - height / 2}" width="${width}" height="${height}" rx="${radius}"`,
    );
  }
  // An ellipse starts at the top, as in the player.
  if (shape.ty === 'el') {
    return element(
      'ellipse',
      `cx="${x}" cy="${y}" rx="${height / 2}" ry="${width / 2}" transform="rotate(-90 ${x} ${y})"`,
    );
  }
  return element('path', `d="${pathData((shape.ks as Property).k as Line)}"`);
};

const groupOf = (shapes: readonly Shape[], timing: Timing) => {
  const find = (type: string) => shapes.find(({ ty }) => ty === type);
  const [filled, lined, trimmed] = [find('fl'), find('st'), find('tm')];
  const paint = [
    lined &&
      `stroke="${color(lined.c as Property)}" stroke-width="${(lined.w as Property).k}" stroke-linecap="round" stroke-linejoin="round"`,
    filled && `fill="${color(filled.c as Property)}"`,
  ]
    .filter(Boolean)
    .join(' ');
  const drawn = trimmed && keyframesOf(trimmed.e as Property, timing);
  const growth = drawn
    ? animate('animate', 'attributeName="stroke-dashoffset"', drawn, timing, ([share = 0]) =>
        String(100 - share),
      )
    : '';
  const dashes = drawn ? ' pathLength="100" stroke-dasharray="100" stroke-dashoffset="100"' : '';
  const outlines = shapes.filter(({ ty }) => ['rc', 'el', 'sh'].includes(ty));
  return `<g ${paint}>${outlines.map(shape => outline(shape, dashes, growth)).join('')}</g>`;
};

interface Options {
  /** Whether the animation repeats; otherwise it stops at its end. */
  repeats: boolean;
  speed?: number;
}

export const toAnimatedSvg = (
  { w, h, op, fr, layers, assets }: ReturnType<typeof animation>,
  { repeats, speed = 1 }: Options,
) => {
  const timing = { frames: op, seconds: rounded(op / fr / speed), repeats };
  const layerOf = ({ ks, shapes, refId }: Layer): string => {
    const [x = 0, y = 0] = numbers(ks.a.k);
    // The player draws the first shape of a group on top, and an SVG the last one.
    const content = refId
      ? drawn(assets.find(({ id }) => id === refId)?.layers ?? [])
      : [...shapes]
          .reverse()
          .map(one => groupOf((one as { it: Shape[] }).it, timing))
          .join('');
    const anchored = x || y ? `<g transform="translate(${-x} ${-y})">${content}</g>` : content;
    const scaled = transformed('scale', ks.s, timing, 0.01, anchored);
    const turned = transformed('rotate', ks.r, timing, 1, scaled);
    const moved = transformed('translate', ks.p, timing, 1, turned);
    const fading = keyframesOf(ks.o, timing);
    const [opacity = 100] = numbers(ks.o.k);
    if (!fading) return opacity === 100 ? moved : `<g opacity="${opacity / 100}">${moved}</g>`;
    return `<g>${animate('animate', 'attributeName="opacity"', fading, timing, ([opacity = 0]) => String(opacity / 100))}${moved}</g>`;
  };
  const drawn = (parts: readonly Layer[]) => parts.map(layerOf).reverse().join('');
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${w} ${h}" fill="none">${drawn(layers)}</svg>`;
};
