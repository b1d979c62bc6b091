/*
 * Translates a choice from the menu's structure into the type and id under which a country sells
 * it. Products are looked up by key in one map of pizzas and complements, and an unknown key
 * throws.
 */
import type { Country, SellableType } from '../../wire/sets';
import { countryFacts } from './countries';
import { complements } from './structure/complements';
import type { Choice } from './structure/offers';
import { pizzas } from './structure/pizzas';

const sides = new Set<string>(complements.filter(one => one.category === 'side').map(({ key }) => key));

const ids = new Map<string, number>([...pizzas, ...complements].map(({ key, id }) => [key, id]));

/** Returns the id of a product on the menu. */
export function productIdOf(key: string) {
  const id = ids.get(key);
  if (id === undefined) throw new Error(`The menu has no ${key}`);
  return id;
}

/** Returns the type and the id under which a country sells a choice. */
export function menuableOf(
  country: Country,
  choice: Choice,
): { menuable_type: SellableType; menuable_id: number } {
  if ('pizza' in choice) {
    // Product 12 in dough 3 would get 12 * 100 + 3 = 1203.
    return { menuable_type: 'PizzaVariant', menuable_id: productIdOf(choice.pizza) * 100 + choice.dough };
  }
  const id = productIdOf(choice.item);
  // Without `sidesHaveOptions`, which only `cl` sets, a side's option is dropped and its plain id
  // is used.
  const isPlain = sides.has(choice.item) && !countryFacts[country].sidesHaveOptions;
  return choice.option === undefined || isPlain
    ? { menuable_type: 'Complement', menuable_id: id }
    : { menuable_type: 'ComplementVariant', menuable_id: id * 100 + choice.option };
}
