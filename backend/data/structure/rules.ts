import type { Choice } from './offers';

interface RulePlan {
  id: number;
  /** What must be in the cart. */
  beside: Choice;
  /** What then costs less. */
  offers: Choice;
}

export const rules: readonly RulePlan[] = [
  { id: 4, beside: { pizza: 'garden', dough: 3 }, offers: { item: 'cola', option: 2 } },
];

/** What is put before a customer who is about to pay. */
export const crossSelling: readonly Choice[] = [{ item: 'cola' }, { item: 'chocolate-cake' }];
