import { validateCartItems } from '../cart/availability';
import { itemsSerializer } from '../cart/request';
import { cartItemIndex } from '../cart/sameLine';
import { type CartLine, isGiftCardLine, isProductLine, type NewLine } from '../models/cart';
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

/** Whether two lines are as much of the same. Each cart numbers its gift cards anew: they are told by what they give to whom. */
const isSame = (line: NewLine, other: NewLine) =>
  isGiftCardLine(line) && isGiftCardLine(other)
    ? line.amount === other.amount && line.receiver.email === other.receiver.email
    : line.quantity === other.quantity && cartItemIndex(line, [other]) === 0;

const toCompare = (lines: readonly CartLine[]) => itemsSerializer(groupOrderItems(lines.map(orderedAgain)));

/** Whether a cart holds just these lines, be they bought with points or with money. */
export const holdsJust = (cart: readonly CartLine[], lines: readonly CartLine[]) => {
  const [held, wanted] = [toCompare(cart), toCompare(lines)];
  const others = wanted.reduce((rest, line) => {
    const found = rest.findIndex(each => isSame(each, line));
    return rest.filter((_, index) => index !== found);
  }, held);
  return held.length === wanted.length && others.length === 0;
};
