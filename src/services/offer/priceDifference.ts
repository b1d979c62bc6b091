import type { NewProductLine, OfferProposal } from '../models/cart';

/** Calculates how much a promotion saves compared with the products that it replaces in the cart. */
export const getPriceDifference = (
  { matchedItems, discount, price }: Pick<OfferProposal, 'matchedItems' | 'discount' | 'price'>,
  taken: readonly Pick<NewProductLine, 'price'>[],
) => {
  const alone = taken.reduce((sum, line) => sum + (line.price ?? 0), 0);
  if (!price) return (alone * discount) / 100;
  return matchedItems.reduce((rest, { delta }) => rest - delta, alone - price.cents / 100);
};
