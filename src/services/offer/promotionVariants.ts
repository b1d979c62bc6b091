import type { Promotion } from '../models/menu';

/** Lists the ids of all offers in a promotion's group, or just its own. */
export const getOfferIds = ({ id, variants = [] }: Pick<Promotion, 'id' | 'variants'>) =>
  variants.length > 0 ? variants.map(variant => variant.id) : [id];

/** Returns the offer of a group that the card shows. */
export const selectComboVariants = ({ variants, selectedPromotionVariantId }: Promotion) =>
  variants?.find(({ id }) => id === selectedPromotionVariantId);

/** Finds the promotion that contains an offer. */
export const findPromoById = (promotions: readonly Promotion[], id: number) =>
  promotions.find(promotion => getOfferIds(promotion).includes(id));
