/**
 * What a cart costs. Pure: all that the price depends on comes in as `terms`.
 *
 *   const priced = priceCart(cart, terms);   // the answer of POST /shopping_carts/prices
 *   priced.total                             // to pay, without tip
 *
 * `quote(scene, cart, user)` in ../api/carts/quote gathers the terms: the store's menu, the code and the
 * customer. A cart that can't be sold as it is throws a refusal.
 */

import { type GiftCardLine, isGiftCardLine, isOfferLine } from '../../wire/cartLines';
import type { Cart } from '../../wire/carts';
import type { PricedCart, PricedGiftCardLine, PricedLine } from '../../wire/pricedCarts';
import { refuseField } from '../core/refusal';
import { appliedCoupon, couponDiscount } from './coupons';
import { percentOf, roundMoney } from './money';
import { priceOfferLine } from './offerLine';
import { priceProductLine } from './productLine';
import { requireSold } from './sellableLines';
import type { PricingTerms } from './terms';

function priceGiftCard({ name, amount }: GiftCardLine, { settings }: PricingTerms): PricedGiftCardLine {
  const option = settings.gift_cards_amounts.find(({ showing_price }) => Number(showing_price) === amount);
  if (!option) return refuseField(`amount: no gift card of ${amount} is sold`);
  const price = Number(option.selling_price);
  return {
    name,
    price,
    subtotal: price,
    discount: 0,
    total: price,
    points_spent: 0,
    loyalty_multiplier: 1,
    applied_promos: [],
  };
}

/** Takes the level's discount for extra products off one unit of each, in the first line that has it. */
function withFreeExtras(lines: readonly PricedLine[], { shopper, facts }: PricingTerms): PricedLine[] {
  const gifts = shopper.benefits.filter(({ category }) => category === 'extra');
  const firstOf = (id: number) =>
    lines.findIndex(
      line => 'product_menuable_id' in line && line.product_menuable_id === id && line.total > 0,
    );
  return lines.map((line, index) => {
    const gift = gifts.find(({ products }) => products.some(({ id }) => firstOf(id) === index));
    if (!gift || !('quantity' in line)) return line;
    const off = percentOf(line.price, gift.discount, facts.decimals);
    const total = roundMoney(line.total - off, facts.decimals);
    return {
      ...line,
      price: roundMoney(total / line.quantity, facts.decimals),
      discount: roundMoney(line.discount + off, facts.decimals),
      total,
    };
  });
}

function deliveryPrice(cart: Cart, subtotal: number, { facts, settings, shopper, coupon }: PricingTerms) {
  const isFree =
    cart.dispatch_method === 'in_store' ||
    cart.items.every(isGiftCardLine) ||
    subtotal >= settings.minimum_value_for_free_delivery ||
    coupon?.free_delivery ||
    shopper.benefits.some(({ category }) => category === 'delivery');
  return isFree ? 0 : facts.delivery;
}

/** The price of a cart from which the last line was removed. */
const emptyCart = (currency: string): PricedCart => ({
  items: [],
  applied_promos: [],
  applied_taxes: [],
  subtotal: 0,
  discount: 0,
  delivery: 0,
  total: 0,
  points_spent: 0,
  currency,
});

export function priceCart(cart: Cart, terms: PricingTerms): PricedCart {
  const { facts, shopper, coupon, giftCard } = terms;
  if (cart.items.length === 0) return emptyCart(facts.currency);
  requireSold(cart, terms);
  const items = withFreeExtras(
    cart.items.map(line => {
      if (isGiftCardLine(line)) return priceGiftCard(line, terms);
      return isOfferLine(line) ? priceOfferLine(line, terms) : priceProductLine(line, cart, terms);
    }),
    terms,
  );

  const points_spent = items.reduce((sum, line) => sum + line.points_spent, 0);
  if (points_spent > shopper.points)
    refuseField(`with_loyalty: the customer has ${shopper.points} points`, 422);

  const money = (amount: number) => roundMoney(amount, facts.decimals);
  const subtotal = money(items.reduce((sum, line) => sum + line.total, 0));
  const discount = coupon ? couponDiscount(coupon, items, terms) : 0;
  const rest = subtotal - discount;
  const applied_taxes = (facts.tax ? [facts.tax] : []).map(tax => ({
    ...tax,
    charge: percentOf(rest, tax.value, facts.decimals),
  }));
  const delivery = deliveryPrice(cart, subtotal, terms);
  const due = applied_taxes.reduce((sum, { charge }) => sum + charge, rest + delivery);

  return {
    items,
    applied_promos: coupon ? [appliedCoupon(coupon, discount)] : [],
    applied_taxes,
    subtotal,
    discount,
    delivery,
    total: money(Math.max(0, due - (giftCard?.amount ?? 0))),
    points_spent,
    currency: facts.currency,
    gift_card: giftCard && { code: giftCard.code, amount: giftCard.amount },
  };
}
