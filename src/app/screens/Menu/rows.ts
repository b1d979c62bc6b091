import { isPizzaCategory, isRealPizza } from '@constants/products';
import type { MenuEntry, Promotion } from '@services/models/menu';
import type { PointsCardVariant } from './pointsCard';
import type { MenuSection } from './sections';

/** The menu is drawn as one list, of which only what shows exists. */
export type MenuRow =
  | { kind: 'points'; key: string; variant: PointsCardVariant }
  | { kind: 'title'; key: string; section: MenuSection; hasOwnPizzas: boolean }
  | { kind: 'offer'; key: string; offer: Promotion }
  | { kind: 'product'; key: string; entry: MenuEntry };

/** The tab of the points card. */
export const CRUSTO_POINTS_KEY = 'crusto-points';

const isAboutPizza = ({ identifier, products }: MenuSection) =>
  isPizzaCategory(identifier) && isRealPizza(products[0]?.menuable.category);

export const rowsOf = (
  sections: readonly MenuSection[],
  isSearch: boolean,
  variant: PointsCardVariant | null = null,
): MenuRow[] => [
  ...(variant && !isSearch ? [{ kind: 'points' as const, key: CRUSTO_POINTS_KEY, variant }] : []),
  ...sections.flatMap((section): MenuRow[] => [
    {
      kind: 'title',
      key: section.identifier,
      section,
      hasOwnPizzas: !isSearch && isAboutPizza(section),
    },
    ...section.offers.map(offer => ({ kind: 'offer' as const, key: `offer${offer.id}`, offer })),
    ...section.products.map(entry => ({ kind: 'product' as const, key: `product${entry.id}`, entry })),
  ]),
];
