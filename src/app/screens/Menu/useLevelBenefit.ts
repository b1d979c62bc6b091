import { useAppSelector } from '@state/hooks';
import { freeExtraBenefitSelector, getDiscountProductPizzaSelector } from '@state/loyalties/levels';
import { shouldShowLoyalty } from '@state/settings/switches';
import { getSize } from '@translations/names';
import { strings } from './strings';

const MAX_DISCOUNT = 100;

/** What the customer's level changes about a product: a note on its discount, or that it costs nothing. */
export const useLevelBenefit = (productId: number, name: string) => {
  const discounts = useAppSelector(getDiscountProductPizzaSelector);
  const freeExtra = useAppSelector(freeExtraBenefitSelector);
  if (!shouldShowLoyalty()) return { discountNote: null, isFree: false };
  const own = discounts.filter(({ id }) => id === productId);
  const best = own.reduce<(typeof own)[number] | undefined>(
    (most, each) => (most && most.discount >= each.discount ? most : each),
    undefined,
  );
  const sizeOrName = best?.pizzaSize ? getSize(best.pizzaSize) : name;
  const noteOf = (discount: number) =>
    own.length > 1 ? strings.UNTIL_OFF(discount) : strings.OFF_PIZZA(discount, sizeOrName);
  return {
    discountNote: best ? noteOf(best.discount) : null,
    isFree: freeExtra?.discount === MAX_DISCOUNT && freeExtra.products.some(({ id }) => id === productId),
  };
};
