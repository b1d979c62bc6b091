/**
 * All pictures of the backend's records. A record contains an address such as `/pictures/{key}/{category}.svg`, and
 * `pictures.get(key)` returns what to draw. An unknown key has no picture, and its address answers with 404.
 */
import type { ComplementCategory } from '../../wire/sets';
import { type BannerKey, banners } from './structure/banners';
import { type ComplementKey, complements } from './structure/complements';
import { type IngredientKey, ingredients } from './structure/ingredients';
import { type Dish, offerPictures } from './structure/offerPictures';
import { type Choice, type OfferKey, offers } from './structure/offers';
import { type PizzaKey, pizzas } from './structure/pizzas';

export type PictureSubject =
  /**
   * A pizza with its ingredients, starting with the sauce. `your-own` has none yet, and `halves` is a pizza with two
   * different halves.
   */
  | { kind: 'pizza'; key: PizzaKey; ingredients: readonly IngredientKey[] }
  | { kind: ComplementCategory; key: ComplementKey }
  | { kind: 'ingredient'; key: IngredientKey }
  | { kind: 'offer'; key: OfferKey; shows: readonly Dish[] }
  | { kind: 'banner'; key: BannerKey; shows: PizzaKey | ComplementKey | OfferKey };

const productOf = (choice: Choice) => ('pizza' in choice ? choice.pizza : choice.item);

const subjects: readonly PictureSubject[] = [
  ...pizzas.map(({ key, recipe }) => ({ kind: 'pizza' as const, key, ingredients: recipe })),
  ...complements.map(({ key, category }) => ({ kind: category, key })),
  ...ingredients.map(({ key }) => ({ kind: 'ingredient' as const, key })),
  ...offers.map(({ key }) => ({ kind: 'offer' as const, key, shows: offerPictures[key] })),
  ...banners.map(({ key, leadsTo }) => ({
    kind: 'banner' as const,
    key,
    shows: 'offer' in leadsTo ? leadsTo.offer : productOf(leadsTo),
  })),
];

export const pictures: ReadonlyMap<string, PictureSubject> = new Map(
  subjects.map(subject => [subject.key, subject]),
);
