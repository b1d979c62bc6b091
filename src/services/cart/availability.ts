import { isVariant, productTypes } from '@constants/products';
import {
  type CartComposition,
  type CartLine,
  type Ingredient,
  isGiftCardLine,
  isOfferLine,
  type NewLine,
  type PizzaHalf,
} from '../models/cart';
import type { Catalogue, MenuEntry } from '../models/menu';
import { getOfferIds } from '../offer/promotionVariants';

type SoldProduct = Pick<CartComposition, 'menuableId' | 'menuableType' | 'side'>;

/** The product or pizza type to which a variant's type belongs. */
const baseType = (variantType: string) =>
  variantType === productTypes.PIZZA_VARIANT ? productTypes.PIZZA : productTypes.COMPLEMENT;

const withSelected = (entry: MenuEntry, menuableId: number | undefined): MenuEntry[] => {
  const variant = entry.variants?.find(each => each.menuableId === menuableId);
  return variant ? [{ ...entry, selectedVariantId: variant.id }] : [];
};

const findEntryByVariant = (menu: readonly MenuEntry[], { menuableId, menuableType }: SoldProduct) =>
  menu
    .filter(entry => entry.menuableType === baseType(menuableType))
    .flatMap(entry => withSelected(entry, menuableId))[0];

/** Compares types as well as ids, because a pizza and another product may share an id. */
const isEntryOf =
  ({ menuableId, menuableType }: SoldProduct) =>
  (entry: MenuEntry) =>
    entry.menuableId === menuableId && entry.menuableType === menuableType;

const findEntryBySide = (menu: readonly MenuEntry[], line: SoldProduct) =>
  menu.filter(isEntryOf(line)).flatMap(entry => withSelected(entry, line.side?.menuableId))[0];

/**
 * Finds the menu's entry for the product of a cart line, with the line's variant selected. Returns undefined if that is
 * no longer sold.
 */
export const findMenuEntryForLine = (
  menu: readonly MenuEntry[],
  line: SoldProduct,
): MenuEntry | undefined => {
  if (isVariant(line.menuableType)) return findEntryByVariant(menu, line);
  return line.side ? findEntryBySide(menu, line) : menu.find(isEntryOf(line));
};

type SoldByStore = Pick<Catalogue, 'menuList' | 'ingredients' | 'promotions'>;

type NamedProduct = CartComposition & { name: string };

const unavailableIngredients = ({ ingredients }: SoldByStore, wanted: readonly Ingredient[] = []) =>
  wanted.filter(({ id }) => !ingredients.some(ingredient => ingredient.id === id)).map(({ name }) => name);

const unavailableInHalf = (catalogue: SoldByStore, half: PizzaHalf) =>
  findMenuEntryForLine(catalogue.menuList, half)
    ? unavailableIngredients(catalogue, half.ingredients)
    : [half.name];

/**
 * Lists the names of what the store can't sell in one product: some of its ingredients, a half, or the whole product.
 */
export const unavailableInProduct = (catalogue: SoldByStore, product: NamedProduct) => {
  if (!findMenuEntryForLine(catalogue.menuList, product)) return [product.name];
  const { ingredients, halves } = product;
  return [
    ...unavailableIngredients(catalogue, ingredients),
    ...(halves ? [halves.left, halves.right] : []).flatMap(half => unavailableInHalf(catalogue, half)),
  ];
};

/**
 * Lists the names of what the store can't sell in one cart line: ingredients, products of a combo, or the whole line.
 */
export const unavailableInLine = (catalogue: SoldByStore, line: NewLine): string[] => {
  if (isGiftCardLine(line)) return [];
  if (!isOfferLine(line)) return unavailableInProduct(catalogue, line);
  const isPromoted = catalogue.promotions.flatMap(getOfferIds).includes(line.offerId);
  return isPromoted
    ? line.groupProducts.flatMap(product => unavailableInProduct(catalogue, product))
    : [line.name];
};

/** Whether the store sells everything that the line is made of. */
export const isAvailable = (catalogue: SoldByStore, line: NewLine) =>
  unavailableInLine(catalogue, line).length === 0;

/** Splits the lines into those that the store sells and those that it doesn't. */
export const validateCartItems = (lines: readonly CartLine[], catalogue: SoldByStore) => ({
  cartItems: lines.filter(line => isAvailable(catalogue, line)),
  missingItems: lines.filter(line => !isAvailable(catalogue, line)),
});
