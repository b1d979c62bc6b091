import { isRealPizza, productCategories } from '@constants/products';
import { partsOf } from '@services/cart/lineTexts';
import { cartItemKeyExtractor } from '@services/cart/sameLine';
import type { CartLine, OfferLine } from '@services/models/cart';
import type { MenuEntry, Promotion } from '@services/models/menu';
import { isLineOf } from '@state/cart/selectors';
import { PixelRatio } from 'react-native';
import type { PointsCardVariant } from './pointsCard';
import type { MenuSection } from './sections';

/** The menu is drawn as one list, of which only what shows exists. */
export type MenuRow =
  | { kind: 'points'; key: string; variant: PointsCardVariant }
  | { kind: 'title'; key: string; section: MenuSection; hasOwnPizzas: boolean }
  | { kind: 'offer'; key: string; offer: Promotion }
  | { kind: 'classicOffer'; key: string; offer: Promotion }
  | { kind: 'line'; key: string; line: OfferLine }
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
  classicOffer: 162 + 92 * fontScale,
  pointsInfo: 140 + 84 * fontScale,
  pointsRow: 26 + 24 * fontScale,
  /** Of a line of text about a combo of the cart. */
  text: 24 * fontScale,
  gap: 16,
};

/** Of a combo of the cart, with how many there are of it and the gap below. */
export const lineHeight = (line: OfferLine) =>
  partsOf(line).reduce((sum, { text }) => sum + (text ? 2 : 1) * heights.text, 72 + heights.gap);

const heightOf = (row: MenuRow) => {
  if (row.kind === 'points') {
    return (row.variant === 'points' ? heights.pointsRow : heights.pointsInfo) + heights.gap;
  }
  if (row.kind === 'line') return lineHeight(row.line);
  if (row.kind === 'title') return heights.title + (row.hasOwnPizzas ? 2 * heights.ownPizza : 0);
  return (row.kind === 'product' ? heights.card : heights[row.kind]) + heights.gap;
};

const isAboutPizza = ({ identifier, products }: MenuSection) =>
  identifier === productCategories.PIZZA && isRealPizza(products[0]?.menuable.category);

/** Classic offers, and those for certain levels, are followed by what the cart has of them. */
const rowsOfOffer = (offer: Promotion, cart: readonly CartLine[], isClassic: boolean): MenuRow[] => [
  { kind: isClassic ? 'classicOffer' : 'offer', key: `offer${offer.id}`, offer },
  ...(isClassic || offer.loyaltyLevels?.length ? cart : [])
    .filter(isLineOf(offer))
    .map(line => ({ kind: 'line' as const, key: `line${cartItemKeyExtractor(line)}`, line })),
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
