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

/** Those that are shown, the cheapest first, with how much dearer the others are. */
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

/** The menu's pizza in some of its versions, hidden or not, at prices of their own. */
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

/** The entry by which all pizzas of the category are sold, such as those of two halves. */
export const getBasePizzaByCategory = (menu: readonly MenuEntry[], category: string) =>
  menu.find(entry => isPizzaEntry(entry) && entry.menuable.category === category);

/** The pizzas that a half can be of, in the size and crust of the whole. One's own comes first. */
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

/** Without the pizza that the other half is of, which would make it a whole one. */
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
