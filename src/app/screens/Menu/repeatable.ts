import { findMenuEntryForLine, isAvailable } from '@services/cart/availability';
import { isProductLine } from '@services/models/cart';
import type { Catalogue } from '@services/models/menu';
import type { Order, OrderLine } from '@services/models/order';

/** Whether a store sells everything in an order, and shows it on the menu. Products of a combo may be hidden there. */
export const isRepeatable = ({ items }: Order, catalogue: Catalogue) => {
  const isHidden = (line: OrderLine) =>
    isProductLine(line) && findMenuEntryForLine(catalogue.menuList, line)?.menuable.productHide;
  return items.length > 0 && items.every(line => isAvailable(catalogue, line) && !isHidden(line));
};
