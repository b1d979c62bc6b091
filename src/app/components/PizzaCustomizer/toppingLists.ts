/*
 * Works out which toppings a side of the pizza can have, in which order, and at what surcharge.
 * toppingLists first finds the extras already on that side and how far they use up the free ones,
 * then prices the catalogue category by category. optionOf reuses earlier option objects, so
 * unchanged prices keep their identity between calls. That cache is the only state here;
 * everything else follows from the arguments.
 */
import { ingredientCategories, pizzaOptionsOrder } from '@constants/pizzas';
import { isRealPizza, type Side, sides } from '@constants/products';
import type { CatalogueIngredient } from '@services/models/menu';
import type { CoreSettings } from '@services/models/settings';
import { type Composition, getSelectedIngredientsQuantity, type Topping } from '@services/pizza/composition';
import { calculateDelta, getCurrentDelta, isExtra, isHalfPizza, isPremium } from '@services/pizza/extras';
import { strings } from '@translations/pizzas';
import { reduceDuplicates } from '@utils/lists';

const { BASE_SAUCE, EXTRA_SAUCE, BASE_CHEESE, MEAT, VEGETABLE, SHOT, EXTRA_CHEESE, PREMIUM, NOT_INGREDIENT } =
  ingredientCategories;

/**
 * Holds functions and not texts, so each title is looked up when the lists are built.
 */
const titles = new Map<string, () => string>([
  [BASE_SAUCE, strings.BASE_SAUCE],
  [EXTRA_SAUCE, strings.SAUCE_QUANTITY],
  [BASE_CHEESE, strings.BASE_CHEESE],
  [MEAT, strings.MEATS],
  [VEGETABLE, strings.VEGETABLES],
  [SHOT, strings.SHOT],
  [EXTRA_CHEESE, strings.SPECIAL_CHEESES],
  [PREMIUM, strings.PREMIUM],
  [NOT_INGREDIENT, strings.NOT_INGREDIENT],
]);

/** An ingredient in a list. */
export interface ToppingOption extends CatalogueIngredient {
  /** The surcharge; absent if the ingredient is free. */
  delta?: number;
  isDefaultIngredient?: boolean;
}

export interface ToppingList {
  category: string;
  title: string;
  isSingle: boolean;
  options: readonly ToppingOption[];
  /** Whether only ingredients of the recipe can be selected. */
  isLocked: boolean;
}

/**
 * Keyed weakly by the catalogue's objects, so the options of a replaced catalogue can be
 * collected.
 */
const known = new WeakMap<CatalogueIngredient, Map<string, ToppingOption>>();

/** Returns the same object for the same price, so that only tiles with a new price render again. */
const optionOf = (
  ingredient: CatalogueIngredient,
  delta: number | undefined,
  isDefaultIngredient: boolean,
) => {
  const versions = known.get(ingredient) ?? new Map<string, ToppingOption>();
  known.set(ingredient, versions);
  // Both varying values are in the key: a delta of 500 outside the recipe gives "500,false", and a
  // free recipe ingredient "undefined,true". Another varying field would have to be added here
  // too.
  const key = `${delta},${isDefaultIngredient}`;
  const option = versions.get(key) ?? { ...ingredient, delta, isDefaultIngredient };
  versions.set(key, option);
  return option;
};

/** Whether the sauce can't be changed, because it belongs to the recipe. */
export const isBaseSauceDisabled = ({ category, halves }: Composition, side: Side) =>
  isRealPizza(side === sides.ALL ? category : halves?.[side].category);

const hasDefaultIngredient = (options: readonly ToppingOption[]) =>
  options.some(({ isDefaultIngredient }) => isDefaultIngredient);

/** Lists the toppings for a side of the pizza by category, with their surcharges. */
export const toppingLists = (
  composition: Composition,
  side: Side,
  catalogue: readonly CatalogueIngredient[],
  settings: Partial<CoreSettings>,
): ToppingList[] => {
  const { size, freeExtras, recipes, toppings } = composition;
  const recipe = recipes[side] ?? [];
  const isOwn = ({ id }: CatalogueIngredient) => recipe.some(each => each.id === id);
  // Recipe ingredients and premium toppings don't use up free extras. The order of `toppings` is
  // kept, and it decides which extras are free.
  const extras = toppings.filter(
    each => each.side === side && isExtra(each) && !isPremium(each) && !isOwn(each),
  );
  // With freeExtras 2 and the extras A, B and C, A and B are free and C is charged.
  const free = new Set(extras.slice(0, freeExtras).map(({ id }) => id));
  // Quantities count here, not toppings: with freeExtras 2, a single extra of quantity 2 already
  // uses them up. With freeExtras 0 this is true from the start.
  const isUsedUp = extras.reduce((sum, { quantity }) => sum + quantity, 0) >= freeExtras;
  const delta = getCurrentDelta(settings, size, side);

  const optionsOf = (category: string) =>
    catalogue
      .filter(each => each.category === category && !(isHalfPizza(side) && each.unavailableForHalves))
      .map(ingredient => {
        const isDefault = isOwn(ingredient);
        // The recipe's own ingredients, the free extras found above and serving instructions carry
        // no surcharge.
        const isFree = isDefault || free.has(ingredient.id) || category === NOT_INGREDIENT;
        return optionOf(ingredient, calculateDelta(delta, ingredient, isFree, isUsedUp), isDefault);
      });
  // The single-choice categories come first in their fixed order, then the others as the catalogue
  // has them. That part repeats a category for each ingredient, hence the removal of duplicates.
  const inOrder = [
    ...pizzaOptionsOrder,
    ...catalogue.map(each => each.category).filter(each => !pizzaOptionsOrder.includes(each)),
  ];
  // A locked list stays only if it has an ingredient of the recipe to show; an open one needs just
  // one option. A category without an entry in `titles` gets an empty title.
  return reduceDuplicates(inOrder)
    .map(name => ({
      category: name,
      title: titles.get(name)?.() ?? '',
      isSingle: pizzaOptionsOrder.includes(name),
      options: optionsOf(name),
      isLocked:
        composition.lockedCategories.includes(name) ||
        (name === BASE_SAUCE && isBaseSauceDisabled(composition, side)),
    }))
    .filter(({ options, isLocked }) => (isLocked ? hasDefaultIngredient(options) : options.length > 0));
};

/**
 * Whether the side has reached the maximum; with maxIngredients 5, a quantity of 5 is already
 * full.
 */
export const isFull = (composition: Composition, side: Side) =>
  getSelectedIngredientsQuantity(composition, side) >= composition.maxIngredients;

/** Lists the selected toppings of a category on all sides. */
export const getIngredientsByCategory = (composition: Composition, category: string): readonly Topping[] =>
  composition.toppings.filter(topping => topping.category === category);
