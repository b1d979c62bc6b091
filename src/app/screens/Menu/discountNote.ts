import { isPizza } from '@constants/products';
import type { MenuEntry } from '@services/models/menu';
import { getPizzaDiscount, type PizzaDiscount } from '@state/loyalties/pizzaDiscount';
import { getSize } from '@translations/names';
import { strings } from './strings';

/** Returns the text about a pizza's discount. If there are several discounts, it names the highest. */
export const discountNote = (
  discounts: readonly PizzaDiscount[],
  { menuable, menuableId, menuableType }: Pick<MenuEntry, 'menuable' | 'menuableId' | 'menuableType'>,
): string | null => {
  const { discountProduct, hasSeveralBenefits } = getPizzaDiscount(discounts, menuableId);
  // Another product may have the same id as a pizza.
  if (!discountProduct || !isPizza(menuableType)) return null;
  const { discount, pizzaSize } = discountProduct;
  return hasSeveralBenefits
    ? strings.UNTIL_OFF(discount)
    : strings.OFF_PIZZA(discount, getSize(pizzaSize) ?? menuable.name);
};
