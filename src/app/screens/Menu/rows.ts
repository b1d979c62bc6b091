import { isPizzaCategory, isRealPizza } from '@constants/products';
import { cartItemKeyExtractor } from '@services/cart/sameLine';
import type { CartLine, OfferLine } from '@services/models/cart';
import type { MenuEntry, Promotion } from '@services/models/menu';
import { isLineOf } from '@state/cart/selectors';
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
