import { isByHalvesCategory, isMakeYourPizzaCategory, productTypes, sides } from '@constants/products';
import { sortArrayAscendingly } from '@utils/lists';
import type { MenuEntry, MenuVariant } from '../models/menu';
import {
  type Composition,
  getSelectedVariant,
  type Half,
  type PizzaProduct,
  type PizzaVariant,
} from './composition';

/** Lists the visible variants, cheapest first, with the price difference of each. */
const getVariantsWithDelta = (variants: readonly MenuVariant[]): PizzaVariant[] => {
  const shown = sortArrayAscendingly(
    variants.filter(({ menuable }) => !menuable.hidden),
    'price',
  );
  const lowest = shown[0]?.price ?? 0;
  return shown.flatMap(({ menuableId, price, menuable: { size, crust } }) =>
    size && crust ? [{ menuableId, size, crust, price, delta: price - lowest }] : [],
  );
};

export const pizzaOf = ({ menuable, variants = [] }: MenuEntry): PizzaProduct => ({
  productId: menuable.id,
  name: menuable.name,
  category: menuable.category,
  variants: getVariantsWithDelta(variants),
});

/** Limits a menu's pizza to some of its variants, hidden ones included, with the given prices. */
export const inVersions = (entry: MenuEntry, priceOf: (menuableId: number) => number | undefined) => ({
  ...entry,
  variants: entry.variants?.flatMap(variant => {
    const price = priceOf(variant.menuableId);
    const menuable = { ...variant.menuable, hidden: false };
    return price === undefined ? [] : [{ ...variant, menuable, price }];
  }),
});

export const isOwnPizzaEntry = ({ menuable }: MenuEntry) => isMakeYourPizzaCategory(menuable.category);

const isPizzaEntry = ({ menuableType }: MenuEntry) => menuableType === productTypes.PIZZA;

/** Finds the menu's entry under which all pizzas of a category are ordered, such as those in halves. */
export const getBasePizzaByCategory = (menu: readonly MenuEntry[], category: string) =>
  menu.find(entry => isPizzaEntry(entry) && entry.menuable.category === category);

/**
 * Lists the pizzas from which a half can be made, in the chosen size and crust. The one that the customer designs comes
 * first.
 */
export const getSpecialities = (menu: readonly MenuEntry[], { size, crust }: Composition): MenuEntry[] => {
  const fitting = menu.filter(
    entry =>
      isPizzaEntry(entry) &&
      !isByHalvesCategory(entry.menuable.category) &&
      !entry.menuable.unavailableForHalves &&
      getSelectedVariant(pizzaOf(entry), size, crust) !== undefined,
  );
  return [...fitting.filter(isOwnPizzaEntry), ...fitting.filter(entry => !isOwnPizzaEntry(entry))];
};

/** Removes the other half's pizza from the list, because two equal halves are a whole pizza. */
export const pizzasForHalves = (
  menu: readonly MenuEntry[],
  composition: Composition,
  half: Half,
): MenuEntry[] => {
  const other = composition.halves?.[half === sides.LEFT ? sides.RIGHT : sides.LEFT].productId;
  return getSpecialities(menu, composition).filter(
    entry => isOwnPizzaEntry(entry) || entry.menuable.id !== other,
  );
};
