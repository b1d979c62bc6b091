import type { LoyaltyBenefit } from '@services/models/loyalty';
import type { MenuEntry } from '@services/models/menu';
import { percentOf } from '@utils/money';
import type { RootState } from '../rootState';
import { getDiscountProductPizzaSelector } from './levels';

/** What a level takes off a pizza, in per cent, perhaps of one size only. */
export type PizzaDiscount = Pick<LoyaltyBenefit, 'discount' | 'pizzaSize'> & { id: number };

/** The most that is taken off a product, and whether there are other discounts on it. */
export const getPizzaDiscount = (discounts: readonly PizzaDiscount[], productId: number) => {
  const [discountProduct, ...others] = discounts
    .filter(({ id }) => id === productId)
    .sort((one, other) => other.discount - one.discount);
  return { discountProduct, hasSeveralBenefits: others.length > 0 };
};

/** A pizza of the menu at the prices that the customer pays for it. */
export const atOwnPrices = (state: RootState, entry: MenuEntry): MenuEntry => {
  const discounts = getDiscountProductPizzaSelector(state).filter(({ id }) => id === entry.menuableId);
  const discountOn = (size: string | undefined) =>
    Math.max(
      0,
      ...discounts
        .filter(({ pizzaSize }) => !pizzaSize || pizzaSize === size)
        .map(({ discount }) => discount),
    );
  return {
    ...entry,
    variants: entry.variants?.map(variant => ({
      ...variant,
      price: variant.price - percentOf(variant.price, discountOn(variant.menuable.size)),
    })),
  };
};
