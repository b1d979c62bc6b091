import type { Choice } from './offers';

interface RulePlan {
  id: number;
  /** The product that must be in the cart. */
  beside: Choice;
  /** The product that is then cheaper. */
  offers: Choice;
}

export const rules: readonly RulePlan[] = [
  { id: 4, beside: { pizza: 'garden', dough: 3 }, offers: { item: 'cola', option: 2 } },
];

/** The products that are offered before the checkout. */
export const crossSelling: readonly Choice[] = [{ item: 'cola' }, { item: 'chocolate-cake' }];
