/*
 * Checks the lines of a cart against the menu and tells two kinds of problems apart. Things that
 * are gone are collected over the whole cart and end in one refusal with their ids. Contradictions
 * within a line, such as halves on a product that has none, are refused on the spot. Products of
 * an offer pass through the same check as products on their own.
 */
import type { GroupProduct, Half, ProductLine, SideProduct } from '../../wire/cartLines';
import { isGiftCardLine, isOfferLine } from '../../wire/cartLines';
import type { Cart } from '../../wire/carts';
import { refuse, refuseField } from '../core/refusal';
import type { Menu, Variant } from '../data/types';
import { findSellable } from './menu';
import type { PricingTerms } from './terms';

type Line = Omit<ProductLine, 'quantity'> | GroupProduct;

/**
 * Ingredients of the whole pizza and of both halves go into one list, so a single lookup covers
 * them all.
 */
const changesOf = ({ ingredients = [], halves }: Line) => [
  ...ingredients,
  ...(halves?.left.ingredients ?? []),
  ...(halves?.right.ingredients ?? []),
];

/**
 * Returns false for a half that is gone, but refuses one that doesn't fit the whole.
 */
function isHalfSold(half: Half, whole: Variant | undefined, menu: Menu) {
  const found = findSellable(menu, half);
  if (!found?.variant) return false;
  const { product, variant } = found;
  if (variant.size !== whole?.size || variant.crust !== whole?.crust) {
    refuseField(`halves: ${half.menuable_id} has another size or crust than ${whole?.id}`);
  }
  if (product.unavailable_for_halves) refuseField(`halves: ${product.name} isn't sold as a half`);
  return true;
}

const isSauceSold = (side: SideProduct, menu: Menu) => findSellable(menu, side)?.product.category === 'sauce';

/** Whether everything in the line is still sold. A line that the app can't produce is refused. */
function isSold(line: Line, { menu, facts }: PricingTerms) {
  const found = findSellable(menu, line);
  if (!found) return false;
  const { product, variant } = found;
  // A side needs a chosen option only in countries where sides have them. Other products need one
  // whenever they have variants.
  const hasOptions = product.category !== 'side' || facts.sidesHaveOptions;
  if (!variant && product.variants?.length && hasOptions)
    refuseField(`${product.name}: one of its options must be chosen`);
  if (line.halves && product.category !== 'by_halves') refuseField(`${product.name}: has no halves`);
  // An empty list is refused too, since only a missing one passes.
  if (line.ingredients && product.menuable_type !== 'Pizza') {
    refuseField(`${product.name}: only pizzas have ingredients`);
  }
  if (line.side && !product.side_category) refuseField(`${product.name}: comes without a sauce`);

  const halves = line.halves ? [line.halves.left, line.halves.right] : [];
  return (
    halves.every(half => isHalfSold(half, variant, menu)) &&
    (!line.side || isSauceSold(line.side, menu)) &&
    changesOf(line).every(change => menu.ingredientsById.has(change.id))
  );
}

/**
 * Refuses a cart with products, ingredients or offers that are no longer on the menu. The refusal lists the ids of
 * their lines. An offer's id has the same key as a product's.
 */
export function requireSold({ items }: Cart, terms: PricingTerms) {
  // If the offer itself is gone, its own id is reported and its products aren't looked at.
  // Otherwise each product that is gone is reported by its own id.
  const gone = items.flatMap((line): { menuable_id: number }[] => {
    if (isGiftCardLine(line)) return [];
    if (!isOfferLine(line)) return isSold(line, terms) ? [] : [{ menuable_id: line.menuable_id }];
    if (!terms.menu.offersById.has(line.offer_id)) return [{ menuable_id: line.offer_id }];
    return line.group_products
      .filter(product => !isSold(product, terms))
      .map(({ menuable_id }) => ({ menuable_id }));
  });
  if (gone.length > 0) refuse(422, 1011, 'UNPROCESSABLE_ITEMS', { message: { items: gone } });
}
