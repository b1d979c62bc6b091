import { boxesWith, boxWith } from '../../art/motifs/box';
import { colaBottle } from '../../art/motifs/drinks';
import { slice } from '../../art/motifs/slice';
import { place } from '../../art/svg';
import { type PictureSubject, pictures } from '../data/pictures';
import type { ComplementKey } from '../data/structure/complements';
import type { Dish } from '../data/structure/offerPictures';
import { type PizzaKey, pizzas } from '../data/structure/pizzas';
import { complementDrawings, drawPizza } from './products';

export const isPizza = (key: string): key is PizzaKey => pizzas.some(pizza => pizza.key === key);
const isComplement = (key: string): key is ComplementKey => key in complementDrawings;

/** Returns the products to draw: a single one, or those of an offer. */
export function dishesOf(key: Extract<PictureSubject, { kind: 'banner' }>['shows']): readonly Dish[] {
  if (isPizza(key) || isComplement(key)) return [[key, 0, 0, 1]];
  const offer = pictures.get(key);
  return offer?.kind === 'offer' ? offer.shows : [];
}

function drawDish([key, , , , serving]: Dish) {
  if (serving === 'bottle') return colaBottle;
  if (serving === 'slice') return slice();
  if (!isPizza(key)) return complementDrawings[key];
  const drawn = drawPizza(key);
  if (serving === 'boxed') return place(boxWith(drawn), -50, -50);
  return serving === 'stacked' ? place(boxesWith(drawn), -50, -50) : drawn;
}

/** Draws products together, in a square of 100 × 100 around 0, 0. */
export const composeProducts = (dishes: readonly Dish[]) =>
  dishes.map(dish => place(drawDish(dish), dish[1], dish[2], dish[3])).join('');
