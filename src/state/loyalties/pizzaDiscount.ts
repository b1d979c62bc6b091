import type { LoyaltyBenefit } from '@services/models/loyalty';
import type { MenuEntry } from '@services/models/menu';
import { percentOf } from '@utils/money';
import type { RootState } from '../rootState';
import { getDiscountProductPizzaSelector } from './levels';

/** A level's discount on a pizza as a percentage, possibly for one size only. */
export type PizzaDiscount = Pick<LoyaltyBenefit, 'discount' | 'pizzaSize'> & { id: number };

/** Returns a product's highest discount, and whether it has other ones. */
export const getPizzaDiscount = (discounts: readonly PizzaDiscount[], productId: number) => {
  const [discountProduct, ...others] = discounts
    .filter(({ id }) => id === productId)
    .sort((one, other) => other.discount - one.discount);
  return { discountProduct, hasSeveralBenefits: others.length > 0 };
};

/** Applies the discounts of the customer's level to a menu's pizza. */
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
