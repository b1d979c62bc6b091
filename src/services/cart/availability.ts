import { isVariant, productTypes } from '@constants/products';
import {
  type CartLine,
  type Composition,
  type Ingredient,
  isGiftCardLine,
  isOfferLine,
  type PizzaHalf,
} from '../models/cart';
import type { Catalogue, MenuEntry } from '../models/menu';

type Sold = Pick<Composition, 'menuableId' | 'menuableType' | 'side'>;

const baseType = (type: string) =>
  type === productTypes.PIZZA_VARIANT
    ? productTypes.PIZZA
    : type === productTypes.COMPLEMENT_VARIANT
      ? productTypes.COMPLEMENT
      : type;

/** The menu's entry of what a line holds, showing that very variant; undefined when it is no longer sold. */
export const findEntryOf = (menu: readonly MenuEntry[], line: Sold): MenuEntry | undefined => {
  const type = baseType(line.menuableType);
  if (!isVariant(line.menuableType) && !line.side) {
    return menu.find(entry => entry.menuableType === type && entry.menuableId === line.menuableId);
  }
  const wanted = line.side && !isVariant(line.menuableType) ? line.side.menuableId : line.menuableId;
  for (const entry of menu) {
    const isCandidate = isVariant(line.menuableType)
      ? entry.menuableType === type
      : entry.menuableId === line.menuableId;
    const variant = isCandidate && entry.variants?.find(({ menuableId }) => menuableId === wanted);
    if (variant) return { ...entry, selectedVariantId: variant.id };
  }
  return undefined;
};

type Known = Pick<Catalogue, 'menuList' | 'ingredients' | 'promotions'>;

const hasIngredients = ({ ingredients }: Known, wanted: readonly Ingredient[] = []) =>
  wanted.every(({ id }) => ingredients.some(ingredient => ingredient.id === id));

const hasHalf = (catalogue: Known, half: PizzaHalf) =>
  findEntryOf(catalogue.menuList, half) !== undefined && hasIngredients(catalogue, half.ingredients);

const hasProduct = (catalogue: Known, product: Composition) =>
  findEntryOf(catalogue.menuList, product) !== undefined &&
  hasIngredients(catalogue, product.ingredients) &&
  (!product.halves || (hasHalf(catalogue, product.halves.left) && hasHalf(catalogue, product.halves.right)));

/** Whether a store sells all that the line is made of. */
export const isAvailable = (catalogue: Known, line: CartLine): boolean => {
  if (isGiftCardLine(line)) return true;
  if (!isOfferLine(line)) return hasProduct(catalogue, line);
  const isPromoted = catalogue.promotions.some(
    ({ id, variants }) => id === line.offerId || variants?.some(variant => variant.id === line.offerId),
  );
  return isPromoted && line.groupProducts.every(product => hasProduct(catalogue, product));
};

/** Parts the lines into those that a store sells and those that it doesn't. */
export const validateCartItems = (lines: readonly CartLine[], catalogue: Known) => ({
  cartItems: lines.filter(line => isAvailable(catalogue, line)),
  missingItems: lines.filter(line => !isAvailable(catalogue, line)),
});
