import { useAppSelector } from '@state/hooks';
import { freeExtraBenefitSelector, getDiscountProductPizzaSelector } from '@state/loyalties/levels';
import { shouldShowLoyalty } from '@state/settings/switches';
import { discountNote } from './discountNote';

const MAX_DISCOUNT = 100;

/** What the customer's level changes about a product: a note on its discount, or that it costs nothing. */
export const useLevelBenefit = (productId: number, name: string) => {
  const discounts = useAppSelector(getDiscountProductPizzaSelector);
  const freeExtra = useAppSelector(freeExtraBenefitSelector);
  if (!shouldShowLoyalty()) return { discountNote: null, isFree: false };
  return {
    discountNote: discountNote(discounts, { id: productId, name }),
    isFree: freeExtra?.discount === MAX_DISCOUNT && freeExtra.products.some(({ id }) => id === productId),
  };
};
