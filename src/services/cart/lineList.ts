import { isProductLine, type NewLine, type NewProductLine } from '../models/cart';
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

/** Of which lines a change takes something away. */
export const reducedBy = (change: LineChange, lines: readonly NewLine[]) => {
  const changed = change(lines);
  return lines.filter(line => (getCartItem(line, changed)?.quantity ?? 0) < line.quantity);
};

/** What is left once these lines have been taken out, with as many units as they have. */
export const without = <Line extends NewLine>(lines: readonly Line[], taken: readonly NewLine[]): Line[] =>
  lines
    .map(line => ({ ...line, quantity: line.quantity - (getCartItem(line, taken)?.quantity ?? 0) }))
    .filter(({ quantity }) => quantity > 0);

/** Whether a cart rule has made the line cheaper. */
export const hasBenefit = (line: NewLine): line is NewProductLine =>
  isProductLine(line) && ruleOf(line.appliedPromos) !== undefined;

/** What had a rule's price joins its plain twin, or goes on as a plain line. */
export const withoutBenefits: LineChange = lines =>
  lines.filter(hasBenefit).reduce<readonly NewLine[]>(
    (all, { appliedPromos: _, ruleId: __, ...plain }) => adding(plain)(all),
    lines.filter(line => !hasBenefit(line)),
  );
