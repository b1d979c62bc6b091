import type { Cart } from '../../wire/carts';
import type { PricedCart } from '../../wire/pricedCarts';
import type { Order } from '../state/orders';
import { roundMoney } from './money';
import type { PricingTerms } from './terms';
import { isDigital } from './way';

type Bill = Pick<
  Order,
  | 'total_price'
  | 'total_price_currency'
  | 'delivery'
  | 'taxes'
  | 'points_spent'
  | 'points_gained'
  | 'coupon'
  | 'gift_card'
  | 'bound_to'
>;

const sum = (amounts: readonly number[]) => amounts.reduce((total, amount) => total + amount, 0);

/**
 * Calculates the points for an order. If some products count several times, only the products count, less the coupon's
 * discount.
 */
function pointsFor({ items, discount }: PricedCart, total: number, factor: number) {
  const products = items.filter(line => 'quantity' in line);
  const counted = products.some(({ loyalty_multiplier }) => loyalty_multiplier > 1)
    ? sum(products.map(line => line.total * line.loyalty_multiplier)) - discount
    : total;
  // The tiny addition corrects whole numbers that are slightly too small as binary fractions.
  return Math.max(0, Math.floor(counted * factor + 1e-6));
}

/** Calculates the amounts of an order. Gift cards that are ordered alone have no taxes. */
export function billOf(
  cart: Cart,
  priced: PricedCart,
  { facts, settings, coupon, giftCard }: PricingTerms,
): Bill {
  const money = (amount: number) => roundMoney(amount, facts.decimals);
  const taxes = isDigital(cart) ? [] : priced.applied_taxes;
  const due = priced.subtotal - priced.discount + priced.delivery + sum(taxes.map(({ charge }) => charge));
  const total_price = money(Math.max(0, due - (giftCard?.amount ?? 0)));
  return {
    total_price,
    total_price_currency: priced.currency,
    delivery: priced.delivery,
    taxes,
    points_spent: priced.points_spent,
    points_gained: pointsFor(priced, total_price, settings.points_convert_factor),
    coupon: coupon
      ? {
          code: coupon.code,
          kind: coupon.kind,
          value: priced.discount,
          category: coupon.pizza_size !== undefined,
          discount: String(coupon.discount),
        }
      : null,
    gift_card: giftCard ? { code: giftCard.code, amount: money(due - total_price) } : null,
    bound_to: coupon?.payment_method ?? null,
  };
}
