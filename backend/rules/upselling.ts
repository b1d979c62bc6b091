/*
 * Proposes one step up for a pizza and what it would cost on top. Products on their own and
 * products in an offer share the same search and differ in two things: which variants are
 * candidates, and how a pizza is priced. The price function must include the extras, since these
 * may cost more on a larger pizza.
 */
import type { OfferLine } from '../../wire/cartLines';
import type { PricedOfferLine, UpsellingVariant } from '../../wire/pricedCarts';
import { type Size, sizes } from '../../wire/sets';
import type { Offer, Variant } from '../data/types';
import { priceOfExtrasInOffer } from './extras';
import { findSellable, type Sellable } from './menu';
import { roundMoney } from './money';
import type { PricingTerms } from './terms';

type Pizza = Variant & { size: Size };

/**
 * Having a size is what makes a variant a pizza here.
 */
const isPizza = (variant: Variant | undefined): variant is Pizza => variant?.size !== undefined;

/**
 * Returns the next better pizza: with a stuffed crust in the same size, or else the next larger size with the same
 * crust.
 */
function betterPizza(current: Pizza, candidates: readonly Variant[]): Pizza | undefined {
  const offered = candidates.filter(isPizza).filter(({ hidden }) => !hidden);
  const stuffed = offered.find(({ size, crust }) => size === current.size && crust === 'stuffed');
  // A pizza that already has a stuffed crust can only grow in size.
  if (stuffed && current.crust !== 'stuffed') return stuffed;
  // This relies on `sizes` running from small to large. A size that isn't offered with the same
  // crust is skipped in favour of the one after it, and the largest size yields undefined.
  return sizes
    .slice(sizes.indexOf(current.size) + 1)
    .flatMap(bigger => offered.find(({ size, crust }) => size === bigger && crust === current.crust) ?? [])
    .at(0);
}

/** Proposes a better pizza. `priceOf` returns a pizza's price including its extras. */
function upselling(
  current: Variant | undefined,
  candidates: readonly Variant[],
  priceOf: (pizza: Pizza) => number,
  { facts }: PricingTerms,
): UpsellingVariant | undefined {
  const better = isPizza(current) ? betterPizza(current, candidates) : undefined;
  if (!isPizza(current) || !better?.crust) return undefined;
  // If the better pizza costs 12000 with 1500 for extras, and the current one 9000 with 1000, the
  // difference is 13500 - 10000 = 3500.
  const delta_price = roundMoney(priceOf(better) - priceOf(current), facts.decimals);
  return {
    delta_price,
    menuable_id: better.id,
    ...(better.size === current.size ? { crust: better.crust } : { size: better.size }),
  };
}

export const upsellingOfProduct = (
  { product, variant }: Sellable,
  priceOf: (pizza: Variant) => number,
  terms: PricingTerms,
) => upselling(variant, product.variants ?? [], priceOf, terms);

/** Finds the first pizza of the offer that can be upgraded. */
export function upsellingOfOffer(
  line: OfferLine,
  offer: Offer,
  terms: PricingTerms,
): PricedOfferLine['upselling_variant'] {
  for (const chosen of line.group_products) {
    const choices = offer.steps.find(({ id }) => id === chosen.offer_group_id)?.choices ?? [];
    const current = findSellable(terms.menu, chosen)?.variant;
    // A step may offer several pizzas, but the upgrade must remain the same product.
    const candidates = choices
      .flatMap(choice => findSellable(terms.menu, choice)?.variant ?? [])
      .filter(({ product_id }) => product_id === current?.product_id);
    // Within an offer, a pizza's price is only the surcharge of its choice. The offer's base price
    // is the same on both sides and would cancel out.
    const deltaOf = (pizza: Pizza) => choices.find(({ menuable_id }) => menuable_id === pizza.id)?.delta ?? 0;
    const better = upselling(
      current,
      candidates,
      pizza => deltaOf(pizza) + priceOfExtrasInOffer(chosen, pizza.size, offer.free_extras, terms),
      terms,
    );
    if (better) {
      const { menuable_id, offer_group_id } = chosen;
      return { ...better, offer_group_id, group_product: { menuable_id, offer_group_id } };
    }
  }
  return undefined;
}
