/*
 * Prices one offer line of a cart. priceOfferLine finds the offer on the menu, refuses a shopper
 * of too low a level or two products of one group, and then has priceChoice price the chosen
 * products one by one. A chosen product keeps its own menu price as subtotal, while its total adds
 * the surcharge of the choice and the paid extras. The offer's price therefore grows by the
 * differences between total and subtotal, not by the products' prices.
 */
import type { GroupProduct, IngredientChange, OfferLine } from '../../wire/cartLines';
import type { PricedGroupProduct, PricedOfferLine } from '../../wire/pricedCarts';
import { refuseField } from '../core/refusal';
import type { Offer } from '../data/types';
import { extrasInOffer, priceOfExtrasInOffer } from './extras';
import { findSellable } from './menu';
import { roundMoney } from './money';
import { picturesOf } from './pictures';
import { menuFacts } from './productLine';
import type { PricingTerms } from './terms';
import { upsellingOfOffer } from './upselling';

/** Refuses changes to a pizza that the offer doesn't allow. */
function requireAllowedChanges(chosen: GroupProduct, offer: Offer, terms: PricingTerms) {
  const halves = chosen.halves ? [chosen.halves.left, chosen.halves.right] : [];
  // Changes to the halves count as well as those to the whole pizza, so a locked ingredient can't
  // slip in through one half.
  const changes = [chosen, ...halves].flatMap(({ ingredients = [] }) => ingredients);
  // An id that the menu doesn't know locks nothing here, and neither does an offer without
  // ingredients_enabled.
  const locked = changes
    .map(({ id }) => terms.menu.ingredientsById.get(id))
    .find(ingredient => ingredient && offer.ingredients_enabled?.includes(ingredient.category) === false);
  if (locked) refuseField(`ingredients: ${offer.name} doesn't let ${locked.name} be changed`);
  if (!offer.customizable && extrasInOffer(chosen, terms).length > offer.free_extras) {
    refuseField(`ingredients: ${offer.name} takes at most ${offer.free_extras} extras`);
  }
}

/**
 * The menu's name wins over the one sent with the cart, which remains only for an ingredient that
 * the menu doesn't have.
 */
const named = (changes: readonly IngredientChange[] | undefined, { menu }: PricingTerms) =>
  changes?.map(change => ({ ...change, name: menu.ingredientsById.get(change.id)?.name ?? change.name }));

/** Describes the changes to a pizza, such as "Con jamón, sin pepperoni". */
function describeChanges(changes: readonly IngredientChange[] | undefined, { words }: PricingTerms) {
  const list = (wanted: IngredientChange['action'], word: string) => {
    const names = (changes ?? []).filter(({ action }) => action === wanted).map(({ name = '' }) => name);
    return names.length > 0 ? [`${word} ${names.join(', ').toLowerCase()}`] : [];
  };
  const text = [...list('add', words.added), ...list('remove', words.removed)].join(', ');
  return text.charAt(0).toUpperCase() + text.slice(1);
}

/**
 * Turns a chosen product into a priced one, or refuses it if its group isn't in the offer, the
 * group doesn't list it or the menu can't supply it.
 */
function priceChoice(chosen: GroupProduct, offer: Offer, terms: PricingTerms): PricedGroupProduct {
  const step = offer.steps.find(({ id }) => id === chosen.offer_group_id);
  const choice = step?.choices.find(
    one => one.menuable_type === chosen.menuable_type && one.menuable_id === chosen.menuable_id,
  );
  const found = findSellable(terms.menu, chosen);
  if (!choice || !found) {
    return refuseField(
      `group_products: ${chosen.menuable_id} is no choice of group ${chosen.offer_group_id} in ${offer.name}`,
    );
  }
  requireAllowedChanges(chosen, offer, terms);

  const { product, variant } = found;
  // Free extras apply to the category byop alone; on other products the extras are counted from
  // the first.
  const free = product.category === 'byop' ? offer.free_extras : 0;
  const extras = variant?.size ? priceOfExtrasInOffer(chosen, variant.size, free, terms) : 0;
  const { price } = variant ?? product;
  // The names must be filled in before describeChanges runs, because it reads them from the
  // changes.
  const ingredients = named(chosen.ingredients, terms);
  return {
    offer_group_id: chosen.offer_group_id,
    menuable_type: chosen.menuable_type,
    menuable_id: chosen.menuable_id,
    quantity: 1,
    name: product.name,
    description: describeChanges(ingredients, terms),
    ...menuFacts(found),
    subtotal: price,
    total: roundMoney(price + choice.delta + extras, terms.facts.decimals),
    ingredients,
    halves: chosen.halves,
    side: chosen.side,
  };
}

export function priceOfferLine(line: OfferLine, terms: PricingTerms): PricedOfferLine {
  const offer = terms.menu.offersById.get(line.offer_id) ?? refuseField(`offer_id: unknown ${line.offer_id}`);
  if (offer.from_level > terms.shopper.level) {
    refuseField(`offer_id: ${offer.name} is for customers of level ${offer.from_level}`, 422);
  }
  const groups = line.group_products.map(({ offer_group_id }) => offer_group_id);
  if (new Set(groups).size < groups.length) refuseField('group_products: two products of one group');

  const { decimals } = terms.facts;
  const group_products = line.group_products.map(chosen => priceChoice(chosen, offer, terms));
  // Collects surcharges and extras. With an offer of 13990 and products at 12990 to 14490, 2490 to
  // 2490 and 4990 to 7980, this gives 1500 + 0 + 2990 = 4490, and a price of 18480.
  const added = group_products.reduce((sum, { subtotal, total }) => sum + total - subtotal, 0);
  const price = roundMoney(offer.price + added, decimals);
  const total = roundMoney(price * line.quantity, decimals);
  return {
    offer_id: offer.id,
    offer_type: offer.offer_type,
    name: offer.name,
    description: '',
    variant_name: '',
    quantity: line.quantity,
    min_price: offer.price,
    price,
    subtotal: total,
    discount: 0,
    total,
    points_spent: 0,
    loyalty_multiplier: offer.loyalty_multiplier ?? 1,
    applied_promos: [],
    pictures: picturesOf(offer.key, ['photo', 'photo_app']),
    group_products,
    upselling_variant: upsellingOfOffer(line, offer, terms),
  };
}
