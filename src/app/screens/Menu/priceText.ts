import { DEFAULT_PIZZA_SIZE } from '@constants/pizzas';
import { isPizza } from '@constants/products';
import type { MenuEntry } from '@services/models/menu';
import { getSize } from '@translations/names';
import { formatMoney } from '@utils/money';
import { strings } from './strings';

/** What a product's button says: its price, or from which one on it can be had. */
export const priceText = ({ menuableType, menuable, price, variants = [] }: MenuEntry): string => {
  const sorted = [...variants].sort((one, other) => one.price - other.price);
  const [cheapest] = sorted;
  if (!cheapest) {
    return menuable.dropdownText
      ? strings.BY_SIZE(menuable.dropdownText, formatMoney(price))
      : strings.ADD_BY(formatMoney(price));
  }
  if (isPizza(menuableType)) {
    const shown = sorted.find(variant => variant.menuable.size === DEFAULT_PIZZA_SIZE) ?? cheapest;
    return strings.FROM_SIZE(getSize(shown.menuable.size), formatMoney(shown.price));
  }
  if (sorted.every(variant => variant.price === cheapest.price)) {
    return strings.ADD_BY(formatMoney(cheapest.price));
  }
  return strings.FROM_SIZE(cheapest.name, formatMoney(cheapest.price));
};
