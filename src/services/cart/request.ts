import type { DeliveryType } from '@constants/delivery';
import type * as wire from '@wire/cartLines';
import type { CartRequest } from '@wire/carts';
import type { OfferType, SellableType } from '@wire/sets';
import { replaceToDeliveryType } from '../delivery/dispatchTypes';
import {
  type Composition,
  type Ingredient,
  isGiftCardLine,
  isOfferLine,
  type NewLine,
  type PizzaHalf,
  type Side,
} from '../models/cart';
import { ruleOf } from './sameLine';

/** A gift card's code begins so, in capitals; any other is a coupon's. */
const GIFT_CARD_CODE_PREFIX = 'GF';

export const codeIsGiftcard = (code: string) => code.startsWith(GIFT_CARD_CODE_PREFIX);

/** What pizzas and products are called on the wire has come from there. */
const sold = ({ menuableId, menuableType }: Pick<Composition, 'menuableId' | 'menuableType'>) => ({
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

const sideOf = (side: Side | undefined) => side && { ...sold(side), name: side.name };

const compositionOf = ({ ingredients, halves, side, ...product }: Composition & { name: string }) => ({
  ...sold(product),
  name: product.name,
  ingredients: ingredientsOf(ingredients),
  halves: halves && { left: halfOf(halves.left), right: halfOf(halves.right) },
  side: sideOf(side),
});

/** The line as the backend is told of it. */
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

/** The same for lines that are priced alike, whenever they are compared. */
export const signatureOf = (lines: readonly NewLine[]) => JSON.stringify(lines.map(requestLine));

export interface CartToPrice {
  lines: readonly NewLine[];
  storeId: number;
  type: DeliveryType;
  /** Of a coupon or a gift card. */
  code?: string | null;
}

/** What every call about a cart is given. */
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

/** A pizza of two halves carries what goes on all of it in both of them. */
const spread = <Line extends Composition>({ ingredients, ...line }: Line): Line => {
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
  return isOfferLine(line) ? { ...line, groupProducts: line.groupProducts.map(spread) } : spread(line);
};

/** The lines as they are priced and kept. */
export const itemsSerializer = (lines: readonly NewLine[]) => lines.map(inRequestForm);
