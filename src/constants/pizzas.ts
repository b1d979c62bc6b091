import { byCountry } from './countries';

/** The categories of a pizza's ingredients, in the order in which a description lists them. */
export const ingredientCategories = {
  BASE_SAUCE: 'base_sauce',
  /** The amount of sauce. */
  EXTRA_SAUCE: 'extra_sauce',
  BASE_CHEESE: 'base_cheese',
  MEAT: 'meat',
  VEGETABLE: 'vegetable',
  EXTRA_CHEESE: 'extra_cheese',
  PREMIUM: 'premium',
  SHOT: 'shots',
  /** Instructions, such as whether the pizza is sliced. */
  NOT_INGREDIENT: 'not_ingredient',
} as const;

export const ingredientOrder: readonly string[] = Object.values(ingredientCategories);

/** How an ingredient of a cart line differs from the recipe. */
export const INGREDIENT_ACTIONS = { ADD: 'add', REMOVE: 'remove' } as const;

const { BASE_SAUCE, EXTRA_SAUCE, BASE_CHEESE } = ingredientCategories;

/** The categories from which a pizza always has exactly one ingredient. */
export const pizzaOptionsOrder: readonly string[] = [BASE_SAUCE, EXTRA_SAUCE, BASE_CHEESE];

export const DEFAULT_PIZZA_SIZE = byCountry({ cl: 'family', pa: 'family' }, 'medium');

export const DEFAULT_PIZZA_CRUST = byCountry(
  { pa: 'original', gt: 'original', cr: 'original' },
  'traditional',
);

/** Whether the sizes of a pizza show full prices. Otherwise they show the difference from the smallest size. */
export const MENU_PIZZA_SIZE_WITH_PRICE = byCountry({ es: false, pt: false }, true);

/** The sauce of a new pizza, if the menu has several plain ones. */
export const preSelectedSauce = byCountry<string | undefined>(
  { es: 'Salsa Tomate', pt: 'Molho Tomate' },
  undefined,
);

/** The minimum number of toppings on a pizza. */
export const MIN_INGREDIENTS = 1;
export const MAX_INGREDIENTS = 10;
