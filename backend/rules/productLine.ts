/*
 * Prices one product line of a cart. `priceProductLine` finds the product on the menu and picks
 * one of three ways to price a unit: for points, by a rule, or the ordinary way. Each way yields
 * the unit price before and after discounts, and the line's total, subtotal and discount are
 * worked out from that pair alone. The ordinary way is used a second time to price the better
 * pizza that may be proposed beside the line.
 */
import type { ProductLine } from '../../wire/cartLines';
import type { Cart } from '../../wire/carts';
import type { PricedProductLine } from '../../wire/pricedCarts';
import { refuse, refuseField } from '../core/refusal';
import type { Variant } from '../data/types';
import { priceOfExtras } from './extras';
import { findSellable, type Sellable } from './menu';
import { percentOf, roundMoney } from './money';
import { productPictures } from './pictures';
import type { PricingTerms } from './terms';
import { upsellingOfProduct } from './upselling';

/** The price of one unit, before and after the line's discounts. */
interface UnitPrice {
  before: number;
  after: number;
}

/** Returns the percentage that the customer's level takes off this pizza. */
function levelDiscount({ product, variant }: Sellable, { shopper }: PricingTerms) {
  // A benefit without a size holds for all sizes of the pizza.
  const discounts = shopper.benefits
    .filter(({ category, products }) => category === 'pizza' && products.some(({ id }) => id === product.id))
    .filter(({ pizza_size }) => !pizza_size || pizza_size === variant?.size)
    .map(({ discount }) => discount);
  // Benefits don't add up: with 10 and 20 per cent the customer gets 20. The 0 covers the empty
  // list, for which `Math.max` would return -Infinity.
  return Math.max(0, ...discounts);
}

const extrasOf = (line: ProductLine, { product, variant }: Sellable, terms: PricingTerms) =>
  variant?.size ? priceOfExtras(line, variant.size, product.free_extras, terms) : 0;

/** Returns the price of a product that is paid with points. Only its extras cost money. */
function rewardPrice(line: ProductLine, found: Sellable, terms: PricingTerms): UnitPrice {
  // The same amount stands on both sides, so the line shows no discount.
  const extras = extrasOf(line, found, terms);
  return { before: extras, after: extras };
}

function unitPrice(line: ProductLine, found: Sellable, terms: PricingTerms): UnitPrice {
  const { product, variant } = found;
  const { price, initial_price } = variant ?? product;
  const extras = extrasOf(line, found, terms);
  // The percentage is taken from the product's price without its extras. With a price of 10000,
  // extras of 1000 and a level discount of 10 per cent, a unit costs 10000 - 1000 + 1000 = 10000.
  const benefit = percentOf(price, levelDiscount(found, terms), terms.facts.decimals);
  return { before: initial_price + extras, after: price - benefit + extras };
}

function rulePrice(
  line: ProductLine,
  id: number,
  found: Sellable,
  cart: Cart,
  { menu }: PricingTerms,
): UnitPrice {
  // The id alone isn't enough: the rule must also be about this line's product.
  const rule = menu.rules.find(one => one.id === id && one.menuable_id === line.menuable_id);
  if (!rule) return refuseField(`rule_id: ${id} says nothing of ${found.product.name}`);
  // Only lines of their own count here. A required product that sits inside an offer doesn't
  // fulfil the rule.
  const holds = cart.items.some(other => 'menuable_id' in other && other.menuable_id === rule.requires);
  if (!holds) refuse(422, 1072, 'RULE_NOT_COMPLETED');
  return { before: (found.variant ?? found.product).initial_price, after: rule.price };
}

function pointsFor(line: ProductLine, { redeemables }: PricingTerms) {
  const redeemable = redeemables.find(
    one => one.menuable_type === line.menuable_type && one.menuable_id === line.menuable_id,
  );
  if (!redeemable) return refuseField(`menuable_id: ${line.menuable_id} can't be had for points`, 422);
  return redeemable.points * line.quantity;
}

const optionName = (variant: Variant | undefined) =>
  variant?.menuable_type === 'ComplementVariant' ? variant.name : '';

/** Returns the fields of a product that cart lines and the products of an offer have in common. */
export const menuFacts = ({ product, variant }: Sellable) => ({
  product_menuable_id: product.id,
  variant_name: optionName(variant),
  category: product.category,
  size: variant?.size,
  crust: variant?.crust,
});

/**
 * Points take precedence over a rule if a line has both.
 */
export function priceProductLine(line: ProductLine, cart: Cart, terms: PricingTerms): PricedProductLine {
  const found = findSellable(terms.menu, line) ?? refuseField(`menuable_id: unknown ${line.menuable_id}`);
  const { decimals } = terms.facts;
  const { before, after } = line.with_loyalty
    ? rewardPrice(line, found, terms)
    : line.rule_id
      ? rulePrice(line, line.rule_id, found, cart, terms)
      : unitPrice(line, found, terms);
  // The unit price is rounded before it is multiplied, so that the total agrees with the price
  // shown. At two decimals, three units at 3.336 cost 3 × 3.34 = 10.02, not 10.01.
  const price = roundMoney(after, decimals);
  const total = roundMoney(price * line.quantity, decimals);
  const subtotal = roundMoney(roundMoney(before, decimals) * line.quantity, decimals);
  // A better pizza is proposed only for lines at the ordinary price and without halves, because
  // its price comes from `unitPrice`.
  const isPlain = !line.with_loyalty && !line.rule_id && !line.halves;

  return {
    menuable_type: line.menuable_type,
    menuable_id: line.menuable_id,
    name: found.product.name,
    description: '',
    ...menuFacts(found),
    quantity: line.quantity,
    price,
    subtotal,
    discount: roundMoney(subtotal - total, decimals),
    total,
    points_spent: line.with_loyalty ? pointsFor(line, terms) : 0,
    loyalty_multiplier: found.product.loyalty_multiplier,
    applied_promos: line.rule_id ? [{ type: 'Rule', id: line.rule_id }] : [],
    rule_id: line.rule_id ? null : undefined,
    pictures: productPictures(found.product),
    upselling_variant: isPlain
      ? upsellingOfProduct(found, variant => unitPrice(line, { ...found, variant }, terms).after, terms)
      : undefined,
  };
}
