import { validateCartItems } from '../cart/availability';
import { cartItemIndex } from '../cart/sameLine';
import { type CartLine, isProductLine } from '../models/cart';
import type { Catalogue } from '../models/menu';
import type { OrderLine } from '../models/order';

/** Products that were ordered alike stand once, with all their units. */
export const groupOrderItems = (lines: readonly OrderLine[]): OrderLine[] => {
  const grouped: OrderLine[] = [];
  for (const line of lines) {
    const index = isProductLine(line) ? cartItemIndex(line, grouped) : -1;
    const same = grouped[index];
    if (same) {
      const [quantity, total] = [same.quantity + line.quantity, same.total + line.total];
      grouped[index] = { ...same, quantity, total };
    } else grouped.push(line);
  }
  return grouped;
};

/** At today's price, and paid with money. */
const orderedAgain = ({ id: _, pointsSpent: __, ...line }: OrderLine) =>
  ({ ...line, withLoyalty: false }) as CartLine;

/** What it takes to order the same once more, parted into what a store sells and what it doesn't. */
export const orderItemsToCartItems = (items: readonly OrderLine[], catalogue: Catalogue) =>
  validateCartItems(groupOrderItems(items.map(orderedAgain)), catalogue);
