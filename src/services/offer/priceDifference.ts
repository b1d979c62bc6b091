import { type CartLine, isProductLine, type OfferProposal } from '../models/cart';

/** What a promotion saves on the products of the cart that it takes. */
export const getPriceDifference = (
  { matchedItems, discount, price }: Pick<OfferProposal, 'matchedItems' | 'discount' | 'price'>,
  lines: readonly CartLine[],
) => {
  const priceOf = (id: number) =>
    lines.filter(isProductLine).find(({ menuableId }) => menuableId === id)?.price ?? 0;
  const alone = matchedItems.reduce((sum, { menuableId }) => sum + priceOf(menuableId), 0);
  if (!price) return (alone * discount) / 100;
  return matchedItems.reduce((rest, { delta }) => rest - delta, alone - price.cents / 100);
};
