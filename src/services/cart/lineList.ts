import { isProductLine, type NewLine } from '../models/cart';
import { cartItemIndex, getCartItem, ruleOf } from './sameLine';

/** What a customer does to the lines of the cart. Each makes a new list and leaves the old one as it is. */
export type LineChange = (lines: readonly NewLine[]) => readonly NewLine[];

const withQuantity = <Line extends NewLine>(line: Line, quantity: number): Line => ({ ...line, quantity });

const changeFirst = (
  lines: readonly NewLine[],
  line: NewLine,
  change: (found: NewLine) => readonly NewLine[],
): readonly NewLine[] => {
  const index = cartItemIndex(line, lines);
  const found = lines[index];
  return found ? [...lines.slice(0, index), ...change(found), ...lines.slice(index + 1)] : lines;
};

/** One that is there already becomes more; a product at a rule's price always stands alone. */
export const adding =
  (line: NewLine): LineChange =>
  lines => {
    const isNew = ('ruleId' in line && line.ruleId) || !getCartItem(line, lines);
    return isNew
      ? [...lines, line]
      : changeFirst(lines, line, found => [withQuantity(found, found.quantity + line.quantity)]);
  };

export const removingOne =
  (line: NewLine): LineChange =>
  lines =>
    changeFirst(lines, line, found => (found.quantity > 1 ? [withQuantity(found, found.quantity - 1)] : []));

export const removingAll =
  (line: NewLine): LineChange =>
  lines =>
    changeFirst(lines, line, () => []);

/**
 * Puts a line where the old one stands by now. It joins one that it has become like, since the cart couldn't tell them
 * apart, and comes last where the old one has gone.
 */
export const replacing =
  (old: NewLine, line: NewLine): LineChange =>
  lines => {
    const index = cartItemIndex(old, lines);
    const others = lines.filter((_, position) => position !== index);
    if (index < 0 || getCartItem(line, others)) return adding(line)(others);
    return lines.map((each, position) => (position === index ? line : each));
  };

/**
 * Removes one of a line that a cart rule depends on. The product that had the rule's price joins its plain twin, or
 * goes on as a plain one.
 */
export const removingWithRules =
  (line: NewLine): LineChange =>
  lines => {
    const rest = removingOne(line)(lines);
    const ruled = rest.filter(isProductLine).find(({ appliedPromos }) => ruleOf(appliedPromos) !== undefined);
    if (!ruled) return rest;
    const { appliedPromos: _, ruleId: __, ...plain } = ruled;
    return adding(plain)(rest.filter(each => each !== ruled));
  };
