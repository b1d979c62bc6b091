/*
 * Holds the ingredients that can go on a pizza, each with a fixed id, a category and its price
 * rules. The literal list yields the type of the keys, and the exported list has the wider plan
 * type, so that optional flags can be read on every entry.
 */
import type { IngredientCategory } from '../../../wire/sets';

interface IngredientPlan<Key = string> {
  id: number;
  key: Key;
  category: IngredientCategory;
  /** Whether this is the usual ingredient of its category, which is included in the pizza's price. */
  base?: true;
  /** Whether the ingredient is free, and doesn't count as an extra. */
  free?: true;
  /**
   * Set only for blue cheese; absent means that the rule doesn't apply.
   */
  notOnHalves?: true;
}

/**
 * Only the two base categories and `extra_sauce` have a `base` entry, one each. Being in such a
 * category doesn't make an ingredient free: vegan cheese is a free alternative to the usual
 * cheese, but double cheese lacks `free` and so counts as an extra.
 */
const plans = [
  { id: 1, key: 'tomato-sauce', category: 'base_sauce', base: true, free: true },
  { id: 2, key: 'bbq-sauce', category: 'base_sauce', free: true },
  { id: 10, key: 'normal-sauce', category: 'extra_sauce', base: true, free: true },
  { id: 11, key: 'extra-sauce', category: 'extra_sauce', free: true },
  { id: 20, key: 'cheese', category: 'base_cheese', base: true, free: true },
  { id: 21, key: 'double-cheese', category: 'base_cheese' },
  { id: 22, key: 'vegan-cheese', category: 'base_cheese', free: true },
  { id: 30, key: 'pepperoni-slice', category: 'meat' },
  { id: 31, key: 'ham', category: 'meat' },
  { id: 32, key: 'chicken', category: 'meat' },
  { id: 33, key: 'bacon', category: 'meat' },
  { id: 34, key: 'chorizo', category: 'meat' },
  { id: 40, key: 'mushroom', category: 'vegetable' },
  { id: 41, key: 'olive', category: 'vegetable' },
  { id: 42, key: 'onion', category: 'vegetable' },
  { id: 43, key: 'pepper', category: 'vegetable' },
  { id: 44, key: 'jalapeno', category: 'vegetable' },
  { id: 45, key: 'pineapple', category: 'vegetable' },
  { id: 46, key: 'fresh-tomato', category: 'vegetable' },
  { id: 50, key: 'blue-cheese', category: 'extra_cheese', notOnHalves: true },
  { id: 60, key: 'shrimp', category: 'premium' },
  { id: 61, key: 'cured-ham', category: 'premium' },
  { id: 70, key: 'cream-cheese-shot', category: 'shots' },
  { id: 80, key: 'uncut', category: 'not_ingredient', free: true },
] as const satisfies readonly IngredientPlan[];

export type IngredientKey = (typeof plans)[number]['key'];

export const ingredients: readonly IngredientPlan<IngredientKey>[] = plans;
