import { ingredientCategories } from '@constants/pizzas';
import { type Side, sides } from '@constants/products';
import type { CatalogueIngredient } from '../models/menu';
import { type Composition, changeIngredients, getSelectedVariant, sidesOf } from './composition';

/** Where an ingredient is, and how much of it. */
export interface Portion {
  side: Side;
  /** 2 is a double portion. */
  quantity: number;
}

/** What the pizza has of an ingredient: one that is on both halves is on the whole pizza. */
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

/** The pizza with this much of an ingredient, or without it. */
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

/** The pizza with this one of a category of which it has exactly one. */
export const chooseOption = (composition: Composition, ingredient: CatalogueIngredient): Composition =>
  changeIngredients(
    composition,
    ingredient.category,
    placed(composition, ingredient, { side: sides.ALL, quantity: 1 }),
  );

/** Whether something can be on one half of the pizza only. */
export const hasHalves = ({ halves, byHalves, size, crust }: Composition) =>
  Boolean(halves || (byHalves && getSelectedVariant(byHalves, size, crust)));
