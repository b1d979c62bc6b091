import { INGREDIENT_ACTIONS } from '@constants/pizzas';
import { isMakeYourPizzaCategory } from '@constants/products';
import type { GroupProduct } from '../models/cart';
import type { CatalogueIngredient } from '../models/menu';
import type { CoreSettings } from '../models/settings';
import { getCurrentDelta, isExtra, isPremium } from '../pizza/extras';
import type { Offer, OfferProduct } from './steps';

/** The ingredients that a store offers for pizzas, and the settings for their prices. */
export interface Larder {
  catalogue: readonly CatalogueIngredient[];
  settings: Partial<CoreSettings>;
}

type Chosen = Pick<GroupProduct, 'ingredients'>;

/**
 * Calculates the surcharge for extras on a pizza of an offer. A double portion costs the same as a single one there. On
 * a pizza that the customer designs, the first extras are free.
 */
const getIngredientsDelta = (
  { freeExtras }: Pick<Offer, 'freeExtras'>,
  { menuable }: OfferProduct,
  { ingredients = [] }: Chosen,
  { catalogue, settings }: Larder,
) => {
  const extras = ingredients
    .filter(({ action }) => action !== INGREDIENT_ACTIONS.REMOVE)
    .flatMap(({ id }) => catalogue.find(each => each.id === id) ?? [])
    .filter(isExtra);
  const premium = extras.filter(isPremium).length;
  const free = isMakeYourPizzaCategory(menuable.category) ? freeExtras : 0;
  const { delta = 0, premiumDelta = 0 } = getCurrentDelta(settings, menuable.size);
  return premium * premiumDelta + Math.max(0, extras.length - premium - free) * delta;
};

/** Calculates the surcharge of a chosen product on its offer. */
export const surchargeOf = (
  offer: Pick<Offer, 'freeExtras'>,
  product: OfferProduct,
  chosen: Chosen,
  larder: Larder,
) => product.delta + getIngredientsDelta(offer, product, chosen, larder);
