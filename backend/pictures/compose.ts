import { place } from '../../art/svg';
import { type PictureSubject, pictures } from '../data/pictures';
import type { ComplementKey } from '../data/structure/complements';
import { type PizzaKey, pizzas } from '../data/structure/pizzas';
import { complementDrawings, drawPizza } from './products';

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
function compose(pizzas: readonly string[], others: readonly string[]) {
  const back = pizzas.slice(0, 3);
  const front = others.slice(0, 3);
  if (!back.length) return lay(front, single[front.length]);
  if (!front.length) return lay(back, single[back.length]);
  return lay(back, behind[back.length]) + lay(front, besides[front.length]);
}

type ProductKey = Extract<PictureSubject, { kind: 'offer' }>['shows'][number];

export const isPizza = (key: string): key is PizzaKey => pizzas.some(pizza => pizza.key === key);
const isComplement = (key: string): key is ComplementKey => key in complementDrawings;

/** A product by itself, or what an offer puts together. */
export function productsOf(key: Extract<PictureSubject, { kind: 'banner' }>['shows']): readonly ProductKey[] {
  if (isPizza(key) || isComplement(key)) return [key];
  const offer = pictures.get(key);
  return offer?.kind === 'offer' ? offer.shows : [];
}

export function composeProducts(keys: readonly ProductKey[]) {
  const drawn = (key: ProductKey) => (isPizza(key) ? drawPizza(key) : complementDrawings[key]);
  const others = new Set(keys.filter(key => !isPizza(key)));
  return compose(keys.filter(isPizza).map(drawn), [...others].map(drawn));
}
