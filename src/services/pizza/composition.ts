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

/** One of the sizes and crusts in which a pizza is sold. */
export interface PizzaVariant {
  /** By which it is bought. */
  menuableId: number;
  size: string;
  crust: string;
  /** How much dearer it is than the cheapest one. */
  delta: number;
  /** Where it is bought on its own. */
  price?: number;
}

/** An ingredient on a pizza, or on a half of it. */
export interface Topping extends CatalogueIngredient {
  side: Side;
  /** 2 is a double portion. */
  quantity: number;
}

/** A pizza of the menu, as far as it matters for what is put on it. */
export interface PizzaProduct {
  /** By which its recipe is asked for. */
  productId: number;
  name: string;
  category: string;
  /** The cheapest first. */
  variants: readonly PizzaVariant[];
}

export type Half = typeof LEFT | typeof RIGHT;

/** What a half can be made of. */
export interface HalfPizza {
  pizza: PizzaProduct;
  recipe: readonly CatalogueIngredient[];
}

/** A pizza while a customer puts it together. */
export interface Composition extends PizzaProduct {
  size: string | null;
  crust: string | null;
  /** In the order in which they were chosen, which decides what is free. */
  toppings: readonly Topping[];
  /** What belongs to the pizza, or to each of its halves. */
  recipes: Readonly<Partial<Record<Side, readonly CatalogueIngredient[]>>>;
  /** The pizzas that its halves are of. */
  halves?: Readonly<Record<Half, PizzaProduct>>;
  /** What a half becomes whose pizza isn't sold in the size and crust of the whole. */
  ownHalf?: HalfPizza;
  /** What it is bought as where something is on one half of it only; absent where it can't be a half. */
  byHalves?: PizzaProduct;
  freeExtras: number;
  minIngredients: number;
  maxIngredients: number;
  /** Of these categories the pizza keeps what it has. */
  lockedCategories: readonly string[];
  /** Points have paid for it. */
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

/** The variant that a pizza opens with: the wished one, or else the nearest to it. */
export const getDefaultPizzaVariant = (
  { variants }: Pick<PizzaProduct, 'variants'>,
  { size = DEFAULT_PIZZA_SIZE, crust = DEFAULT_PIZZA_CRUST }: { size?: string; crust?: string } = {},
) =>
  variants.find(variant => variant.size === size && variant.crust === crust) ??
  variants.find(variant => variant.size === size) ??
  variants[0];

/** The pizza in the version that its price is of: the cheapest one, as far as nothing is chosen yet. */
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

/** The sides that are made each for itself: both halves, or the whole pizza. */
export const sidesOf = ({ halves }: Pick<Composition, 'halves'>): readonly Side[] =>
  halves ? [LEFT, RIGHT] : [ALL];

/** Puts the plain sauce and cheese on each side that has none. */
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

/** Leaves out what the store has run out of meanwhile. What belongs to a recipe comes with its pizza. */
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

/** Another size. Its crust is the cheapest one, or is asked for where there are several. */
export const changeSize = (composition: Composition, size: string, asksForCrust: boolean): Composition => {
  const [first = null, ...others] = crustsOf(composition, size);
  return { ...composition, size, crust: asksForCrust && others.length > 0 ? null : first };
};

export const changeCrust = (composition: Composition, crust: string): Composition => ({
  ...composition,
  crust,
});

/** Takes over what a list has made of the ingredients of its category. New ones come last. */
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

/** Makes a half one of another pizza. */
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

/** Replaces the halves that aren't sold as the whole is wanted. */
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

/** The toppings that count, with a half's portion as half of one on the whole pizza. */
export const getSelectedIngredientsQuantity = ({ toppings }: Pick<Composition, 'toppings'>, side: Side) =>
  toppings
    .filter(topping => topping.priceModifier && (side === ALL || topping.side === side))
    .reduce(
      (sum, topping) =>
        sum + (side === ALL && topping.side !== ALL ? topping.quantity / 2 : topping.quantity),
      0,
    );

/** Whether a side has its sauce and cheese, and neither too little nor too much on it. */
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

/** Whether the recipe of the side is the customer's own. */
export const isOwnRecipe = ({ category, halves }: Pick<Composition, 'category' | 'halves'>, side: Side) =>
  isMakeYourPizzaCategory(side === ALL ? category : halves?.[side].category);
