import { isPizza } from '@constants/products';
import type { MenuEntry } from '@services/models/menu';
import { getPizzaDiscount, type PizzaDiscount } from '@state/loyalties/pizzaDiscount';
import { getSize } from '@translations/names';
import { strings } from './strings';

/** Tells what is taken off a pizza: the most, if it is more than one discount. */
export const discountNote = (
  discounts: readonly PizzaDiscount[],
  { menuable, menuableId, menuableType }: Pick<MenuEntry, 'menuable' | 'menuableId' | 'menuableType'>,
): string | null => {
  const { discountProduct, hasSeveralBenefits } = getPizzaDiscount(discounts, menuableId);
  // Other products may have the id of a pizza.
  if (!discountProduct || !isPizza(menuableType)) return null;
  const { discount, pizzaSize } = discountProduct;
  return hasSeveralBenefits
    ? strings.UNTIL_OFF(discount)
    : strings.OFF_PIZZA(discount, getSize(pizzaSize) ?? menuable.name);
};
