/*
 * Combines the structure of offers and cart rules, which is the same everywhere, with one
 * country's texts, prices and products.
 */
import type { Country } from '../../wire/sets';
import { menuableOf } from './choices';
import { locals } from './locals';
import { type Choice, offers } from './structure/offers';
import { rules } from './structure/rules';
import type { CartRule, Offer, OfferChoice } from './types';

/**
 * Whether a choice appears for the first time. If a country sells a product without its options, they all become the
 * same choice.
 */
const isFirst = ({ menuable_id }: OfferChoice, index: number, choices: readonly OfferChoice[]) =>
  choices.findIndex(one => one.menuable_id === menuable_id) === index;

export function offersOf(country: Country): Offer[] {
  const { menu, prices } = locals[country];
  // Starts afresh at each call, so the first choice is always 901 and the numbers depend on the
  // order of the plans.
  let lastChoiceId = 900;

  const choice = (plan: Choice) => {
    // Counts before isFirst drops duplicates, so a dropped choice leaves a gap and the later ids
    // stay the same in all countries.
    lastChoiceId += 1;
    return {
      id: lastChoiceId,
      ...menuableOf(country, plan),
      delta: plan.plus ? prices.surcharges[plan.plus] : 0,
    };
  };

  // Step ids derive from the offer's id: offer 12 has steps 121, 122 and so on. An eleventh step
  // would get 131, the same as the first step of offer 13.
  return offers.map(plan => ({
    id: plan.id,
    key: plan.key,
    offer_type: plan.type,
    name: menu.offers[plan.key].name,
    description: menu.offers[plan.key].description,
    variant_name: menu.offers[plan.key].variant ?? '',
    grouper: plan.grouper ? menu.twoPizzas : null,
    price: prices.offers[plan.key],
    discount: plan.discount ?? 0,
    customizable: !plan.fixed,
    free_extras: plan.freeExtras ?? 0,
    ingredients_enabled: plan.ingredientsEnabled,
    from_level: plan.fromLevel ?? 0,
    loyalty_multiplier: plan.loyaltyMultiplier,
    dispatch_method: plan.dispatchMethod ?? 'both',
    steps: plan.steps.map((step, index) => ({
      id: plan.id * 10 + index + 1,
      name: step.name ? menu.steps[step.name] : '',
      optional: step.optional ?? false,
      choices: step.choices.map(choice).filter(isFirst),
    })),
    found_by_cart: plan.foundByCart ?? false,
    expired: plan.expired ?? false,
    available: true,
  }));
}

/**
 * The product in beside must be in the cart; the spread describes what is then offered, at one
 * price for all rules.
 */
export const rulesOf = (country: Country): CartRule[] =>
  rules.map(({ id, beside, offers }) => ({
    id,
    requires: menuableOf(country, beside).menuable_id,
    ...menuableOf(country, offers),
    price: locals[country].prices.colaBesideGarden,
  }));
