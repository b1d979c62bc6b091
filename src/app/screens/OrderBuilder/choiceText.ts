import { isMakeYourPizzaCategory } from '@constants/products';
import { changesText } from '@services/cart/lineTexts';
import type { GroupProduct } from '@services/models/cart';
import { type OfferProduct, versionText } from '@services/offer/steps';
import { strings } from './strings';

/** Describes a chosen product: its sauce, or its variant and changes. */
export const choiceText = (product: OfferProduct, { side, ingredients = [] }: GroupProduct) => {
  if (side?.name) return `${strings.SAUCE()} ${side.name}`;
  const isOwn = isMakeYourPizzaCategory(product.menuable.category);
  return [versionText(product), isOwn ? '' : changesText(ingredients)].filter(Boolean).join('. ');
};
