import {
  DEFAULT_PIZZA_CRUST,
  DEFAULT_PIZZA_SIZE,
  pizzaOptionsOrder,
  preSelectedSauce,
} from '@constants/pizzas';
import { isMakeYourPizzaCategory, type Side, sides } from '@constants/products';
import { reduceDuplicates } from '@utils/lists';
import type { CatalogueIngredient } from '../models/menu';

const { ALL, LEFT, RIGHT } = sides;

/** A size and crust in which a pizza is sold. */
export interface PizzaVariant {
  /** The id under which this variant is ordered. */
  menuableId: number;
  size: string;
  crust: string;
  /** The difference from the cheapest variant's price. */
  delta: number;
  /** The full price, if the pizza is sold outside an offer. */
  price?: number;
}

/** An ingredient on a pizza or on one of its halves. */
export interface Topping extends CatalogueIngredient {
  side: Side;
  /** The number of portions: 1 or 2. */
  quantity: number;
}

/** The facts about a menu's pizza that matter while it is customised. */
export interface PizzaProduct {
  /** The id with which its recipe is loaded. */
  productId: number;
  name: string;
  category: string;
  /** The variants, cheapest first. */
  variants: readonly PizzaVariant[];
}

export type Half = typeof LEFT | typeof RIGHT;

/** A pizza that can become a half, with its recipe. */
export interface HalfPizza {
  pizza: PizzaProduct;
  recipe: readonly CatalogueIngredient[];
}

/** A pizza that the customer is customising. */
export interface Composition extends PizzaProduct {
  size: string | null;
  crust: string | null;
  /** The toppings in the order in which they were chosen, which decides which ones are free. */
  toppings: readonly Topping[];
  /** The ingredients of the recipe, for the whole pizza or for each half. */
  recipes: Readonly<Partial<Record<Side, readonly CatalogueIngredient[]>>>;
  /** The pizzas from which the halves are made. */
  halves?: Readonly<Record<Half, PizzaProduct>>;
  /** The replacement for a half whose pizza isn't sold in the chosen size and crust. */
  ownHalf?: HalfPizza;
  /**
   * The product under which the pizza is ordered if a topping is on one half only; absent if it can't be sold in
   * halves.
   */
  byHalves?: PizzaProduct;
  freeExtras: number;
  minIngredients: number;
  maxIngredients: number;
  /** The categories of ingredients that the customer can't change. */
  lockedCategories: readonly string[];
  /** Whether the pizza is paid with points. */
  withLoyalty?: boolean;
}

const uniqueBy = (variants: readonly PizzaVariant[], key: 'size' | 'crust') =>
  reduceDuplicates(variants.map(variant => variant[key]));

export const sizesOf = ({ variants }: PizzaProduct) => uniqueBy(variants, 'size');

export const crustsOf = ({ variants }: PizzaProduct, size: string | null) =>
  uniqueBy(
    variants.filter(variant => variant.size === size),
    'crust',
  );

export const getSelectedVariant = (
  { variants }: Pick<PizzaProduct, 'variants'>,
  size: string | null,
  crust: string | null,
) => variants.find(variant => variant.size === size && variant.crust === crust);

/** Finds the variant that is selected at first: the requested one, or the closest to it. */
export const getDefaultPizzaVariant = (
  { variants }: Pick<PizzaProduct, 'variants'>,
  { size = DEFAULT_PIZZA_SIZE, crust = DEFAULT_PIZZA_CRUST }: { size?: string; crust?: string } = {},
) =>
  variants.find(variant => variant.size === size && variant.crust === crust) ??
  variants.find(variant => variant.size === size) ??
  variants[0];

/** Completes size and crust with the cheapest variant, which is the one whose price is shown. */
export const withVersion = (composition: Composition): Composition => {
  const { variants, size, crust } = composition;
  const version =
    getSelectedVariant(composition, size, crust) ?? variants.find(variant => !size || variant.size === size);
  return version ? { ...composition, size: version.size, crust: version.crust } : composition;
};

export const addSideToIngredients = (ingredients: readonly CatalogueIngredient[], side: Side): Topping[] =>
  ingredients.map(ingredient => ({ ...ingredient, side, quantity: 1 }));

const plainOption = (catalogue: readonly CatalogueIngredient[], category: string) => {
  const options = catalogue.filter(ingredient => ingredient.category === category && ingredient.base);
  return options.find(({ name }) => name === preSelectedSauce) ?? options[0];
};

/** Lists the sides that are designed separately: both halves, or the whole pizza. */
export const sidesOf = ({ halves }: Pick<Composition, 'halves'>): readonly Side[] =>
  halves ? [LEFT, RIGHT] : [ALL];

/** Adds the plain sauce and cheese to each side that has none. */
export const withPlainOptions = (
  composition: Composition,
  catalogue: readonly CatalogueIngredient[],
): Composition => {
  const missing = sidesOf(composition).flatMap(side =>
    pizzaOptionsOrder
      .filter(
        category => !composition.toppings.some(each => each.side === side && each.category === category),
      )
      .flatMap(category =>
        addSideToIngredients(
          [plainOption(catalogue, category)].filter(each => each !== undefined),
          side,
        ),
      ),
  );
  return missing.length > 0
    ? { ...composition, toppings: [...composition.toppings, ...missing] }
    : composition;
};

/** Removes toppings that the store no longer has. Those of the recipe remain. */
export const withSoldToppings = (
  composition: Composition,
  catalogue: readonly CatalogueIngredient[],
): Composition => {
  const { toppings, recipes } = composition;
  const isSold = ({ id, side }: Topping) =>
    [...catalogue, ...(recipes[side] ?? [])].some(each => each.id === id);
  return toppings.every(isSold)
    ? composition
    : withPlainOptions({ ...composition, toppings: toppings.filter(isSold) }, catalogue);
};

/**
 * Changes the size, and selects its cheapest crust. If `asksForCrust` is set and there are several, the customer must
 * choose.
 */
export const changeSize = (composition: Composition, size: string, asksForCrust: boolean): Composition => {
  const [first = null, ...others] = crustsOf(composition, size);
  return { ...composition, size, crust: asksForCrust && others.length > 0 ? null : first };
};

export const changeCrust = (composition: Composition, crust: string): Composition => ({
  ...composition,
  crust,
});

/** Replaces the toppings of one category by the list's selection. New ones are added at the end. */
export const changeIngredients = (
  composition: Composition,
  category: string,
  chosen: readonly Topping[],
): Composition => {
  const isKnown = (topping: Topping) =>
    composition.toppings.some(({ id, side }) => id === topping.id && side === topping.side);
  const kept = composition.toppings.flatMap(topping => {
    if (topping.category !== category) return [topping];
    return chosen.filter(({ id, side }) => id === topping.id && side === topping.side);
  });
  return { ...composition, toppings: [...kept, ...chosen.filter(topping => !isKnown(topping))] };
};

/** Replaces the pizza of one half. */
export const changeHalf = (
  composition: Composition,
  half: Half,
  { pizza, recipe }: HalfPizza,
): Composition =>
  composition.halves
    ? {
        ...composition,
        halves: { ...composition.halves, [half]: pizza },
        recipes: { ...composition.recipes, [half]: recipe },
        toppings: [
          ...composition.toppings.filter(({ side }) => side !== half),
          ...addSideToIngredients(recipe, half),
        ],
      }
    : composition;

/** Replaces halves that aren't sold in the chosen size and crust. */
export const withSoldHalves = (
  composition: Composition,
  catalogue: readonly CatalogueIngredient[],
): Composition => {
  const { halves, ownHalf } = composition;
  if (!halves || !ownHalf) return composition;
  const { size, crust } = withVersion(composition);
  const missing = ([LEFT, RIGHT] as const).filter(half => !getSelectedVariant(halves[half], size, crust));
  const changed = missing.reduce((before, half) => changeHalf(before, half, ownHalf), composition);
  return withPlainOptions(changed, catalogue);
};

/** Counts the toppings of a side. On the whole pizza, a topping on one half counts as half a portion. */
export const getSelectedIngredientsQuantity = ({ toppings }: Pick<Composition, 'toppings'>, side: Side) =>
  toppings
    .filter(topping => topping.priceModifier && (side === ALL || topping.side === side))
    .reduce(
      (sum, topping) =>
        sum + (side === ALL && topping.side !== ALL ? topping.quantity / 2 : topping.quantity),
      0,
    );

/** Whether a side has sauce and cheese, and an allowed number of toppings. */
export const hasValidIngredients = (
  composition: Composition,
  side: Side,
  catalogue: readonly CatalogueIngredient[],
) => {
  const count = getSelectedIngredientsQuantity(composition, side);
  const hasOptions = pizzaOptionsOrder
    .filter(category => catalogue.some(ingredient => ingredient.category === category))
    .every(
      category =>
        composition.toppings.filter(each => each.side === side && each.category === category).length === 1,
    );
  return hasOptions && count >= composition.minIngredients && count <= composition.maxIngredients;
};

/** Whether the customer has designed this side, and not a recipe of the menu. */
export const isOwnRecipe = ({ category, halves }: Pick<Composition, 'category' | 'halves'>, side: Side) =>
  isMakeYourPizzaCategory(side === ALL ? category : halves?.[side].category);
