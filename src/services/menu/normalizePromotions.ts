import { keysToCamelCase } from '@utils/keyCase';
import type * as wire from '@wire/catalogue';
import type { Banner, Promotion } from '../models/menu';

/** Joins promotions of the same group into one, at the first one's place. */
export const normalizePromotions = (promotions: readonly wire.Promotion[]): Promotion[] => {
  const groups = new Map<string, Promotion>();
  return keysToCamelCase(promotions).flatMap((promotion): Promotion[] => {
    if (!promotion.grouper) return [promotion];
    const group = groups.get(promotion.grouper);
    if (group) {
      group.variants?.push(promotion);
      return [];
    }
    const first = { ...promotion, variants: [promotion], selectedPromotionVariantId: promotion.id };
    groups.set(promotion.grouper, first);
    return [first];
  });
};

/** Selects the banners that are active now. A banner without a link opens the product that it shows. */
export const normalizeBanners = (banners: readonly wire.Banner[]): Banner[] =>
  keysToCamelCase(banners)
    .filter(({ active }) => active)
    .map(banner => ({
      ...banner,
      bannerableId: banner.bannerableId ?? (banner.bannerable.productId || banner.bannerable.id),
    }));
