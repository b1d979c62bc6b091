import {
  crustsArray,
  isByHalvesCategory,
  isMakeYourPizzaCategory,
  isRealPizza,
  offerSteps,
  offerTypes,
  productCategories,
  sizesArray,
} from '@constants/products';
import { getCrust, getSize, getStepCategoryName, getStepCategoryTitle } from '@translations/names';
import { type CamelCased, keysToCamelCase, toSnakeCase } from '@utils/keyCase';
import { formatDelta } from '@utils/money';
import type * as wire from '@wire/catalogue';
import type { GroupProduct, NewOfferLine, NewProductLine, OfferLine, SideProduct } from '../models/cart';

export interface Offer extends Omit<CamelCased<wire.OfferDetail>, 'ingredientsEnabled'> {
  /** The categories of ingredients that the customer may change; if absent, all of them. */
  ingredientsEnabled?: readonly string[];
}
export type OfferStep = Offer['groups'][number];
export type OfferProduct = OfferStep['productOfferGroups'][number];

/** The products that the customer has chosen, by the id of the offer's step. */
export type Picks = Readonly<Record<number, GroupProduct | undefined>>;

/** A product of an offer's step, with the variants allowed there. */
export interface StepChoice {
  /** The chosen variant or, before that, the cheapest one. */
  product: OfferProduct;
  versions: readonly OfferProduct[];
  isChosen: boolean;
}

const enabledCategories = (enabled: wire.OfferDetail['ingredients_enabled']): Offer['ingredientsEnabled'] =>
  enabled === undefined || Array.isArray(enabled)
    ? enabled
    : Object.entries(enabled).flatMap(([category, isEnabled]) => (isEnabled ? toSnakeCase(category) : []));

/** Converts an offer. In each step, pizzas that the customer designs come first. */
export const normalizeOffer = (answer: wire.OfferDetail): Offer => {
  const offer = keysToCamelCase(answer);
  const isOther = ({ menuable }: OfferProduct) => Number(!isMakeYourPizzaCategory(menuable.category));
  const groups = offer.groups.map(step => ({
    ...step,
    productOfferGroups: [...step.productOfferGroups].sort((one, other) => isOther(one) - isOther(other)),
  }));
  return { ...offer, groups, ingredientsEnabled: enabledCategories(answer.ingredients_enabled) };
};

const rank = (values: readonly string[], value: string | undefined) => values.indexOf(value ?? '');

/** Sorts products by price, and then by size. */
export const sortStepVariants = (products: readonly OfferProduct[]) =>
  [...products].sort(
    (one, other) =>
      one.delta - other.delta ||
      rank(sizesArray, one.menuable.size) - rank(sizesArray, other.menuable.size) ||
      rank(crustsArray, one.menuable.crust) - rank(crustsArray, other.menuable.crust),
  );

const isSelectedProduct = (pick: GroupProduct | undefined, { menuableId, menuableType }: OfferProduct) =>
  pick?.menuableId === menuableId && pick.menuableType === menuableType;

/** Finds the product that the customer has chosen in a step. */
export const chosenProduct = ({ productOfferGroups }: OfferStep, pick: GroupProduct | undefined) =>
  productOfferGroups.find(product => isSelectedProduct(pick, product));

/** Lists the products of a step, with their variants. */
export const choicesOf = (
  { productOfferGroups }: OfferStep,
  pick: GroupProduct | undefined,
): StepChoice[] => {
  const byProduct = new Map<number, OfferProduct[]>();
  for (const product of sortStepVariants(productOfferGroups)) {
    const { productId } = product.menuable;
    byProduct.set(productId, [...(byProduct.get(productId) ?? []), product]);
  }
  return [...byProduct.values()].flatMap(versions => {
    const chosen = versions.find(version => isSelectedProduct(pick, version));
    const product = chosen ?? versions[0];
    return product ? [{ product, versions, isChosen: chosen !== undefined }] : [];
  });
};

/** Whether the customer can continue to the next step. */
export const isPassed = ({ id, optionalStep }: OfferStep, picks: Picks) =>
  picks[id] !== undefined || optionalStep;

export const isStepActive = (steps: readonly OfferStep[], picks: Picks, position: number) =>
  steps.slice(0, position).every(step => isPassed(step, picks));

export const isOfferComplete = ({ groups }: Offer, picks: Picks) =>
  groups.length > 0 && groups.every(step => isPassed(step, picks));

const categoryOf = ({ productOfferGroups }: OfferStep) => productOfferGroups[0]?.menuable.category ?? '';

const isAnyPizza = (category: string) =>
  isRealPizza(category) || isMakeYourPizzaCategory(category) || isByHalvesCategory(category);

/** Returns the category of a step's products. */
export const productKind = (step: OfferStep) => {
  const category = categoryOf(step);
  if (category === productCategories.DRINK || category === productCategories.DESSERT) return category;
  return isAnyPizza(category) ? productCategories.PIZZA : productCategories.SIDE;
};

export const stepKind = (step: OfferStep) =>
  step.optionalStep ? offerSteps.OPTIONAL_STEP : productKind(step);

export const stepLabel = (step: OfferStep) => getStepCategoryName(stepKind(step)) ?? '';

export const getStepName = (step: OfferStep) => step.name || (getStepCategoryTitle(stepKind(step)) ?? '');

/** Returns a product's name with its variant. */
export const getProductName = ({ menuable: { name, variantName } }: OfferProduct) =>
  [name, variantName].filter(Boolean).join(' ');

/** Returns a product's surcharge as a text; empty if it has none. */
export const getProductDelta = ({ delta }: Pick<OfferProduct, 'delta'>) =>
  delta > 0 ? formatDelta(delta) : '';

/** Returns the short name of a product's variant. */
export const versionText = ({ menuable: { variantName, size, crust } }: OfferProduct) =>
  variantName || [getSize(size), getCrust(crust)].filter(Boolean).join(', ');

/** Converts a product of the offer to a chosen one. */
export const pickOf = (product: OfferProduct, side?: SideProduct): GroupProduct => {
  const { name, productId, category, size, crust, variantName } = product.menuable;
  const { menuableId, menuableType, offerGroupId } = product;
  return {
    ...{ offerGroupId, menuableId, menuableType, name, category, size, crust, variantName, side },
    productMenuableId: productId,
    quantity: 1,
  };
};

/** Converts a pizza that the customer has designed to the chosen product of a step. */
export const pickOfPizza = ({ quantity: _, price: __, ...pizza }: NewProductLine, offerGroupId: number) =>
  ({ ...pizza, offerGroupId, quantity: 1 }) as GroupProduct;

/** Reads the chosen products from a cart line. */
export const picksOf = ({ groupProducts }: Pick<OfferLine, 'groupProducts'>): Picks =>
  Object.fromEntries(groupProducts.map(product => [product.offerGroupId, product]));

/** Lists the chosen products in the order of the steps. */
export const orderSelectedOfferItems = ({ groups }: Pick<Offer, 'groups'>, picks: Picks) =>
  groups.flatMap(step => picks[step.id] ?? []);

/** Makes a cart line of the offer with the chosen products. */
export const offerLine = (offer: Offer, picks: Picks): NewOfferLine => ({
  offerId: offer.id,
  offerType: offer.offerType ?? offerTypes.COMBO,
  name: offer.name,
  quantity: 1,
  groupProducts: orderSelectedOfferItems(offer, picks),
});
