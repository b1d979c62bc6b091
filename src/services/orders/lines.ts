import { isSameLine } from '../cart/sameLine';
import { type CartLine, isProductLine } from '../models/cart';
import type { OrderLine } from '../models/order';

/** Products that were ordered alike stand once, with all their units. */
export const groupOrderItems = (lines: readonly OrderLine[]): OrderLine[] => {
  const grouped: OrderLine[] = [];
  for (const line of lines) {
    const index = isProductLine(line) ? grouped.findIndex(each => isSameLine(each, line)) : -1;
    const same = grouped[index];
    if (same) {
      const [quantity, total] = [same.quantity + line.quantity, same.total + line.total];
      grouped[index] = { ...same, quantity, total };
    } else grouped.push(line);
  }
  return grouped;
};

/** A line as it is ordered once more: at today's price, and paid with money. */
export const orderedAgain = ({ id: _, pointsSpent: __, ...line }: OrderLine) =>
  ({ ...line, withLoyalty: false }) as CartLine;
