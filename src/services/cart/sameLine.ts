import { offerTypes } from '@constants/products';
import {
  type AppliedPromo,
  type CartComposition,
  type Ingredient,
  isGiftCardLine,
  isOfferLine,
  type NewLine,
} from '../models/cart';

export const ruleOf = (promos: readonly AppliedPromo[] | undefined) =>
  promos?.find(({ type }) => type === offerTypes.RULE)?.id;

type ProductId = Pick<CartComposition, 'menuableId' | 'menuableType'>;

type Changes = readonly Omit<Ingredient, 'name'>[];

/** The choices that make two units of the same product different. */
export interface ConfiguredProduct extends ProductId {
  ingredients?: Changes;
  halves?: Record<'left' | 'right', ProductId & { ingredients?: Changes }>;
  side?: ProductId;
}

/**
 * Whether both products have the same changed ingredients. Past orders have an empty list where a cart line has none.
 */
const sameIngredients = (one: Changes = [], other: Changes = []) =>
  one.length === other.length &&
  one.every(({ id, action, quantity }) =>
    other.some(each => each.id === id && each.action === action && each.quantity === quantity),
  );

export const isSameProduct = (one: ProductId | undefined, other: ProductId | undefined) =>
  one?.menuableId === other?.menuableId && one?.menuableType === other?.menuableType;

export const hasSameChoices = (one: ConfiguredProduct, other: ConfiguredProduct) =>
  isSameProduct(one, other) &&
  isSameProduct(one.side, other.side) &&
  sameIngredients(one.ingredients, other.ingredients) &&
  (['left', 'right'] as const).every(
    half =>
      isSameProduct(one.halves?.[half], other.halves?.[half]) &&
      sameIngredients(one.halves?.[half].ingredients, other.halves?.[half].ingredients),
  );

const isPaidWithPoints = ({ withLoyalty, pointsSpent }: NewLine) => Boolean(withLoyalty || pointsSpent);

/** Whether two lines hold the same product with the same choices, so that they can be joined into one. */
const isSameCartLine = (line: NewLine, other: NewLine): boolean => {
  if (isGiftCardLine(line) || isGiftCardLine(other)) {
    return isGiftCardLine(line) && isGiftCardLine(other) && line.giftCardId === other.giftCardId;
  }
  if (isOfferLine(line) || isOfferLine(other)) {
    return (
      isOfferLine(line) &&
      isOfferLine(other) &&
      line.offerId === other.offerId &&
      line.groupProducts.length === other.groupProducts.length &&
      line.groupProducts.every((product, index) => {
        const match = other.groupProducts[index];
        return match !== undefined && hasSameChoices(product, match);
      })
    );
  }
  return (
    hasSameChoices(line, other) &&
    isPaidWithPoints(line) === isPaidWithPoints(other) &&
    ruleOf(line.appliedPromos) === ruleOf(other.appliedPromos)
  );
};

/** The index of the equal line in the list, or -1. */
export const cartItemIndex = (line: NewLine, lines: readonly NewLine[]) =>
  lines.findIndex(each => isSameCartLine(each, line));

export const getCartItem = <Line extends NewLine>(line: NewLine, lines: readonly Line[]) =>
  lines.find(each => isSameCartLine(each, line));

/**
 * Finds the same line in another cart or in an order. Each cart numbers its gift cards from 0, and a changed one keeps
 * its number, so these also need the same value and receiver.
 */
export const getSameLineElsewhere = <Line extends NewLine>(line: NewLine, lines: readonly Line[]) => {
  const found = getCartItem(line, lines);
  if (!found || !isGiftCardLine(found) || !isGiftCardLine(line)) return found;
  const isSameGift = found.amount === line.amount && found.receiver.email === line.receiver.email;
  return isSameGift ? found : undefined;
};

/** Whether both lists hold a line of the same product with the same choices. */
export const haveSameLine = (lines: readonly NewLine[], others: readonly NewLine[]) =>
  lines.some(line => getSameLineElsewhere(line, others));

const choicesKey = ({ menuableId, menuableType, side, ingredients, halves }: CartComposition) => [
  ...[menuableId, menuableType, side?.menuableId],
  ...[ingredients, halves?.left, halves?.right],
];

/** A key that is unique for each line of a cart and doesn't change with quantity or price. */
export const cartItemKeyExtractor = (line: NewLine): string => {
  if (isGiftCardLine(line)) return `gift${line.giftCardId}`;
  if (isOfferLine(line)) return JSON.stringify([line.offerId, ...line.groupProducts.map(choicesKey)]);
  return JSON.stringify([...choicesKey(line), isPaidWithPoints(line), ruleOf(line.appliedPromos)]);
};
