import { isVariant } from '@constants/products';
import { createArray } from '@utils/lists';
import {
  type CartLine,
  isOfferLine,
  type NewLine,
  type NewProductLine,
  type OfferLine,
} from '../models/cart';
import { shortLabel } from './labels';
import { adding, removingOne } from './lineList';
import { takeOut } from './takeOut';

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

const fullNameOf = (line: NewProductLine) =>
  isVariant(line.menuableType) ? `${line.name} ${shortLabel(line).toLowerCase()}`.trim() : line.name;

/**
 * Folds products of the cart into offers, and names them; null where one of them is missing. All else stays as the
 * customer has made it, which the answer doesn't tell.
 */
export const foldInto = (offers: readonly OfferLine[], lines: readonly NewLine[]) => {
  const products = offers.flatMap(({ groupProducts }) => groupProducts);
  const handed = takeOut(products, lines);
  return (
    handed && {
      lines: offers.reduce((all, offer) => adding(offer)(all), handed.rest),
      itemsNames: handed.taken.map(fullNameOf).join(', '),
    }
  );
};
