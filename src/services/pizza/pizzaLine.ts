import { INGREDIENT_ACTIONS, ingredientCategories, pizzaOptionsOrder } from '@constants/pizzas';
import { productTypes, type Side, sides } from '@constants/products';
import { buildVariantName } from '../cart/labels';
import type { CartComposition, Ingredient, NewProductLine, PizzaHalf } from '../models/cart';
import type { CatalogueIngredient } from '../models/menu';
import { type Composition, getSelectedVariant, type Half, isOwnRecipe, type Topping } from './composition';

const { ALL, LEFT, RIGHT } = sides;
const { ADD, REMOVE } = INGREDIENT_ACTIONS;

const added = ({ id, name }: CatalogueIngredient, quantity: number): Ingredient => ({
  id,
  name,
  action: ADD,
  quantity,
});

/** Lists the differences between a side and its recipe. Ingredients that every pizza has are left out. */
const changesOn = (composition: Composition, side: Side): Ingredient[] => {
  const recipe = (composition.recipes[side] ?? []).filter(({ base }) => !base);
  const chosen = composition.toppings.filter(topping => topping.side === side && !topping.base);
  const isOwn = isOwnRecipe(composition, side);
  const additions = chosen.flatMap(topping => {
    const isInRecipe = !isOwn && recipe.some(({ id }) => id === topping.id);
    const more = isInRecipe ? topping.quantity - 1 : topping.quantity;
    return more > 0 ? [added(topping, more)] : [];
  });
  const removals = recipe
    .filter(({ id }) => !chosen.some(topping => topping.id === id))
    .map(({ id, name }): Ingredient => ({ id, name, action: REMOVE }));
  return [...additions, ...removals];
};

const withIngredients = (ingredients: Ingredient[]) => (ingredients.length > 0 ? { ingredients } : {});

const halfOf = (composition: Composition, half: Half): PizzaHalf | null => {
  const pizza = composition.halves?.[half];
  const variant = pizza && getSelectedVariant(pizza, composition.size, composition.crust);
  if (!variant) return null;
  return {
    name: pizza.name,
    menuableId: variant.menuableId,
    menuableType: productTypes.PIZZA_VARIANT,
    ...withIngredients(changesOn(composition, half)),
  };
};

/** Converts a whole pizza to one in halves if a topping is on one half only. */
const inHalves = (composition: Composition): Composition => {
  const { byHalves, halves, toppings, recipes, productId, name, category, variants } = composition;
  const isOnHalf = ({ id }: Pick<CatalogueIngredient, 'id'>) =>
    toppings.some(topping => topping.id === id && topping.side !== ALL);
  if (halves || !byHalves || !toppings.some(isOnHalf)) return composition;
  const pizza = { productId, name, category, variants };
  const recipe = recipes[ALL] ?? [];
  const split = recipe.filter(isOnHalf);
  return {
    ...composition,
    ...byHalves,
    // The whole pizza's toppings still belong to its own recipe.
    category,
    halves: { [LEFT]: pizza, [RIGHT]: pizza },
    recipes: { [ALL]: recipe.filter(each => !isOnHalf(each)), [LEFT]: split, [RIGHT]: split },
  };
};

/** Makes a cart line of the pizza. Returns null if it can't be ordered yet. */
export const buildPizzaForCart = (whole: Composition, quantity = 1): NewProductLine | null => {
  const composition = inHalves(whole);
  const { name, category, productId, size, crust, withLoyalty } = composition;
  const variant = getSelectedVariant(composition, size, crust);
  const left = halfOf(composition, LEFT);
  const right = halfOf(composition, RIGHT);
  if (!variant || (composition.halves && !(left && right))) return null;
  return {
    name,
    variantName: buildVariantName(composition),
    category,
    menuableType: productTypes.PIZZA_VARIANT,
    menuableId: variant.menuableId,
    productMenuableId: productId,
    size: variant.size,
    crust: variant.crust,
    quantity,
    ...(withLoyalty && { withLoyalty }),
    ...withIngredients(changesOn(composition, ALL)),
    ...(left && right && { halves: { left, right } }),
  };
};

/**
 * Restores the toppings of a side from the changes in a cart line. Ingredients that the store no longer has are left
 * out.
 */
export const getItemIngredients = (
  changes: readonly Ingredient[] = [],
  recipe: readonly CatalogueIngredient[],
  catalogue: readonly CatalogueIngredient[],
  side: Side,
  isOwn: boolean,
): Topping[] => {
  const removed = new Set(changes.filter(({ action }) => action === REMOVE).map(({ id }) => id));
  const additions = changes
    .filter(({ action }) => action === ADD)
    .flatMap(({ id, quantity = 1 }) => {
      const ingredient = [...recipe, ...catalogue].find(each => each.id === id);
      return ingredient ? [{ ...ingredient, side, quantity }] : [];
    });
  const isReplaced = ({ id, category }: CatalogueIngredient) =>
    pizzaOptionsOrder.includes(category) &&
    additions.some(addition => addition.category === category && addition.id !== id);
  const own = recipe
    .filter(ingredient => !removed.has(ingredient.id) && !isReplaced(ingredient))
    .map(ingredient => {
      const more = additions.find(({ id }) => id === ingredient.id)?.quantity ?? 0;
      return { ...ingredient, side, quantity: isOwn ? Math.max(1, more) : 1 + more };
    });
  return [...own, ...additions.filter(({ id }) => !own.some(topping => topping.id === id))];
};

/** Restores the pizza of a cart line, so that the customer can change it. */
export const reopened = (
  composition: Composition,
  line: Pick<CartComposition, 'ingredients' | 'halves'>,
  catalogue: readonly CatalogueIngredient[],
): Composition => {
  // Whether an ingredient applies to the whole pizza, such as an instruction to leave it unsliced. The cart stores it
  // with each half.
  const isOfWhole = ({ id }: Ingredient) =>
    catalogue.find(each => each.id === id)?.category === ingredientCategories.NOT_INGREDIENT;
  const left = line.halves?.left.ingredients ?? [];
  const right = line.halves?.right.ingredients ?? [];
  const changes: Record<Side, readonly Ingredient[]> = {
    [ALL]: [...(line.ingredients ?? []), ...left.filter(isOfWhole)],
    [LEFT]: left.filter(each => !isOfWhole(each)),
    [RIGHT]: right.filter(each => !isOfWhole(each)),
  };
  return {
    ...composition,
    toppings: (composition.halves ? [ALL, LEFT, RIGHT] : [ALL]).flatMap(side =>
      getItemIngredients(
        changes[side],
        composition.recipes[side] ?? [],
        catalogue,
        side,
        isOwnRecipe(composition, side),
      ),
    ),
  };
};
