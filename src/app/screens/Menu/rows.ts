import { isRealPizza, productCategories } from '@constants/products';
import type { MenuEntry, Promotion } from '@services/models/menu';
import { PixelRatio } from 'react-native';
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

/** Texts grow with the phone's settings. */
const fontScale = PixelRatio.getFontScale();

/** In points. That they are fixed lets the list jump to any place in it. */
export const heights = {
  title: 56 * fontScale,
  /** Of each of the pictures that lead to pizzas of one's own. */
  ownPizza: 88,
  picture: 130,
  card: 170 + 106 * fontScale,
  offer: 170 + 124 * fontScale,
  pointsInfo: 140 + 84 * fontScale,
  pointsRow: 26 + 24 * fontScale,
  gap: 16,
};

const heightOf = (row: MenuRow) => {
  if (row.kind === 'points') {
    return (row.variant === 'points' ? heights.pointsRow : heights.pointsInfo) + heights.gap;
  }
  if (row.kind === 'title') return heights.title + (row.hasOwnPizzas ? 2 * heights.ownPizza : 0);
  return (row.kind === 'offer' ? heights.offer : heights.card) + heights.gap;
};

const isAboutPizza = ({ identifier, products }: MenuSection) =>
  identifier === productCategories.PIZZA && isRealPizza(products[0]?.menuable.category);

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

/** Where each row begins, and at the end where the last one ends. */
export const offsetsOf = (rows: readonly MenuRow[]): number[] => {
  const offsets = [0];
  for (const row of rows) offsets.push((offsets.at(-1) ?? 0) + heightOf(row));
  return offsets;
};
