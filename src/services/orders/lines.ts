import { validateCartItems } from '../cart/availability';
import { itemsSerializer } from '../cart/request';
import { cartItemIndex } from '../cart/sameLine';
import { type CartLine, isGiftCardLine, isProductLine, type NewLine } from '../models/cart';
import type { Catalogue } from '../models/menu';
import type { OrderLine } from '../models/order';

/** Joins equal products of an order into one line with the sum of their quantities. */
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

/**
 * Makes a new cart line of an ordered one. It gets today's price, and is paid with money even if points had paid for
 * it.
 */
const orderedAgain = ({ id: _, pointsSpent: __, ...line }: OrderLine) =>
  ({ ...line, withLoyalty: false }) as CartLine;

/** Makes cart lines of a past order, split into those that the store sells and those that it doesn't. */
export const orderItemsToCartItems = (items: readonly OrderLine[], catalogue: Catalogue) =>
  validateCartItems(groupOrderItems(items.map(orderedAgain)), catalogue);

/**
 * Whether two lines hold the same product in the same quantity. Gift cards are compared by value and receiver, because
 * each cart gives them new ids.
 */
const isSame = (line: NewLine, other: NewLine) =>
  isGiftCardLine(line) && isGiftCardLine(other)
    ? line.amount === other.amount && line.receiver.email === other.receiver.email
    : line.quantity === other.quantity && cartItemIndex(line, [other]) === 0;

const toCompare = (lines: readonly CartLine[]) => itemsSerializer(groupOrderItems(lines.map(orderedAgain)));

/** Whether the cart holds exactly these lines, no matter whether they are paid with points or with money. */
export const holdsJust = (cart: readonly CartLine[], lines: readonly CartLine[]) => {
  const [held, wanted] = [toCompare(cart), toCompare(lines)];
  const others = wanted.reduce((rest, line) => {
    const found = rest.findIndex(each => isSame(each, line));
    return rest.filter((_, index) => index !== found);
  }, held);
  return held.length === wanted.length && others.length === 0;
};
