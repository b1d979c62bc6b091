import { ingredientCategories } from '@constants/pizzas';
import { type Side, sides } from '@constants/products';
import type { CatalogueIngredient } from '../models/menu';
import { type Composition, changeIngredients, getSelectedVariant, sidesOf } from './composition';

/** The side that an ingredient is on, and its amount. */
export interface Portion {
  side: Side;
  /** The number of portions: 1 or 2. */
  quantity: number;
}

/** Returns an ingredient's portion. If it is on both halves, it counts as being on the whole pizza. */
export const portionOf = (
  { toppings }: Pick<Composition, 'toppings'>,
  { id }: Pick<CatalogueIngredient, 'id'>,
): Portion | undefined => {
  const [first, second] = toppings.filter(topping => topping.id === id);
  return first && { side: second ? sides.ALL : first.side, quantity: first.quantity };
};

const placed = (composition: Composition, ingredient: CatalogueIngredient, { side, quantity }: Portion) => {
  const isMadeByHalf = side === sides.ALL && ingredient.category !== ingredientCategories.NOT_INGREDIENT;
  return (isMadeByHalf ? sidesOf(composition) : [side]).map(each => ({
    ...ingredient,
    side: each,
    quantity,
  }));
};

/** Sets or removes an ingredient's portion. */
export const changePortion = (
  composition: Composition,
  ingredient: CatalogueIngredient,
  portion?: Portion,
): Composition => {
  const { id, category } = ingredient;
  const others = composition.toppings.filter(each => each.category === category && each.id !== id);
  const own = portion ? placed(composition, ingredient, portion) : [];
  return changeIngredients(composition, category, [...others, ...own]);
};

/** Selects an ingredient from a category of which a pizza always has exactly one. */
export const chooseOption = (composition: Composition, ingredient: CatalogueIngredient): Composition =>
  changeIngredients(
    composition,
    ingredient.category,
    placed(composition, ingredient, { side: sides.ALL, quantity: 1 }),
  );

/** Whether a topping can be put on one half of this pizza only. */
export const hasHalves = ({ halves, byHalves, size, crust }: Composition) =>
  Boolean(halves || (byHalves && getSelectedVariant(byHalves, size, crust)));
