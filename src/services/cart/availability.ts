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
import { getOfferIds } from '../offer/promotionVariants';

type Sold = Pick<Composition, 'menuableId' | 'menuableType' | 'side'>;

/** What a variant is one of. */
const baseType = (variantType: string) =>
  variantType === productTypes.PIZZA_VARIANT ? productTypes.PIZZA : productTypes.COMPLEMENT;

const withSelected = (entry: MenuEntry, menuableId: number | undefined): MenuEntry[] => {
  const variant = entry.variants?.find(each => each.menuableId === menuableId);
  return variant ? [{ ...entry, selectedVariantId: variant.id }] : [];
};

const findEntryByVariant = (menu: readonly MenuEntry[], { menuableId, menuableType }: Sold) =>
  menu
    .filter(entry => entry.menuableType === baseType(menuableType))
    .flatMap(entry => withSelected(entry, menuableId))[0];

/** Pizzas and other products may share an id. */
const isOf =
  ({ menuableId, menuableType }: Sold) =>
  (entry: MenuEntry) =>
    entry.menuableId === menuableId && entry.menuableType === menuableType;

const findEntryBySide = (menu: readonly MenuEntry[], line: Sold) =>
  menu.filter(isOf(line)).flatMap(entry => withSelected(entry, line.side?.menuableId))[0];

/** The menu's entry of what a line holds, showing that very variant; undefined when it is no longer sold. */
export const findMenuEntryForLine = (menu: readonly MenuEntry[], line: Sold): MenuEntry | undefined => {
  if (isVariant(line.menuableType)) return findEntryByVariant(menu, line);
  return line.side ? findEntryBySide(menu, line) : menu.find(isOf(line));
};

type Known = Pick<Catalogue, 'menuList' | 'ingredients' | 'promotions'>;

const hasIngredients = ({ ingredients }: Known, wanted: readonly Ingredient[] = []) =>
  wanted.every(({ id }) => ingredients.some(ingredient => ingredient.id === id));

const hasHalf = (catalogue: Known, half: PizzaHalf) =>
  findMenuEntryForLine(catalogue.menuList, half) !== undefined && hasIngredients(catalogue, half.ingredients);

const linePartsAvailable = (catalogue: Known, { ingredients, halves }: Composition) =>
  hasIngredients(catalogue, ingredients) &&
  (!halves || (hasHalf(catalogue, halves.left) && hasHalf(catalogue, halves.right)));

const hasProduct = (catalogue: Known, product: Composition) =>
  findMenuEntryForLine(catalogue.menuList, product) !== undefined && linePartsAvailable(catalogue, product);

/** Whether a store sells all that the line is made of. */
export const isAvailable = (catalogue: Known, line: CartLine): boolean => {
  if (isGiftCardLine(line)) return true;
  if (!isOfferLine(line)) return hasProduct(catalogue, line);
  const isPromoted = catalogue.promotions.flatMap(getOfferIds).includes(line.offerId);
  return isPromoted && line.groupProducts.every(product => hasProduct(catalogue, product));
};

/** Parts the lines into those that a store sells and those that it doesn't. */
export const validateCartItems = (lines: readonly CartLine[], catalogue: Known) => ({
  cartItems: lines.filter(line => isAvailable(catalogue, line)),
  missingItems: lines.filter(line => !isAvailable(catalogue, line)),
});
