import type { LoyaltyBenefit } from '@services/models/loyalty';

/** What a level takes off a pizza, in per cent, perhaps of one size only. */
export type PizzaDiscount = Pick<LoyaltyBenefit, 'discount' | 'pizzaSize'> & { id: number };

/** The most that is taken off a product, and whether there are other discounts on it. */
export const getPizzaDiscount = (discounts: readonly PizzaDiscount[], productId: number) => {
  const [discountProduct, ...others] = discounts
    .filter(({ id }) => id === productId)
    .sort((one, other) => other.discount - one.discount);
  return { discountProduct, hasSeveralBenefits: others.length > 0 };
};
