import { byCountry } from './countries';

/** In the order in which a pizza's ingredients are told. */
export const ingredientCategories = {
  BASE_SAUCE: 'base_sauce',
  /** How much sauce there is. */
  EXTRA_SAUCE: 'extra_sauce',
  BASE_CHEESE: 'base_cheese',
  MEAT: 'meat',
  VEGETABLE: 'vegetable',
  EXTRA_CHEESE: 'extra_cheese',
  PREMIUM: 'premium',
  SHOT: 'shots',
  /** What isn't eaten, such as whether the pizza is cut. */
  NOT_INGREDIENT: 'not_ingredient',
} as const;

export const ingredientOrder: readonly string[] = Object.values(ingredientCategories);

/** What a line of the cart tells of an ingredient, beside the recipe. */
export const INGREDIENT_ACTIONS = { ADD: 'add', REMOVE: 'remove' } as const;

const { BASE_SAUCE, EXTRA_SAUCE, BASE_CHEESE } = ingredientCategories;

/** Of each of these a pizza has exactly one. */
export const pizzaOptionsOrder: readonly string[] = [BASE_SAUCE, EXTRA_SAUCE, BASE_CHEESE];

export const DEFAULT_PIZZA_SIZE = byCountry({ cl: 'family', pa: 'family' }, 'medium');

export const DEFAULT_PIZZA_CRUST = byCountry(
  { pa: 'original', gt: 'original', cr: 'original' },
  'traditional',
);

/** Whether a size says what the pizza costs in it, or by how much it is dearer than the smallest. */
export const MENU_PIZZA_SIZE_WITH_PRICE = byCountry({ es: false, pt: false }, true);

/** The sauce that a new pizza has, where several count as the plain one. */
export const preSelectedSauce = byCountry<string | undefined>(
  { es: 'Salsa Tomate', pt: 'Molho Tomate' },
  undefined,
);

/** So many ingredients that count a pizza may have. */
export const MIN_INGREDIENTS = 1;
export const MAX_INGREDIENTS = 10;
