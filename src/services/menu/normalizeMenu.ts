/*
 * Turns the backend's menu into the app's form: keys become camel case, and the variants are
 * rebuilt according to the kind of product. Sides outside Chile draw theirs from other entries,
 * which is why the whole menu is passed along with each entry.
 */
import { BUILD_COUNTRY } from '@constants/countries';
import { isRealPizza, productCategories } from '@constants/products';
import { getCrust, getSize } from '@translations/names';
import { keysToCamelCase } from '@utils/keyCase';
import type * as wire from '@wire/catalogue';
import type { MenuEntry, MenuVariant } from '../models/menu';

/** Names a pizza's variant by size and crust. Variants without a name in this country aren't sold. */
const pizzaVariantName = ({ size, crust }: wire.MenuVariant['menuable']) => {
  const names = [getSize(size), getCrust(crust)];
  return names.every(Boolean) ? names.join(' - ') : undefined;
};

const ownVariants = ({ menuable, variants }: wire.MenuEntry): MenuVariant[] | undefined => {
  const isPizza = isRealPizza(menuable.category);
  return variants?.flatMap(variant => {
    const name = isPizza ? pizzaVariantName(variant.menuable) : variant.menuable.name;
    // An empty array makes flatMap drop a pizza's variant that has no full name. Other products
    // keep their variants even without a name.
    return isPizza && !name ? [] : [{ ...keysToCamelCase(variant), name }];
  });
};

/** Lists the variants of a side. Outside Chile these are the sauces that come with it, at the side's price. */
const sideVariants = (side: wire.MenuEntry, menu: readonly wire.MenuEntry[]): MenuVariant[] => {
  const { side_category: wanted, dropdown_text: label } = side.menuable;
  const sauces = wanted ? menu.filter(({ menuable }) => menuable.category === wanted) : [];
  const asVariant = (entry: wire.MenuEntry, name: string | undefined): MenuVariant => ({
    id: entry.id,
    name,
    menuableId: entry.menuable_id,
    menuableType: entry.menuable_type,
    price: side.price,
    priceCurrency: entry.price_currency,
    menuable: keysToCamelCase(entry.menuable),
  });
  // A side that names no category, or whose category matches nothing on the menu, becomes its own
  // single variant.
  if (sauces.length === 0) return [asVariant(side, label ?? undefined)];
  // The label "Salsa" and the sauce "BBQ" give "Salsa - BBQ"; without a label the name is just
  // "BBQ".
  return sauces.map(sauce => asVariant(sauce, [label, sauce.menuable.name].filter(Boolean).join(' - ')));
};

const variantsOf = (entry: wire.MenuEntry, menu: readonly wire.MenuEntry[]) =>
  BUILD_COUNTRY !== 'cl' && entry.menuable.category === productCategories.SIDE
    ? sideVariants(entry, menu)
    : ownVariants(entry);

export const normalizeMenuList = (menu: readonly wire.MenuEntry[]): MenuEntry[] =>
  menu.map(entry => {
    // The raw variants are left out here because variantsOf reads them from the entry and converts
    // them itself.
    const { variants: _, ...rest } = entry;
    return { ...keysToCamelCase(rest), variants: variantsOf(entry, menu) };
  });
