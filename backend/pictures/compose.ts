import { place } from '../../art/motifs/pizza';

type Spot = readonly [x: number, y: number, scale: number];

const single: Record<number, readonly Spot[]> = {
  1: [[0, 0, 1]],
  2: [
    [-19, -12, 0.62],
    [19, 12, 0.62],
  ],
  3: [
    [-23, -18, 0.52],
    [23, -18, 0.52],
    [0, 18, 0.6],
  ],
};

const besides: Record<number, readonly Spot[]> = {
  1: [[27, 19, 0.58]],
  2: [
    [-29, 24, 0.5],
    [29, 24, 0.5],
  ],
  3: [
    [-33, 28, 0.38],
    [0, 30, 0.38],
    [33, 28, 0.38],
  ],
};

const behind: Record<number, readonly Spot[]> = {
  1: [[-9, -9, 0.8]],
  2: [
    [-22, -16, 0.54],
    [22, -16, 0.54],
  ],
  3: [
    [-30, -14, 0.4],
    [30, -14, 0.4],
    [0, -22, 0.48],
  ],
};

const lay = (drawings: readonly string[], spots: readonly Spot[] = []) =>
  spots.map(([x, y, scale], i) => place(drawings[i] ?? '', x, y, scale)).join('');

/** Puts what belongs together into one drawing of 100 around 0, 0: pizzas behind, up to three others in front. */
export function compose(pizzas: readonly string[], others: readonly string[]) {
  const back = pizzas.slice(0, 3);
  const front = others.slice(0, 3);
  if (!back.length) return lay(front, single[front.length]);
  if (!front.length) return lay(back, single[back.length]);
  return lay(back, behind[back.length]) + lay(front, besides[front.length]);
}
