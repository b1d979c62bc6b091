import { DEFAULT_PIZZA_SIZE } from '@constants/pizzas';
import { isPizza } from '@constants/products';
import { findSelectedVariant } from '@services/cart/menuLines';
import type { MenuEntry } from '@services/models/menu';
import { getSize } from '@translations/names';
import { sortArrayAscendingly } from '@utils/lists';
import { formatMoney } from '@utils/money';
import { strings } from './strings';

/** Formats an amount that is part of a longer text. */
export const moneyText = (amount: number) => formatMoney(amount).trim();

/** Returns the text of a product's button: its price, or the lowest one of its variants. */
export const getDefaultVariantWithPrice = (entry: MenuEntry): string => {
  const { menuableType, menuable, price, variants = [] } = entry;
  const selected = findSelectedVariant(entry);
  const sorted = sortArrayAscendingly([...variants], 'price');
  const [cheapest] = sorted;
  if (!cheapest) {
    return menuable.dropdownText
      ? strings.BY_SIZE(menuable.dropdownText, moneyText(price))
      : strings.ADD_BY(moneyText(price));
  }
  if (isPizza(menuableType)) {
    const usual = sorted.find(variant => variant.menuable.size === DEFAULT_PIZZA_SIZE);
    const shown = selected ?? usual ?? cheapest;
    return strings.FROM_SIZE(getSize(shown.menuable.size), moneyText(shown.price));
  }
  if (selected) return strings.BY_SIZE(selected.name, moneyText(selected.price));
  if (sorted.every(variant => variant.price === cheapest.price)) {
    return strings.ADD_BY(moneyText(cheapest.price));
  }
  return strings.FROM_SIZE(cheapest.name, moneyText(cheapest.price));
};
