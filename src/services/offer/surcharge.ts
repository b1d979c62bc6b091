import { isMakeYourPizzaCategory } from '@constants/products';
import type { GroupProduct } from '../models/cart';
import type { CatalogueIngredient } from '../models/menu';
import type { CoreSettings } from '../models/settings';
import { isExtra, isPremium, priceOfExtra } from '../pizza/extras';
import type { Offer, OfferProduct } from './steps';

/** What a store's pizzas can have on them, and what that costs. */
export interface Larder {
  catalogue: readonly CatalogueIngredient[];
  settings: Partial<CoreSettings>;
}

/**
 * What a chosen product adds to the price of its offer. Each extra counts once there, however much of it there is. The
 * first ones are free on a pizza of the customer's own.
 */
export const surchargeOf = (
  { freeExtras }: Pick<Offer, 'freeExtras'>,
  { delta, menuable }: OfferProduct,
  { ingredients = [] }: Pick<GroupProduct, 'ingredients'>,
  { catalogue, settings }: Larder,
) => {
  const extras = ingredients
    .filter(({ action }) => action !== 'remove')
    .flatMap(({ id }) => catalogue.find(each => each.id === id) ?? [])
    .filter(isExtra);
  const ordinary = extras.filter(extra => !isPremium(extra));
  const free = isMakeYourPizzaCategory(menuable.category) ? freeExtras : 0;
  return [...extras.filter(isPremium), ...ordinary.slice(free)].reduce(
    (sum, extra) => sum + (priceOfExtra(settings, menuable.size, extra) ?? 0),
    delta,
  );
};
