import type { FoodType, PizzaCategory } from '../../../wire/sets';
import type { Dough } from './doughs';
import type { IngredientKey } from './ingredients';

export interface PizzaPlan<Key = string> {
  id: number;
  key: Key;
  entryId: number;
  /** The ids of the variants' menu entries are this number plus the dough's. */
  variantEntries: number;
  category: PizzaCategory;
  /** The doughs in which the pizza is sold, in addition to the country's usual one. */
  doughs: readonly Dough[];
  hiddenDough?: Dough;
  recipe: readonly IngredientKey[];
  foodTypes?: readonly FoodType[];
  loyaltyMultiplier?: number;
  freeExtras?: number;
  notForHalves?: true;
  cheeseLocked?: true;
}

const everyDough = [
  1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15, 16,
] as const satisfies readonly Dough[];

/** The pizzas, in the order of the menu. */
const plans = [
  {
    id: 12,
    key: 'pepperoni',
    entryId: 401,
    variantEntries: 5000,
    category: 'specialty',
    doughs: [1, 2, 3, 4, 5],
    recipe: ['tomato-sauce', 'normal-sauce', 'cheese', 'pepperoni-slice'],
    foodTypes: ['spicy'],
    loyaltyMultiplier: 2,
  },
  {
    id: 13,
    key: 'garden',
    entryId: 402,
    variantEntries: 5100,
    category: 'specialty',
    doughs: [1, 3],
    recipe: ['tomato-sauce', 'normal-sauce', 'cheese', 'mushroom'],
    foodTypes: ['vegetarian'],
    cheeseLocked: true,
  },
  {
    id: 15,
    key: 'bbq-chicken',
    entryId: 404,
    variantEntries: 5200,
    category: 'specialty',
    doughs: [1, 2, 3, 4, 5, 6, 10],
    recipe: ['bbq-sauce', 'normal-sauce', 'cheese', 'chicken', 'onion'],
    foodTypes: ['mild'],
  },
  {
    id: 16,
    key: 'ham-and-cheese',
    entryId: 405,
    variantEntries: 5300,
    category: 'pizza',
    doughs: everyDough,
    hiddenDough: 9,
    recipe: ['tomato-sauce', 'normal-sauce', 'cheese', 'ham'],
  },
  {
    id: 17,
    key: 'inferno',
    entryId: 406,
    variantEntries: 5400,
    category: 'pizza',
    doughs: [1, 2, 3, 4],
    recipe: ['tomato-sauce', 'normal-sauce', 'cheese', 'chorizo', 'jalapeno', 'onion'],
    foodTypes: ['hot'],
  },
  {
    id: 18,
    key: 'vegan-harvest',
    entryId: 407,
    variantEntries: 5500,
    category: 'pizza',
    doughs: [],
    recipe: ['tomato-sauce', 'normal-sauce', 'vegan-cheese', 'mushroom', 'pepper', 'olive'],
    foodTypes: ['vegan'],
  },
  {
    id: 14,
    key: 'sea',
    entryId: 403,
    variantEntries: 5600,
    category: 'premium',
    doughs: [3],
    recipe: ['tomato-sauce', 'normal-sauce', 'cheese', 'shrimp'],
    notForHalves: true,
  },
  {
    id: 19,
    key: 'four-seasons',
    entryId: 408,
    variantEntries: 5700,
    category: 'premium',
    doughs: [1, 3],
    recipe: ['tomato-sauce', 'normal-sauce', 'cheese', 'cured-ham', 'mushroom', 'olive', 'fresh-tomato'],
  },
  {
    id: 80,
    key: 'your-own',
    entryId: 480,
    variantEntries: 5800,
    category: 'byop',
    doughs: everyDough,
    recipe: [],
    freeExtras: 2,
  },
  {
    id: 90,
    key: 'halves',
    entryId: 490,
    variantEntries: 5900,
    category: 'by_halves',
    doughs: everyDough,
    recipe: [],
  },
] as const satisfies readonly PizzaPlan[];

export type PizzaKey = (typeof plans)[number]['key'];

export const pizzas: readonly PizzaPlan<PizzaKey>[] = plans;
