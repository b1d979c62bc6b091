import { isVariant } from '@constants/products';
import { createArray } from '@utils/lists';
import {
  type CartLine,
  isOfferLine,
  isProductLine,
  type NewLine,
  type OfferLine,
  type ProductLine,
} from '../models/cart';
import { shortLabel } from './labels';
import { adding, removingOne } from './lineList';
import { getCartItem, sameThing } from './sameLine';

const unitsOf = (offer: OfferLine): OfferLine[] =>
  createArray(offer.quantity).map(() => ({
    ...offer,
    quantity: 1,
    total: offer.total / offer.quantity,
  }));

/** The offers of a better cart that aren't in this one, unit by unit. */
export const newOffers = (items: readonly object[], lines: readonly CartLine[]) => {
  let known: readonly NewLine[] = lines;
  return (items as readonly CartLine[])
    .filter(isOfferLine)
    .flatMap(unitsOf)
    .filter(offer => {
      const rest = removingOne(offer)(known);
      const isNew = rest === known;
      known = rest;
      return isNew;
    });
};

const isPaidFor = (line: NewLine): line is ProductLine => isProductLine(line) && !line.withLoyalty;

/**
 * Folds products of the cart into offers; null where one of them is missing. All else stays as the customer has made it,
 * which the answer doesn't tell.
 */
export const foldInto = (
  offers: readonly OfferLine[],
  lines: readonly NewLine[],
): readonly NewLine[] | null => {
  let rest = lines;
  for (const { offerGroupId: _, ...product } of offers.flatMap(({ groupProducts }) => groupProducts)) {
    const candidates = rest.filter(isPaidFor).filter(line => sameThing(line, product));
    const line = getCartItem({ ...product, quantity: 1 }, candidates) ?? candidates[0];
    if (!line) return null;
    rest = removingOne(line)(rest);
  }
  return offers.reduce((all, offer) => adding(offer)(all), rest);
};

const fullNameOf = (line: ProductLine) =>
  isVariant(line.menuableType) ? `${line.name} ${shortLabel(line).toLowerCase()}`.trim() : line.name;

/** What the customer is told of the products that offers would take over. */
export const getOptimizedItemsData = (
  offers: readonly OfferLine[],
  optimizedItems: readonly Pick<ProductLine, 'menuableId' | 'menuableType'>[],
  lines: readonly CartLine[],
) => ({
  offersAmount: offers.length,
  price: offers.reduce((sum, { total }) => sum + total, 0),
  itemsNames: optimizedItems
    .flatMap(item => lines.filter(isPaidFor).find(line => sameThing(line, item)) ?? [])
    .map(fullNameOf)
    .join(', '),
});
