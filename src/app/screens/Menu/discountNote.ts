import type { LoyaltyBenefit } from '@services/models/loyalty';
import { getSize } from '@translations/names';
import { strings } from './strings';

/** What a level takes off a pizza, in per cent, perhaps of one size only. */
export type PizzaDiscount = Pick<LoyaltyBenefit, 'discount' | 'pizzaSize'> & { id: number };

/** Tells what is taken off a product: the most, if it is more than one discount. */
export const discountNote = (
  discounts: readonly PizzaDiscount[],
  product: { id: number; name: string },
): string | null => {
  const own = discounts
    .filter(({ id }) => id === product.id)
    .sort((one, other) => other.discount - one.discount);
  const [best] = own;
  if (!best) return null;
  return own.length > 1
    ? strings.UNTIL_OFF(best.discount)
    : strings.OFF_PIZZA(best.discount, getSize(best.pizzaSize) ?? product.name);
};
