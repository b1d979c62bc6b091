import type { Promotion } from '../models/menu';

/** The offers that a promotion stands for: all of its group, or it alone. */
export const getOfferIds = ({ id, variants = [] }: Pick<Promotion, 'id' | 'variants'>) =>
  variants.length > 0 ? variants.map(variant => variant.id) : [id];

/** The one of a group that its card shows. */
export const selectComboVariants = ({ variants, selectedPromotionVariantId }: Promotion) =>
  variants?.find(({ id }) => id === selectedPromotionVariantId);

/** The promotion that stands for an offer. */
export const findPromoById = (promotions: readonly Promotion[], id: number) =>
  promotions.find(promotion => getOfferIds(promotion).includes(id));
