import { getPizzaDiscount, type PizzaDiscount } from '@state/loyalties/pizzaDiscount';
import { getSize } from '@translations/names';
import { strings } from './strings';

/** Tells what is taken off a product: the most, if it is more than one discount. */
export const discountNote = (
  discounts: readonly PizzaDiscount[],
  product: { id: number; name: string },
): string | null => {
  const { discountProduct, hasSeveralBenefits } = getPizzaDiscount(discounts, product.id);
  if (!discountProduct) return null;
  const { discount, pizzaSize } = discountProduct;
  return hasSeveralBenefits
    ? strings.UNTIL_OFF(discount)
    : strings.OFF_PIZZA(discount, getSize(pizzaSize) ?? product.name);
};
