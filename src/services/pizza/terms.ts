import { ingredientCategories, MAX_INGREDIENTS, MIN_INGREDIENTS } from '@constants/pizzas';
import { isMakeYourPizzaCategory, sides } from '@constants/products';
import type { CatalogueIngredient, Recipe } from '../models/menu';
import type { CoreSettings } from '../models/settings';
import type { Offer } from '../offer/steps';
import { addSideToIngredients, type Composition, getSelectedIngredientsQuantity } from './composition';

type Terms = Pick<Composition, 'freeExtras' | 'minIngredients' | 'maxIngredients' | 'lockedCategories'>;

interface Product {
  category: string;
  freeExtras?: number;
}

/** Returns the limit of toppings. It is never lower than what the recipe has, even if customers may choose fewer. */
const limitOf = (recipe: readonly CatalogueIngredient[], max: number) =>
  Math.max(
    max,
    getSelectedIngredientsQuantity({ toppings: addSideToIngredients(recipe, sides.ALL) }, sides.ALL),
  );

const cheeseOf = ({ unpermittedModifyCheese }: Recipe) =>
  unpermittedModifyCheese ? [ingredientCategories.BASE_CHEESE] : [];

/** Returns the limits for changes to a menu's pizza. */
export const menuTerms = ({ category, freeExtras = 0 }: Product, recipe: Recipe): Terms => ({
  freeExtras,
  minIngredients: MIN_INGREDIENTS,
  maxIngredients: isMakeYourPizzaCategory(category)
    ? MAX_INGREDIENTS
    : limitOf(recipe.ingredients, MAX_INGREDIENTS),
  lockedCategories: cheeseOf(recipe),
});

/**
 * Returns the limits for changes to a pizza inside an offer. Only pizzas that the customer designs have free extras
 * there.
 */
export const offerTerms = (
  { category }: Product,
  recipe: Recipe,
  { customizable, freeExtras, ingredientsEnabled }: Offer,
  settings: Partial<CoreSettings>,
): Terms => {
  const isOwn = isMakeYourPizzaCategory(category);
  const max = settings.maximumIngredientsForByopPizza || MAX_INGREDIENTS;
  const isLocked = (each: string) =>
    !(isOwn || customizable) || ingredientsEnabled?.some(enabled => enabled === each) === false;
  return {
    freeExtras: isOwn ? freeExtras : 0,
    minIngredients: isOwn ? (settings.minimumIngredientsForByopPizza ?? MIN_INGREDIENTS) : MIN_INGREDIENTS,
    maxIngredients: isOwn ? (!customizable && freeExtras) || max : limitOf(recipe.ingredients, max),
    lockedCategories: [...cheeseOf(recipe), ...Object.values(ingredientCategories).filter(isLocked)],
  };
};
