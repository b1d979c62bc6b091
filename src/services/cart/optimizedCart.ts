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

/**
 * Lists the offers of the backend's cheaper cart that the customer's cart doesn't have yet, one entry for each unit.
 */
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
 * Replaces products of the cart by offers that contain them, and lists the offers' names. Returns null if one of the
 * products is missing. All other lines remain as the customer has made them, because the backend's answer lacks their
 * details.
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
