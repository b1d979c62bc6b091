import { categoriesOrder, productCategories } from '@constants/products';
import type { MenuEntry, Promotion } from '@services/models/menu';
import { getCategoryTitle } from '@translations/names';
import { clearDiacritics } from '@utils/texts';
import { strings } from './strings';

const { PIZZA, EXTRA, SAUCE, PROMOTION } = productCategories;

export interface MenuSection {
  identifier: string;
  title: string;
  offers: readonly Promotion[];
  products: readonly MenuEntry[];
}

/** Categories that are shown in another category's section. */
const joined = new Map<string, string>([
  [SAUCE, EXTRA],
  ['premium', PIZZA],
  ['specialty', PIZZA],
]);

const levelOf = ({ loyaltyLevels }: Promotion) => loyaltyLevels?.[0]?.level ?? Number.POSITIVE_INFINITY;

/** Sorts promotions: those for certain levels first, from the lowest level on, and then those for everybody. */
const sortFirstLoyaltyOffers = (promotions: readonly Promotion[]) =>
  [...promotions].sort((one, other) =>
    levelOf(one) < levelOf(other) ? -1 : Number(levelOf(one) > levelOf(other)),
  );

const menuOffers = (promotions: readonly Promotion[], hasLevels: boolean): MenuSection => ({
  identifier: PROMOTION,
  title: strings.OFFERS_CATEGORY(),
  offers: hasLevels ? sortFirstLoyaltyOffers(promotions) : promotions,
  products: [],
});

const getAvailableProducts = (menu: readonly MenuEntry[]) =>
  menu.filter(({ menuable }) => !menuable.productHide);

const sectionOf = ({ menuable }: MenuEntry) => joined.get(menuable.category) ?? menuable.category;

const buildMenuObject = (menu: readonly MenuEntry[]): MenuSection[] => {
  const available = getAvailableProducts(menu);
  return categoriesOrder.map(identifier => ({
    identifier,
    title: getCategoryTitle(identifier) ?? '',
    offers: [],
    products: available.filter(entry => sectionOf(entry) === identifier),
  }));
};

/** Lists the sections of the menu. Sections without products are left out. */
export const menuSections = (
  promotions: readonly Promotion[],
  menu: readonly MenuEntry[],
  hasLevels = false,
): MenuSection[] =>
  [menuOffers(promotions, hasLevels), ...buildMenuObject(menu)].filter(
    ({ offers, products }) => offers.length + products.length > 0,
  );

const lettersOf = (text: string) => clearDiacritics(text).toLowerCase();

/** Searches the menu, ignoring accents. Offers are found by their names, products by their descriptions as well. */
export const filterMenu = (sections: readonly MenuSection[], phrase: string): MenuSection[] => {
  const wanted = lettersOf(phrase.trim());
  const has = (text: string | null | undefined) => lettersOf(text ?? '').includes(wanted);
  return sections
    .map(section => ({
      ...section,
      offers: section.offers.filter(({ name }) => has(name)),
      products: section.products.filter(
        ({ menuable, description }) => has(menuable.name) || has(menuable.description || description),
      ),
    }))
    .filter(({ offers, products }) => offers.length + products.length > 0);
};
