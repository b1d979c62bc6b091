/*
 * Builds a country's products and ingredients by joining the common plans with local names and
 * prices. `productsOf` sends each plan through `pizza` or `complement`, which both return the same
 * `Product` shape, so that callers can treat them alike. A pizza gets one variant for each dough
 * that the country sells, and a complement gets variants only if its plan has options. The price
 * of a product is the lowest among its variants or listed prices. Ids are computed from the plans
 * and are therefore equal in all countries.
 */
import type { Country, Crust } from '../../wire/sets';
import { roundMoney } from '../rules/money';
import { countryFacts } from './countries';
import { doughName } from './doughNames';
import { locals } from './locals';
import { type ComplementPlan, complements } from './structure/complements';
import { type Dough, doughs } from './structure/doughs';
import { ingredients } from './structure/ingredients';
import { type PizzaPlan, pizzas } from './structure/pizzas';
import type { Ingredient, Product, Variant } from './types';

const ingredientIds = new Map(ingredients.map(({ key, id }) => [key, id]));

/**
 * Needs at least one price: `Math.min()` without arguments is Infinity.
 */
const lowest = (prices: readonly number[]) => Math.min(...prices);

const money = (country: Country, amount: number) => roundMoney(amount, countryFacts[country].decimals);

/**
 * Returns the country's name of a crust. Some countries call the plain crust "original" and have another one called
 * "traditional", so the two names are swapped.
 */
function localCrust(country: Country, crust: Crust): Crust {
  // Each name is swapped at most once, since every case returns at once. Where the plain crust is
  // called "original", 'traditional' becomes 'original', 'original' becomes 'traditional', and
  // 'thin' stays.
  if (countryFacts[country].plainCrust === 'traditional') return crust;
  if (crust === 'traditional') return 'original';
  return crust === 'original' ? 'traditional' : crust;
}

/**
 * Lists the doughs in which a country sells a pizza. If two have the same name, only the first is sold, because
 * customers couldn't tell them apart.
 */
function doughsOf(country: Country, plan: PizzaPlan): Dough[] {
  // The usual dough is sold even if the plan doesn't list it, and the set removes it if it is
  // there twice. The comparison function is needed because `sort` compares as text by default and
  // would put 10 before 2. The order also decides which of two doughs with the same name is kept:
  // the lower one.
  const sold = [...new Set([countryFacts[country].usualDough, ...plan.doughs])].sort((a, b) => a - b);
  const names = sold.map(dough => doughName(country, doughs[dough].size, doughs[dough].crust));
  // `indexOf` finds the first place of a name, so a later dough with that name doesn't match its
  // own index and is dropped.
  return sold.filter((_, index) => names.indexOf(names[index] ?? '') === index);
}

/**
 * Prices a pizza in each of its doughs. A variant costs the base price for its category and size
 * plus the crust's surcharge, and the reduction is taken off afterwards. With a base of 9, a
 * surcharge of 1 and a reduction of 2, `initial_price` is 10 and `price` is 8.
 */
function pizza(country: Country, plan: (typeof pizzas)[number]): Product {
  const { menu, prices } = locals[country];
  const { name, description } = menu.pizzas[plan.key];
  const reduction = prices.reductions[plan.key] ?? 0;

  const variants = doughsOf(country, plan).map((dough): Variant => {
    const { size } = doughs[dough];
    const crust = localCrust(country, doughs[dough].crust);
    // The surcharge is looked up by the local crust name, so it must follow the swap. Both plain
    // names are free.
    const surcharge = crust === 'traditional' || crust === 'original' ? 0 : prices.crusts[crust];
    const initialPrice = prices.pizzas[plan.category][size] + surcharge;
    return {
      id: plan.id * 100 + dough,
      entry_id: plan.variantEntries + dough,
      product_id: plan.id,
      menuable_type: 'PizzaVariant',
      name: `${name} ${menu.sizes[size]}`,
      size,
      crust,
      price: money(country, initialPrice - reduction),
      initial_price: money(country, initialPrice),
      hidden: dough === plan.hiddenDough,
      available: true,
    };
  });

  // The lowest prices are taken over all variants, hidden ones included. Recipe keys without an
  // ingredient id are left out.
  return {
    id: plan.id,
    entry_id: plan.entryId,
    key: plan.key,
    menuable_type: 'Pizza',
    category: plan.category,
    name,
    description,
    dropdown_text: null,
    side_category: null,
    price: lowest(variants.map(variant => variant.price)),
    initial_price: lowest(variants.map(variant => variant.initial_price)),
    variants,
    product_hide: false,
    is_alcohol: false,
    food_type: plan.foodTypes ?? [],
    loyalty_multiplier: plan.loyaltyMultiplier ?? 1,
    free_extras: plan.freeExtras ?? 0,
    unavailable_for_halves: plan.notForHalves ?? false,
    unpermitted_modify_cheese: plan.cheeseLocked ?? false,
    recipe: plan.recipe.flatMap(key => ingredientIds.get(key) ?? []),
    pictured: true,
    available: true,
  };
}

function complement(country: Country, plan: (typeof complements)[number]): Product {
  const { menu, prices } = locals[country];
  const { name, description, dropdown, options = [] } = menu.complements[plan.key];
  // A complement has either one price or a list with a price for each option; `flat` turns both
  // into a list.
  const initialPrices = [prices.complements[plan.key]].flat();
  const reduction = prices.reductions[plan.key] ?? 0;
  const initialPrice = lowest(initialPrices);

  return {
    id: plan.id,
    entry_id: plan.entryId,
    key: plan.key,
    menuable_type: 'Complement',
    category: plan.category,
    name,
    description,
    dropdown_text: dropdown ?? null,
    side_category: plan.sideCategory ?? null,
    price: money(country, initialPrice - reduction),
    initial_price: initialPrice,
    variants: plan.options && optionsOf(plan, options, initialPrices),
    product_hide: plan.hidden ?? false,
    is_alcohol: plan.alcohol ?? false,
    food_type: [],
    loyalty_multiplier: 1,
    free_extras: 0,
    unavailable_for_halves: false,
    unpermitted_modify_cheese: false,
    recipe: [],
    pictured: !plan.withoutPictures,
    available: true,
  };
}

/**
 * Makes one variant for each local option name, so the texts decide how many there are. A name
 * without its own price takes the lowest: with prices 2 and 3, a third option costs 2. Ids count
 * from 1, so the first option of product 40 is 4001.
 */
function optionsOf(plan: ComplementPlan, names: readonly string[], prices: readonly number[]) {
  return names.map((name, index): Variant => {
    const price = prices[index] ?? lowest(prices);
    return {
      id: plan.id * 100 + index + 1,
      entry_id: (plan.optionEntries ?? 0) + index + 1,
      product_id: plan.id,
      menuable_type: 'ComplementVariant',
      name,
      price,
      initial_price: price,
      hidden: false,
      available: true,
    };
  });
}

export const productsOf = (country: Country): Product[] => [
  ...pizzas.map(plan => pizza(country, plan)),
  ...complements.map(plan => complement(country, plan)),
];

/**
 * `price_modifier` is the opposite of `free`: an ingredient without that mark affects the price.
 */
export const ingredientsOf = (country: Country): Ingredient[] =>
  ingredients.map(({ id, key, category, base, free, notOnHalves }) => ({
    id,
    key,
    name: locals[country].menu.ingredients[key],
    category,
    price_modifier: !free,
    base: base ?? false,
    unavailable_for_halves: notOnHalves ?? false,
    available: true,
  }));
