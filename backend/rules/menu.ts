import type { DispatchMethod, SellableType } from '../../wire/sets';
import type { StoreRecord } from '../data/stores';
import type { Catalogue, Menu, Offer, Product, Variant } from '../data/types';

const byId = <T extends { id: number }>(records: readonly T[]) =>
  new Map(records.map(record => [record.id, record]));

/** What the country sells, before any store or offer leaves something out. */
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

/** An offer loses choices that have gone, and goes itself with the last choice of a step that it needs. */
function withSoldChoices(offer: Offer, isOnMenu: (type: SellableType, id: number) => boolean): Offer[] {
  const steps = offer.steps.map(step => ({
    ...step,
    choices: step.choices.filter(choice => isOnMenu(choice.menuable_type, choice.menuable_id)),
  }));
  if (steps.some(step => step.choices.length === 0 && !step.optional)) return [];
  return [{ ...offer, steps: steps.filter(step => step.choices.length > 0) }];
}

/** What a store sells, for one dispatch method when there is one. */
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

/** The product that a line or choice names, if the menu has it. */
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
