import { isPizza } from '@constants/products';
import type { MenuEntry } from '@services/models/menu';
import { useAppSelector } from '@state/hooks';
import { freeExtraBenefitSelector, getDiscountProductPizzaSelector } from '@state/loyalties/levels';
import { shouldShowLoyalty } from '@state/settings/switches';
import { discountNote } from './discountNote';

const MAX_DISCOUNT = 100;

/** Returns what the customer's level changes for a product: a note about its discount, or that it is free. */
export const useLevelBenefit = (entry: MenuEntry) => {
  const hasLevels = useAppSelector(shouldShowLoyalty);
  const discounts = useAppSelector(getDiscountProductPizzaSelector);
  const freeExtra = useAppSelector(freeExtraBenefitSelector);
  if (!hasLevels) return { discountNote: null, isFree: false };
  return {
    discountNote: discountNote(discounts, entry),
    isFree:
      freeExtra?.discount === MAX_DISCOUNT &&
      !isPizza(entry.menuableType) &&
      freeExtra.products.some(({ id }) => id === entry.menuableId),
  };
};
