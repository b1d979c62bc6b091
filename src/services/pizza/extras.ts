import { ingredientCategories } from '@constants/pizzas';
import type { CatalogueIngredient } from '../models/menu';
import type { CoreSettings } from '../models/settings';

/** What belongs to every pizza costs nothing more. */
export const isExtra = ({ priceModifier, base }: CatalogueIngredient) => priceModifier && !base;

export const isPremium = ({ category }: CatalogueIngredient) => category === ingredientCategories.PREMIUM;

/** What one more ingredient costs on a pizza. The settings name each size: `ingredientExtraLargePremiumPrice`. */
export const priceOfExtra = (
  settings: Partial<CoreSettings>,
  size: string | null | undefined,
  ingredient: CatalogueIngredient,
) => {
  const name = (size ?? '').replace(/(^|_)([a-z])/g, (_, __, letter: string) => letter.toUpperCase());
  const price: unknown = Reflect.get(
    settings,
    `ingredient${name}${isPremium(ingredient) ? 'Premium' : ''}Price`,
  );
  return typeof price === 'number' ? price : undefined;
};
