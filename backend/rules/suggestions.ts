/*
 * Looks for ways in which the customer could pay less or get more out of the cart. Except for the
 * special price beside a product, the suggestions come from trial: matches between offers and the
 * cart are turned into new carts, those are priced in full, and the result is compared with the
 * price of the present cart. Trial carts that are refused simply drop out. `optimize` carries out
 * what it finds, whereas the other exported functions only describe it.
 */
import type { ProductLine } from '../../wire/cartLines';
import type { Cart } from '../../wire/carts';
import type { PricedCart } from '../../wire/pricedCarts';
import type {
  MatchingItem,
  OfferCompletion,
  OptimizedCart,
  RuleOffer,
  SuggestedPromotion,
} from '../../wire/suggestions';
import { Refusal } from '../core/refusal';
import type { CartRule, Menu, OfferStep } from '../data/types';
import { complete, fold, type Match, matchesOf } from './folding';
import { findSellable } from './menu';
import { roundMoney } from './money';
import { choicesOf } from './offerDetails';
import { priceCart } from './pricing';
import { menuFacts } from './productLine';
import type { PricingTerms } from './terms';

/**
 * An offer applied to a trial cart. The saving is the total of the cart before minus the total
 * after.
 */
interface Folded {
  match: Match;
  cart: Cart;
  saving: number;
}

/**
 * Returns the cart's price, or undefined if it can't be sold. Its coupon may require a pizza that is now in an offer.
 */
function priceIfSold(cart: Cart, terms: PricingTerms): PricedCart | undefined {
  try {
    return priceCart(cart, terms);
  } catch (error) {
    // Only a refusal means that the cart can't be sold. Other errors are passed on, or a failure
    // in the pricing would look like an offer that doesn't fit.
    if (error instanceof Refusal) return undefined;
    throw error;
  }
}

/**
 * Returns the offers that make the cart cheaper, the best first. The gift card is ignored, because it would hide what
 * an offer saves.
 */
function foldsOf(cart: Cart, { giftCard, ...terms }: PricingTerms, matches: readonly Match[]): Folded[] {
  // The present cart is priced without a safety net: if it is refused itself, the caller gets the
  // refusal.
  const { total } = priceCart(cart, terms);
  return matches
    .filter(({ missing }) => missing.length === 0)
    .flatMap(match => {
      // Each match is folded into the same starting cart. The savings are therefore alternatives
      // and must not be added up.
      const folded = fold(cart, match);
      const priced = priceIfSold(folded, terms);
      if (!priced) return [];
      return { match, cart: folded, saving: roundMoney(total - priced.total, terms.facts.decimals) };
    })
    .filter(({ saving }) => saving > 0)
    .sort((a, b) => b.saving - a.saving);
}

const nothingFound = (priced: PricedCart): OptimizedCart => ({ ...priced, optimized_items: [] });

/** Moves lines into offers for as long as that saves money. */
export function optimize(cart: Cart, terms: PricingTerms): OptimizedCart {
  // Each round applies the offer that saves the most and then searches the resulting cart again.
  // It comes to an end because every fold kept by `foldsOf` lowers the total. The gift card is
  // left out only of the comparison: the price returned at the end includes it.
  const [found] = foldsOf(cart, terms, matchesOf(terms.menu, cart, terms.shopper.level));
  if (!found) return nothingFound(priceCart(cart, terms));
  const rest = optimize(found.cart, terms);
  const folded = found.match.used.map(({ line: { menuable_type, menuable_id } }) => {
    const variant = terms.menu.variantsById.get(menuable_id);
    const isOption = menuable_type === 'ComplementVariant';
    return { menuable_id, menuable_type, variant_name: isOption ? (variant?.name ?? '') : '' };
  });
  // The price and lines come from the last round, while the list of moved products grows from
  // round to round, the first round's at the front.
  return { ...rest, optimized_items: [...folded, ...(rest.optimized_items ?? [])] };
}

/** Lists the menu's promotions that would each save money. */
export function promotionsFor(cart: Cart, terms: PricingTerms): SuggestedPromotion[] {
  const matches = matchesOf(terms.menu, cart, terms.shopper.level, () => true);
  // The price in cents is rounded because the multiplication isn't exact: 19.99 * 100 gives
  // 1998.9999999999998.
  return foldsOf(cart, terms, matches).map(({ match: { offer, used }, saving }) => ({
    id: offer.id,
    offer_type: offer.offer_type,
    name: offer.name,
    saving,
    discount: 0,
    price: { cents: Math.round(offer.price * 100) },
    matched_items: used.map(({ step, choice: { menuable_type, menuable_id, delta } }) => ({
      menuable_type,
      menuable_id,
      offer_group_id: step.id,
      delta,
    })),
  }));
}

const matchingItem = ({
  menuable_type,
  menuable_id,
  ingredients,
  halves,
  side,
}: ProductLine): MatchingItem => ({
  menuable_type,
  menuable_id,
  ingredients,
  halves,
  side,
});

/**
 * An empty variant name becomes null in `dropdown_text` but stays an empty string in
 * `variant_name`.
 */
const completionGroup = (step: OfferStep, menu: Menu) => ({
  id: step.id,
  product_offer_groups: choicesOf(step, menu).map(
    ({ offer_group_id, menuable_type, menuable_id, menuable: { name, variant_name = '', size, crust } }) => ({
      offer_group_id,
      menuable_type,
      menuable_id,
      menuable: { name, dropdown_text: variant_name || null, variant_name, size, crust },
    }),
  ),
});

/** Lists the offers for which the cart lacks one product, the cheapest to complete first. */
export function completionsOf(cart: Cart, terms: PricingTerms): OfferCompletion[] {
  // Subtotals are compared here, not totals.
  const { subtotal } = priceCart(cart, terms);
  return matchesOf(terms.menu, cart, terms.shopper.level)
    .flatMap((match): OfferCompletion[] => {
      const [step, ...others] = match.missing;
      // At least one product of the cart must already belong to the offer. Otherwise any offer
      // with a single step would be suggested for any cart.
      if (!step || others.length > 0 || match.used.length === 0) return [];
      // The list is copied first, because `sort` works in place and would reorder the step's own
      // choices.
      const choices = [...step.choices].sort((a, b) => a.delta - b.delta);
      const [cheapest] = choices;
      if (!cheapest) return [];
      // The missing product is filled in with the choice that has the lowest surcharge. If the
      // subtotal rises from 8000 to 11500, the remaining price is 3500.
      const completed = priceIfSold(complete(cart, match, step, cheapest), terms);
      if (!completed) return [];
      return [
        {
          offer: {
            id: match.offer.id,
            groups: match.offer.steps.map(one => completionGroup(one, terms.menu)),
          },
          used_groups: match.used.map(use => ({
            offer_group: { id: use.step.id },
            matching_items: [matchingItem(use.line)],
          })),
          remaining_group: {
            group: { id: step.id },
            matching_items: choices.map(({ menuable_type, menuable_id }) => ({ menuable_type, menuable_id })),
          },
          remaining_price: roundMoney(completed.subtotal - subtotal, terms.facts.decimals),
        },
      ];
    })
    .sort((a, b) => a.remaining_price - b.remaining_price);
}

/** Returns a product with a special price beside one in the cart, unless the customer has already taken it. */
export function ruleFor({ items }: Cart, { menu }: PricingTerms): RuleOffer | undefined {
  // The required product must be a line of its own, which is also what `rulePrice` demands when
  // the rule is used. A line that already carries the rule's id rules it out.
  const holds = ({ id, requires }: CartRule) =>
    items.some(line => 'menuable_id' in line && line.menuable_id === requires) &&
    !items.some(line => 'rule_id' in line && line.rule_id === id);
  for (const rule of menu.rules.filter(holds)) {
    const found = findSellable(menu, rule);
    // A rule whose product can't be found is passed over, and the next one in the menu's order
    // gets its turn.
    if (!found) continue;
    const { name, dropdown_text } = found.product;
    const option = menuFacts(found).variant_name || dropdown_text;
    return {
      id: rule.id,
      ruleable_id: rule.menuable_id,
      ruleable_type: rule.menuable_type,
      ruleable: { name, dropdown_text: option },
      product: option ? `${name} ${option}` : name,
      price: rule.price,
      original_price: (found.variant ?? found.product).price,
    };
  }
  return undefined;
}
