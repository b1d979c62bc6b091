/*
 * Combines a cart with its calculated prices into the lines of an order. orderLines walks through
 * both lists in step, so priced.items must have the order of cart.items, and sorts the results
 * into products, offers and gift cards. What was paid comes from the priced line, while a
 * product's changes, halves and side come from the cart line.
 */
import {
  type GiftCardLine,
  type Half,
  isGiftCardLine,
  isOfferLine,
  type ProductLine,
} from '../../wire/cartLines';
import type { Cart } from '../../wire/carts';
import type { OrderGiftCardItem, OrderItem, OrderOfferItem } from '../../wire/orders';
import type {
  PricedCart,
  PricedGroupProduct,
  PricedOfferLine,
  PricedProductLine,
} from '../../wire/pricedCarts';
import type { Country } from '../../wire/sets';
import { doughName } from '../data/doughNames';

interface OrderLines {
  items: OrderItem[];
  offer_items: OrderOfferItem[];
  gift_card_items: OrderGiftCardItem[];
}

/**
 * A product with both size and crust is named after its dough for the country; others keep the
 * variant name from pricing.
 */
const variantName = (
  { variant_name, size, crust }: Pick<PricedGroupProduct, 'variant_name' | 'size' | 'crust'>,
  country: Country,
) => (size && crust ? doughName(country, size, crust) : variant_name);

/** Returns a half of a pizza for an order. It always has a list of changes, even an empty one. */
const half = ({ ingredients = [], ...pizza }: Half) => ({ ...pizza, ingredients });

/**
 * `price` is the total of the line, not of one unit: two wings that cost 9980 together have
 * quantity 2 and price 9980.
 */
const productItem = (
  id: number,
  { ingredients, halves, side }: ProductLine,
  priced: PricedProductLine,
  country: Country,
): OrderItem => ({
  id,
  menuable_type: priced.menuable_type,
  menuable_id: priced.menuable_id,
  product_menuable_id: priced.product_menuable_id,
  name: priced.name,
  variant_name: variantName(priced, country),
  category: priced.category,
  size: priced.size,
  crust: priced.crust,
  quantity: priced.quantity,
  price: priced.total,
  points_spent: priced.points_spent,
  pictures: priced.pictures,
  ingredients,
  halves: halves && { left: half(halves.left), right: half(halves.right) },
  side,
});

/**
 * The amounts of the single products are dropped, since the offer is paid as a whole. A product
 * with a size gets a list of changes even if nothing was changed.
 */
const offerItem = (id: number, priced: PricedOfferLine, country: Country): OrderOfferItem => ({
  id,
  offer_id: priced.offer_id,
  offer_type: priced.offer_type,
  name: priced.name,
  description: priced.group_products
    .map(({ name, variant_name }) => [name, variant_name].filter(Boolean).join(' '))
    .join(', '),
  quantity: priced.quantity,
  price: priced.total,
  pictures: priced.pictures,
  group_products: priced.group_products.map(({ subtotal, total, quantity, description, ...product }) => ({
    ...product,
    variant_name: variantName(product, country),
    ingredients: product.ingredients ?? (product.size && []),
  })),
});

const giftCardItem = (id: number, line: GiftCardLine, price: number): OrderGiftCardItem => ({
  id,
  name: line.name,
  amount: line.amount,
  price,
  message: line.message,
  receiver: line.receiver,
});

/** Returns the ordered lines with everything that is needed to order them again. */
export function orderLines({ items }: Cart, priced: PricedCart, country: Country): OrderLines {
  const lines: OrderLines = { items: [], offer_items: [], gift_card_items: [] };
  for (const [index, line] of items.entries()) {
    const answer = priced.items[index];
    // Numbers follow the place in the cart and run across the three lists: a pizza, a gift card
    // and an offer get 1, 2 and 3, each in its own list. A line without a price is skipped, but
    // its number isn't reused.
    const id = index + 1;
    if (!answer) continue;
    if (isGiftCardLine(line)) lines.gift_card_items.push(giftCardItem(id, line, answer.total));
    else if (isOfferLine(line) && 'offer_id' in answer)
      lines.offer_items.push(offerItem(id, answer, country));
    else if (!isOfferLine(line) && 'menuable_id' in answer) {
      lines.items.push(productItem(id, line, answer, country));
    }
  }
  return lines;
}
