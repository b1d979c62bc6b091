import type { DeliveryType } from '@constants/delivery';
import type * as wire from '@wire/cartLines';
import type { CartRequest } from '@wire/carts';
import type { OfferType, SellableType } from '@wire/sets';
import { replaceToDeliveryType } from '../delivery/dispatchTypes';
import {
  type CartComposition,
  type Ingredient,
  isGiftCardLine,
  isOfferLine,
  type NewLine,
  type PizzaHalf,
  type SideProduct,
} from '../models/cart';
import { ruleOf } from './sameLine';

/** The first letters of every gift card's code, in capitals. Any other code is a coupon's. */
const GIFT_CARD_CODE_PREFIX = 'GF';

export const codeIsGiftcard = (code: string) => code.startsWith(GIFT_CARD_CODE_PREFIX);

/** The product's id and type as the backend knows them. The app got both from the backend's menu. */
const menuableOf = ({ menuableId, menuableType }: Pick<CartComposition, 'menuableId' | 'menuableType'>) => ({
  menuable_id: menuableId,
  menuable_type: menuableType as SellableType,
});

const ingredientsOf = (ingredients: readonly Ingredient[] | undefined) =>
  ingredients?.map(({ id, name, action, quantity }) => ({ id, name, action, quantity }));

const halfOf = ({ menuableId, name, ingredients }: PizzaHalf): wire.Half => ({
  menuable_type: 'PizzaVariant',
  menuable_id: menuableId,
  name,
  ingredients: ingredientsOf(ingredients),
});

const sideOf = (side: SideProduct | undefined) => side && { ...menuableOf(side), name: side.name };

const compositionOf = ({ ingredients, halves, side, ...product }: CartComposition & { name: string }) => ({
  ...menuableOf(product),
  name: product.name,
  ingredients: ingredientsOf(ingredients),
  halves: halves && { left: halfOf(halves.left), right: halfOf(halves.right) },
  side: sideOf(side),
});

/** Converts a cart line to the form that the backend expects. */
export const requestLine = (line: NewLine): wire.CartLine => {
  if (isGiftCardLine(line)) {
    const { name, amount, message, buyer, receiver } = line;
    return { name, amount, message, buyer, receiver };
  }
  if (isOfferLine(line)) {
    return {
      offer_id: line.offerId,
      offer_type: line.offerType as OfferType,
      quantity: line.quantity,
      name: line.name,
      group_products: line.groupProducts.map(product => ({
        ...compositionOf(product),
        offer_group_id: product.offerGroupId,
      })),
    };
  }
  return {
    ...compositionOf(line),
    quantity: line.quantity,
    with_loyalty: Boolean(line.withLoyalty),
    rule_id: ruleOf(line.appliedPromos) ?? line.ruleId ?? undefined,
  };
};

/** A text that is equal for lines with equal prices. It serves to compare carts. */
export const signatureOf = (lines: readonly NewLine[]) => JSON.stringify(lines.map(requestLine));

export interface CartToPrice {
  lines: readonly NewLine[];
  storeId: number;
  type: DeliveryType;
  /** The code of a coupon or a gift card. */
  code?: string | null;
}

/** The request body that all calls about a cart share. */
export const buildShoppingCartObject = (
  { lines, storeId, type, code }: CartToPrice,
  codeKey: 'coupon' | 'gift_card' = code && codeIsGiftcard(code) ? 'gift_card' : 'coupon',
): CartRequest => ({
  with_loyalties: lines.some(({ withLoyalty }) => withLoyalty),
  shopping_cart: {
    store_id: storeId,
    dispatch_method: replaceToDeliveryType(type),
    items: lines.map(requestLine),
    ...(code && { [codeKey]: code }),
  },
});

/** Copies the ingredients of the whole pizza to both halves, as the backend expects for a pizza in halves. */
const copiedToHalves = <Line extends CartComposition>({ ingredients, ...line }: Line): Line => {
  const { halves } = line;
  if (!halves || !ingredients) return { ...line, ingredients } as Line;
  const withAll = (half: PizzaHalf) => ({
    ...half,
    ingredients: [...(half.ingredients ?? []), ...ingredients],
  });
  return { ...line, halves: { left: withAll(halves.left), right: withAll(halves.right) } } as Line;
};

const inRequestForm = (line: NewLine): NewLine => {
  if (isGiftCardLine(line)) return line;
  return isOfferLine(line)
    ? { ...line, groupProducts: line.groupProducts.map(copiedToHalves) }
    : copiedToHalves(line);
};

/** Converts the cart's lines to the form in which they are priced and stored. */
export const itemsSerializer = (lines: readonly NewLine[]) => lines.map(inRequestForm);
