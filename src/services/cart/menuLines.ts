import { isVariant } from '@constants/products';
import { getVariantName } from '@utils/variantName';
import type { GroupProduct, NewProductLine } from '../models/cart';
import type { MenuEntry } from '../models/menu';
import { findMenuEntryForLine } from './availability';

export const findSelectedVariant = ({ variants, selectedVariantId }: MenuEntry) =>
  variants?.find(({ id }) => id === selectedVariantId);

/** Makes a cart line of a product on the menu, in its selected variant or else in its first. */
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

/** Finds the current name and picture of a product that was ordered before. Returns nothing if it has left the menu. */
export const getMenuItemData = (product: GroupProduct, menu: readonly MenuEntry[]): Partial<GroupProduct> => {
  const entry = findMenuEntryForLine(menu, product);
  if (!entry) return {};
  const { name, variantName, size, crust } = menuItemToCartItem(entry);
  return isVariant(product.menuableType) ? { name, variantName, size, crust } : { name };
};
