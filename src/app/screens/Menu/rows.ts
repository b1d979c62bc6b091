import { isPizzaCategory, isRealPizza } from '@constants/products';
import { cartItemKeyExtractor } from '@services/cart/sameLine';
import type { CartLine, OfferLine } from '@services/models/cart';
import type { MenuEntry, Promotion } from '@services/models/menu';
import { isLineOf } from '@state/cart/selectors';
import {
  cardHeight,
  classicCardHeight,
  heights,
  lineHeight,
  linesOfCard,
  linesOfClassicCard,
  MOST_LINES,
} from './heights';
import type { PointsCardVariant } from './pointsCard';
import type { MenuSection } from './sections';

/** The menu is drawn as one list, of which only what shows exists. */
export type MenuRow =
  | { kind: 'points'; key: string; variant: PointsCardVariant }
  | { kind: 'title'; key: string; section: MenuSection; hasOwnPizzas: boolean }
  | { kind: 'offer'; key: string; offer: Promotion }
  | { kind: 'classicOffer'; key: string; offer: Promotion }
  | { kind: 'line'; key: string; line: OfferLine; isClassic: boolean }
  | { kind: 'product'; key: string; entry: MenuEntry };

/** The tab of the points card. */
export const CRUSTO_POINTS_KEY = 'crusto-points';

const contentHeight = (row: Exclude<MenuRow, { kind: 'points' | 'title' }>) => {
  if (row.kind === 'line') return lineHeight(row.line);
  if (row.kind === 'product') return cardHeight(linesOfCard(row.entry.menuable, MOST_LINES.product));
  if (row.kind === 'offer') return cardHeight(linesOfCard(row.offer, MOST_LINES.offer));
  return classicCardHeight(linesOfClassicCard(row.offer));
};

const heightOf = (row: MenuRow) => {
  if (row.kind === 'points') {
    return (row.variant === 'points' ? heights.pointsRow : heights.pointsInfo) + heights.gap;
  }
  if (row.kind === 'title') return heights.title + (row.hasOwnPizzas ? 2 * heights.ownPizza : 0);
  return contentHeight(row) + heights.gap;
};

const isAboutPizza = ({ identifier, products }: MenuSection) =>
  isPizzaCategory(identifier) && isRealPizza(products[0]?.menuable.category);

/** Classic offers, and those for certain levels, are followed by what the cart has of them. */
const rowsOfOffer = (offer: Promotion, cart: readonly CartLine[], isClassic: boolean): MenuRow[] => [
  { kind: isClassic ? 'classicOffer' : 'offer', key: `offer${offer.id}`, offer },
  ...(isClassic || offer.loyaltyLevels?.length ? cart : [])
    .filter(isLineOf(offer))
    .map(line => ({ kind: 'line' as const, key: `line${cartItemKeyExtractor(line)}`, line, isClassic })),
];

export const rowsOf = (
  sections: readonly MenuSection[],
  isSearch: boolean,
  variant: PointsCardVariant | null = null,
  cart: readonly CartLine[] = [],
  isClassic = false,
): MenuRow[] => [
  ...(variant && !isSearch ? [{ kind: 'points' as const, key: CRUSTO_POINTS_KEY, variant }] : []),
  ...sections.flatMap((section): MenuRow[] => [
    {
      kind: 'title',
      key: section.identifier,
      section,
      hasOwnPizzas: !isSearch && isAboutPizza(section),
    },
    ...section.offers.flatMap(offer => rowsOfOffer(offer, cart, isClassic)),
    ...section.products.map(entry => ({ kind: 'product' as const, key: `product${entry.id}`, entry })),
  ]),
];

/** Where each row begins, and at the end where the last one ends. */
export const offsetsOf = (rows: readonly MenuRow[]): number[] => {
  const offsets = [0];
  for (const row of rows) offsets.push((offsets.at(-1) ?? 0) + heightOf(row));
  return offsets;
};
