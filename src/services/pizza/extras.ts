import { ingredientCategories } from '@constants/pizzas';
import { type Side, sides } from '@constants/products';
import type { CatalogueIngredient } from '../models/menu';
import type { CoreSettings } from '../models/settings';

/** Whether an ingredient can cost extra. Those that belong to every pizza can't. */
export const isExtra = ({ priceModifier, base }: CatalogueIngredient) => priceModifier && !base;

export const isPremium = ({ category }: CatalogueIngredient) => category === ingredientCategories.PREMIUM;

/** The surcharge for one more ingredient; absent if it isn't known. */
export interface Delta {
  delta?: number;
  premiumDelta?: number;
}

export const isHalfPizza = (side: Side) => side !== sides.ALL;

export const calculateIngredientPrice = (price: number, side: Side) =>
  isHalfPizza(side) ? price / 2 : price;

/**
 * Reads the surcharge for an ingredient from the settings, by size and side. The settings have a value for each, such
 * as `ingredientExtraLargePremiumPrice`.
 */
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

/** Calculates an ingredient's surcharge. Premium ingredients are never free. */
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
