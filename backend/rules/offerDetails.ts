/*
 * Describes offers in two forms: promotion gives the summary with the loyalty level and dates, and
 * offerDetail gives the steps with their choices. Both share offerPictures. For each step,
 * offerDetail calls choicesOf and stepPictures, which look up the choices on the same menu through
 * findSellable and skip those that it doesn't find.
 */
import type { OfferDetail, ProductOfferGroup, Promotion } from '../../wire/catalogue';
import type { Menu, Offer, OfferStep } from '../data/types';
import { findSellable } from './menu';
import { undefinedIfEmpty } from './menuEntries';
import { picturesOf, productPictures } from './pictures';
import { menuFacts } from './productLine';

const offerPictures = ({ key }: Offer) => picturesOf(key, ['photo', 'photo_app']);

/**
 * The level is the index into levelNames, so an offer from level 2 takes the third name. An offer
 * from level 0 is open to everyone and has no loyalty_levels.
 */
export const promotion = (offer: Offer, currency: string, levelNames: readonly string[]): Promotion => ({
  id: offer.id,
  offer_type: offer.offer_type,
  name: offer.name,
  description: offer.description,
  dropdown_text: offer.variant_name,
  variant_name: offer.variant_name,
  grouper: offer.grouper,
  price: offer.price,
  min_price: offer.price,
  discount: offer.discount,
  price_currency: currency,
  customizable: offer.customizable,
  loyalty_multiplier: offer.loyalty_multiplier ?? 1,
  loyalty_levels: offer.from_level
    ? [{ id: offer.from_level, name: levelNames[offer.from_level] ?? '', level: offer.from_level }]
    : undefined,
  pictures: offerPictures(offer),
  dispatch_method: offer.dispatch_method,
  start_datetime: '2024-01-01T00:00:00.000Z',
  end_datetime: '2100-01-01T00:00:00.000Z',
});

/**
 * Each result keeps the fields of its choice and adds the step's id, which ties it to its group.
 */
export const choicesOf = (step: OfferStep, menu: Menu): ProductOfferGroup[] =>
  step.choices.flatMap(choice => {
    const found = findSellable(menu, choice);
    if (!found) return [];
    const { product } = found;
    // The product's id is taken out of the facts because it is sent under another name,
    // product_id. The rest is spread into the answer unchanged.
    const { product_menuable_id, ...facts } = menuFacts(found);
    return {
      ...choice,
      offer_group_id: step.id,
      menuable: {
        id: choice.menuable_id,
        product_id: product_menuable_id,
        name: product.name,
        description: product.description,
        ...facts,
        side_category: product.side_category,
        food_type: undefinedIfEmpty(product.food_type),
        pictures: productPictures(product),
      },
    };
  });

/**
 * Returns the pictures of one of the step's products, a different one for each step. A drink has none, because the app
 * has its own background for drinks.
 */
function stepPictures({ choices }: OfferStep, index: number, menu: Menu) {
  // Choices that aren't on the menu are dropped before counting, so they can't leave a step
  // without a picture while others remain.
  const products = choices.flatMap(choice => findSellable(menu, choice)?.product ?? []);
  // The index wraps around: with two products, the steps 0, 1 and 2 show the first, the second and
  // the first again. Without products, the remainder is NaN, nothing is found and the list of
  // pictures is empty.
  const shown = products[index % products.length];
  return shown && shown.category !== 'drink' ? productPictures(shown) : [];
}

/**
 * The steps keep the offer's order, and their index also chooses the picture, so reordering them
 * changes which product each step shows.
 */
export const offerDetail = (offer: Offer, menu: Menu): OfferDetail => ({
  id: offer.id,
  offer_type: offer.offer_type,
  name: offer.name,
  description: offer.description,
  price: offer.price,
  main_price: offer.price,
  customizable: offer.customizable,
  free_extras: offer.free_extras,
  ingredients_enabled: offer.ingredients_enabled,
  pictures: offerPictures(offer),
  groups: offer.steps.map((step, index) => ({
    id: step.id,
    name: step.name,
    optional_step: step.optional,
    pictures: stepPictures(step, index, menu),
    product_offer_groups: choicesOf(step, menu),
  })),
});
