import type { DispatchMethod, SellableType } from '../../wire/sets';
import type { StoreRecord } from '../data/stores';
import type { Catalogue, Menu, Offer, Product, Variant } from '../data/types';

const byId = <T extends { id: number }>(records: readonly T[]) =>
  new Map(records.map(record => [record.id, record]));

/** Whether the country sells a product at all. Some stores and offers may still leave it out. */
const isSold = ({ available }: { available: boolean }) => available;

function withSoldVariants(product: Product): Product {
  const variants = product.variants?.filter(isSold);
  if (!variants?.length) return { ...product, variants };
  return {
    ...product,
    variants,
    price: Math.min(...variants.map(({ price }) => price)),
    initial_price: Math.min(...variants.map(({ initial_price }) => initial_price)),
  };
}

/**
 * Removes the choices of an offer that are no longer sold. If a required step has no choice left, the offer is removed.
 */
function withSoldChoices(offer: Offer, isOnMenu: (type: SellableType, id: number) => boolean): Offer[] {
  const steps = offer.steps.map(step => ({
    ...step,
    choices: step.choices.filter(choice => isOnMenu(choice.menuable_type, choice.menuable_id)),
  }));
  if (steps.some(step => step.choices.length === 0 && !step.optional)) return [];
  return [{ ...offer, steps: steps.filter(step => step.choices.length > 0) }];
}

/** Returns the products and offers that a store sells, for one dispatch method if it is given. */
export function menuOf(catalogue: Catalogue, store: StoreRecord, method?: DispatchMethod): Menu {
  const { lacks, hides_desserts } = store;

  const products = catalogue.products
    .filter(product => isSold(product) && !lacks.products.includes(product.id))
    .map(withSoldVariants)
    .filter(({ menuable_type, variants }) => menuable_type === 'Complement' || variants?.length)
    .map(product =>
      hides_desserts && product.category === 'dessert' ? { ...product, product_hide: true } : product,
    );
  const productsById = byId(products);
  const variantsById: ReadonlyMap<number, Variant> = byId(products.flatMap(({ variants = [] }) => variants));

  const offers = catalogue.offers
    .filter(offer => isSold(offer) && !offer.expired && !lacks.offers.includes(offer.id))
    .filter(({ dispatch_method }) => !method || dispatch_method === 'both' || dispatch_method === method)
    .flatMap(offer =>
      withSoldChoices(offer, (type, id) => (type === 'Complement' ? productsById : variantsById).has(id)),
    );
  const ingredients = catalogue.ingredients.filter(
    ingredient => isSold(ingredient) && !lacks.ingredients.includes(ingredient.id),
  );

  return {
    products,
    ingredients,
    offers,
    rules: catalogue.rules,
    productsById,
    variantsById,
    ingredientsById: byId(ingredients),
    offersById: byId(offers),
  };
}

export interface Sellable {
  product: Product;
  variant: Variant | undefined;
}

/** Finds the product of a line or a choice on the menu. */
export function findSellable(
  menu: Menu,
  { menuable_type, menuable_id }: { menuable_type: SellableType; menuable_id: number },
): Sellable | undefined {
  if (menuable_type === 'Complement') {
    const product = menu.productsById.get(menuable_id);
    return product?.menuable_type === 'Complement' ? { product, variant: undefined } : undefined;
  }
  const variant = menu.variantsById.get(menuable_id);
  const product = variant && menu.productsById.get(variant.product_id);
  return variant?.menuable_type === menuable_type && product ? { product, variant } : undefined;
}
