import { isPizza } from '@constants/products';
import { isOfferLine, isProductLine } from '@services/models/cart';
import type { MenuEntry, Promotion } from '@services/models/menu';
import type { RootState } from '../rootState';

const sumOf = (lines: readonly { quantity: number }[]) =>
  lines.reduce((sum, { quantity }) => sum + quantity, 0);

/** How many of a product of the menu are in the cart, in whatever variant. */
export const quantityOfProduct = ({ cart }: RootState, { menuableId, menuableType }: MenuEntry) =>
  sumOf(
    cart.prices.items.filter(
      line =>
        isProductLine(line) &&
        (line.productMenuableId ?? line.menuableId) === menuableId &&
        isPizza(line.menuableType) === isPizza(menuableType),
    ),
  );

/** How many of an offer are in the cart, those of its group included. */
export const quantityOfOffer = ({ cart }: RootState, { id, variants }: Promotion) =>
  sumOf(
    cart.prices.items.filter(
      line =>
        isOfferLine(line) && (line.offerId === id || variants?.some(variant => variant.id === line.offerId)),
    ),
  );
