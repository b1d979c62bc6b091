import { ITEM_CATEGORY } from '@constants/analytics';
import { isMakeYourPizzaCategory, isPizza } from '@constants/products';
import {
  type CartLine,
  type GiftCardLine,
  isGiftCardLine,
  isOfferLine,
  isProductLine,
  type OfferLine,
  type ProductLine,
} from '@services/models/cart';
import type { Order } from '@services/models/order';

export const BRAND = 'KZ';

type Variant = Pick<ProductLine, 'menuableType' | 'variantName' | 'crust' | 'size'>;

export const getItemVariant = ({ menuableType, variantName, crust, size }: Variant) =>
  isPizza(menuableType) ? `${size}-${crust}` : variantName;

const categoryOf = ({ category, halves }: ProductLine) => {
  if (halves) return ITEM_CATEGORY.PIZZA_BY_HALVES;
  return isMakeYourPizzaCategory(category) ? ITEM_CATEGORY.BYOP : category;
};

const giftCardItem = ({ giftCardId, name, typeProduct, amount }: GiftCardLine) => ({
  item_id: String(giftCardId),
  item_name: name,
  item_brand: BRAND,
  item_category: 'giftcard',
  item_category2: typeProduct,
  item_variant: `gift-${amount}`,
  price: amount,
  quantity: 1,
});

const foodItem = (line: ProductLine | OfferLine) => ({
  item_id: String(isOfferLine(line) ? line.offerId : line.menuableId),
  item_name: line.name,
  item_brand: BRAND,
  item_category: isOfferLine(line) ? ITEM_CATEGORY.OFFER : categoryOf(line),
  item_category2: line.typeProduct,
  item_variant: isOfferLine(line) ? line.name : getItemVariant(line),
  price: line.total,
  quantity: line.quantity,
});

/** Converts a cart line to an item of shop analytics. Its price is that of the whole line. */
export const analyticsItem = (line: CartLine) => (isGiftCardLine(line) ? giftCardItem(line) : foodItem(line));

/** Lists the lines of an order, with data that only the cart has. */
export const orderItems = (cartLines: readonly CartLine[], order: Order) => {
  const giftCards = cartLines.filter(isGiftCardLine);
  return order.items.map(line => {
    if (isGiftCardLine(line)) return giftCardItem({ ...giftCards.shift(), ...line });
    const inCart = isOfferLine(line)
      ? cartLines.filter(isOfferLine).find(({ offerId }) => offerId === line.offerId)
      : cartLines.filter(isProductLine).find(({ menuableId }) => menuableId === line.menuableId);
    return foodItem({ ...inCart, ...line });
  });
};

/** Finds the line that was added to the cart, or whose quantity was raised. */
export const addedProduct = (lines: readonly CartLine[], before: readonly CartLine[]) => {
  if (lines.length > before.length) return lines.at(-1);
  if (lines.length < before.length) return undefined;
  return lines.find(({ quantity }, index) => quantity > (before[index]?.quantity ?? 0));
};
