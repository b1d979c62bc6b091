import type { ComplementKey } from './complements';
import type { OfferKey, ProductOf } from './offers';
import type { PizzaKey } from './pizzas';

/**
 * How a product is drawn: a pizza in its box, or in a box on top of two others; a slice, which always has pepperoni; a
 * large bottle of cola.
 */
type Serving = 'boxed' | 'stacked' | 'slice' | 'bottle';

/** A product with its centre and its size, in a square of 100 × 100 around 0, 0. */
export type Dish<Key = PizzaKey | ComplementKey> = readonly [
  key: Key,
  x: number,
  y: number,
  scale: number,
  serving?: Serving,
];

/**
 * The products in each offer's picture, from back to front. The main product and the background differ between offers
 * that follow each other in the menu.
 */
export const offerPictures: { readonly [Key in OfferKey]: readonly Dish<ProductOf<Key>>[] } = {
  'family-combo': [
    ['pepperoni', -7, -7, 0.88],
    ['cola', 35, 5, 0.86, 'bottle'],
    ['wings', -19, 27, 0.5],
  ],
  'duo-combo': [
    ['garden', -13, -10, 0.76],
    ['lemonade', 19, 8, 0.84],
  ],
  'your-own-combo': [
    ['your-own', 8, -9, 0.84],
    ['dough-balls', -18, 24, 0.62],
  ],
  'beer-combo': [
    ['bbq-chicken', -17, -10, 0.7],
    ['beer', 15, 5, 0.94],
  ],
  'tailored-combo': [
    ['bbq-chicken', 9, -3, 0.9],
    ['cola', -31, 15, 0.68],
  ],
  'snack-combo': [
    ['lemonade', 24, -13, 0.72],
    ['wedges', -17, -6, 0.78],
    ['garlic-bread', 15, 28, 0.54],
  ],
  'party-combo': [
    ['cola', -36, -14, 0.68, 'bottle'],
    ['lemonade', 30, -14, 0.62],
    ['pepperoni', -3, -14, 0.66, 'stacked'],
    ['wedges', -33, 25, 0.46],
    ['chocolate-cake', 33, 29, 0.42],
    ['wings', 0, 36, 0.36],
  ],
  'pepperoni-day': [
    ['pepperoni', -12, -11, 0.78],
    ['pepperoni', 24, 15, 0.72, 'slice'],
  ],
  'two-medium': [
    ['pepperoni', -20, -15, 0.62],
    ['garden', 19, 15, 0.66],
  ],
  'premium-discount': [['sea', 0, 0, 1]],
  'sofa-night': [
    ['garden', -4, -4, 0.96, 'boxed'],
    ['chocolate-cake', 28, 27, 0.5],
  ],
  'two-family': [
    ['bbq-chicken', -15, -13, 0.74],
    ['pepperoni', 13, 11, 0.8],
  ],
  'two-extra-large': [
    ['bbq-chicken', -17, -15, 0.92],
    ['ham-and-cheese', 16, 14, 0.98],
  ],
  'gold-treat': [
    ['four-seasons', -10, -8, 0.84],
    ['wings', 18, 19, 0.66],
  ],
  'silver-treat': [
    ['pepperoni', -16, -13, 0.7],
    ['chocolate-cake', 13, 14, 0.8],
  ],
  'last-chance': [['garden', 0, 0, 1]],
};
