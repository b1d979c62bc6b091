import { ingredientCategories } from '@constants/pizzas';
import { type Side, sides } from '@constants/products';
import type { CatalogueIngredient } from '../models/menu';
import type { CoreSettings } from '../models/settings';

/** What belongs to every pizza costs nothing more. */
export const isExtra = ({ priceModifier, base }: CatalogueIngredient) => priceModifier && !base;

export const isPremium = ({ category }: CatalogueIngredient) => category === ingredientCategories.PREMIUM;

/** What one more ingredient costs; absent where it isn't known. */
export interface Delta {
  delta?: number;
  premiumDelta?: number;
}

export const isHalfPizza = (side: Side) => side !== sides.ALL;

export const calculateIngredientPrice = (price: number, side: Side) =>
  isHalfPizza(side) ? price / 2 : price;

/** For a side of a pizza of this size. The settings name each: `ingredientExtraLargePremiumPrice`. */
export const getCurrentDelta = (
  settings: Partial<CoreSettings>,
  size: string | null | undefined,
  side: Side = sides.ALL,
): Delta => {
  const name = (size ?? '').replace(/(^|_)([a-z])/g, (_, __, letter: string) => letter.toUpperCase());
  const priceOf = (kind: string) => {
    const price: unknown = Reflect.get(settings, `ingredient${name}${kind}Price`);
    return typeof price === 'number' ? calculateIngredientPrice(price, side) : undefined;
  };
  return { delta: priceOf(''), premiumDelta: priceOf('Premium') };
};

/** What an ingredient adds to the price. Only premium ones do so from the first on. */
export const calculateDelta = (
  { delta, premiumDelta }: Delta,
  ingredient: CatalogueIngredient,
  isFree: boolean,
  isUsedUp: boolean,
) => {
  if (isFree) return undefined;
  if (isPremium(ingredient)) return premiumDelta;
  return isUsedUp ? delta : undefined;
};
