import { getVariantName } from '@utils/variantName';
import type { NewProductLine } from '../models/cart';
import type { MenuEntry } from '../models/menu';

export const findSelectedVariant = ({ variants, selectedVariantId }: MenuEntry) =>
  variants?.find(({ id }) => id === selectedVariantId);

/** A product of the menu as a line of the cart: in its selected variant, or else in the first. */
export const menuItemToCartItem = (entry: MenuEntry, quantity = 1): NewProductLine => {
  const { menuable, menuableId, menuableType, price } = entry;
  const variant = findSelectedVariant(entry) ?? entry.variants?.[0];
  const line = { name: menuable.name, category: menuable.category, quantity };
  if (!variant) return { ...line, menuableId, menuableType, price, variantName: getVariantName(menuable) };
  const { size, crust } = variant.menuable;
  if (menuable.sideCategory) {
    const side = { menuableId: variant.menuableId, menuableType: variant.menuableType, name: variant.name };
    return {
      ...line,
      menuableId,
      menuableType,
      price,
      side,
      variantName: variant.name,
      productMenuableId: menuableId,
    };
  }
  return {
    ...line,
    menuableId: variant.menuableId,
    menuableType: variant.menuableType,
    price: variant.price,
    variantName: variant.name ?? getVariantName(menuable),
    size,
    crust,
    productMenuableId: menuableId,
  };
};
