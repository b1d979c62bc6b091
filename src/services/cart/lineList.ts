import { isProductLine, type NewLine, type NewProductLine } from '../models/cart';
import { cartItemIndex, getCartItem, getSameLineElsewhere, ruleOf } from './sameLine';

/** A change that a customer makes to the lines of the cart. It returns a new list and leaves the old one unchanged. */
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

/**
 * Adds a line, or raises the quantity if the same line is there already. A product with a promotional price always gets
 * a line of its own.
 */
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
 * Replaces a line by a changed one, at the same place. If the changed line equals another line, the two are joined. If
 * the old line has been removed meanwhile, the new one is added at the end.
 */
export const replacing =
  (old: NewLine, line: NewLine): LineChange =>
  lines => {
    const index = cartItemIndex(old, lines);
    const others = lines.filter((_, position) => position !== index);
    if (index < 0 || getCartItem(line, others)) return adding(line)(others);
    return lines.map((each, position) => (position === index ? line : each));
  };

/** Lists the lines whose quantity a change reduces. */
export const reducedBy = (change: LineChange, lines: readonly NewLine[]) => {
  const changed = change(lines);
  return lines.filter(line => (getCartItem(line, changed)?.quantity ?? 0) < line.quantity);
};

/** Removes the given lines, each by its quantity. */
export const without = <Line extends NewLine>(lines: readonly Line[], taken: readonly NewLine[]): Line[] =>
  lines
    .map(line => ({ ...line, quantity: line.quantity - (getSameLineElsewhere(line, taken)?.quantity ?? 0) }))
    .filter(({ quantity }) => quantity > 0);

/** Whether a promotion of the backend has lowered the price of this product. */
export const hasBenefit = (line: NewLine): line is NewProductLine =>
  isProductLine(line) && ruleOf(line.appliedPromos) !== undefined;

/** Takes all promotional prices off the cart. Products that are equal without them are joined. */
export const withoutBenefits: LineChange = lines =>
  lines.filter(hasBenefit).reduce<readonly NewLine[]>(
    (all, { appliedPromos: _, ruleId: __, ...plain }) => adding(plain)(all),
    lines.filter(line => !hasBenefit(line)),
  );
