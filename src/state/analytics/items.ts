import { ITEM_CATEGORY } from '@constants/analytics';
import { isMakeYourPizzaCategory, isOffer, isPizza } from '@constants/products';
import type { CartLine } from '@services/models/cart';
import type { Order } from '@services/models/order';

export const BRAND = 'KZ';

type Variant = Pick<CartLine, 'name' | 'variantName' | 'crust' | 'size'>;

export const getItemVariant = ({ name, variantName, crust, size }: Variant, type: string | undefined) => {
  if (isOffer(type)) return name;
  return isPizza(type) ? `${size}-${crust}` : variantName;
};

const categoryOf = ({ category, halves }: CartLine, type: string | undefined) => {
  if (isOffer(type)) return ITEM_CATEGORY.OFFER;
  if (halves) return ITEM_CATEGORY.PIZZA_BY_HALVES;
  return isMakeYourPizzaCategory(category) ? ITEM_CATEGORY.BYOP : category;
};

const idOf = (id: number | undefined) => {
  if (id === undefined) throw new Error('A line without an id can’t be reported');
  return String(id);
};

const giftCardItem = ({ giftCardId, name, typeProduct, amount }: CartLine) => ({
  item_id: idOf(giftCardId),
  item_name: name,
  item_brand: BRAND,
  item_category: 'giftcard',
  item_category2: typeProduct,
  item_variant: `gift-${amount}`,
  price: amount,
  quantity: 1,
});

/** A line of the cart as shop reports know it. Its price is that of the whole line. */
export const analyticsItem = (line: CartLine) => {
  if (line.isGiftCard) return giftCardItem(line);
  const type = line.offerType || line.menuableType;
  return {
    item_id: idOf(line.offerId || line.menuableId),
    item_name: line.name,
    item_brand: BRAND,
    item_category: categoryOf(line, type),
    item_category2: line.typeProduct,
    item_variant: getItemVariant(line, type),
    price: line.total,
    quantity: line.quantity,
  };
};

/** The lines of an order, each with what only its line in the cart tells. */
export const orderItems = (cartLines: readonly CartLine[], order: Order) => {
  const giftCards = cartLines.filter(({ isGiftCard }) => isGiftCard);
  const cartLineOf = ({ offerId, menuableId }: CartLine) => {
    if (offerId) return cartLines.find(line => line.offerId === offerId);
    return menuableId ? cartLines.find(line => line.menuableId === menuableId) : giftCards.shift();
  };
  return order.items.map(line => analyticsItem({ ...cartLineOf(line), ...line }));
};

/** The line that a new pricing of the cart has added, or whose quantity it has raised. */
export const addedProduct = (lines: readonly CartLine[], before: readonly CartLine[]) => {
  if (lines.length > before.length) return lines.at(-1);
  if (lines.length < before.length) return undefined;
  return lines.find(({ quantity }, index) => quantity > (before[index]?.quantity ?? 0));
};
