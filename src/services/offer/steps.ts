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
  /** The categories of ingredients that may be changed; all, where it is absent. */
  ingredientsEnabled?: readonly string[];
}
export type OfferStep = Offer['groups'][number];
export type OfferProduct = OfferStep['productOfferGroups'][number];

/** What has been chosen, by the id of the step. */
export type Picks = Readonly<Record<number, GroupProduct | undefined>>;

/** A product of a step, with the versions in which it can be had there. */
export interface StepChoice {
  /** The cheapest, or the chosen one. */
  product: OfferProduct;
  versions: readonly OfferProduct[];
  isChosen: boolean;
}

const enabledCategories = (enabled: wire.OfferDetail['ingredients_enabled']): Offer['ingredientsEnabled'] =>
  enabled === undefined || Array.isArray(enabled)
    ? enabled
    : Object.entries(enabled).flatMap(([category, isEnabled]) => (isEnabled ? toSnakeCase(category) : []));

/** Pizzas of the customer's own come first in their step. */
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

/** The cheapest first; then the smaller ones. */
export const sortStepVariants = (products: readonly OfferProduct[]) =>
  [...products].sort(
    (one, other) =>
      one.delta - other.delta ||
      rank(sizesArray, one.menuable.size) - rank(sizesArray, other.menuable.size) ||
      rank(crustsArray, one.menuable.crust) - rank(crustsArray, other.menuable.crust),
  );

const isSelectedProduct = (pick: GroupProduct | undefined, { menuableId, menuableType }: OfferProduct) =>
  pick?.menuableId === menuableId && pick.menuableType === menuableType;

/** The product of a step that was chosen. */
export const chosenProduct = ({ productOfferGroups }: OfferStep, pick: GroupProduct | undefined) =>
  productOfferGroups.find(product => isSelectedProduct(pick, product));

/** What a step offers. */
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

/** Whether the next step can be gone to. */
export const isPassed = ({ id, optionalStep }: OfferStep, picks: Picks) =>
  picks[id] !== undefined || optionalStep;

export const isStepActive = (steps: readonly OfferStep[], picks: Picks, position: number) =>
  steps.slice(0, position).every(step => isPassed(step, picks));

export const isOfferComplete = ({ groups }: Offer, picks: Picks) =>
  groups.length > 0 && groups.every(step => isPassed(step, picks));

const categoryOf = ({ productOfferGroups }: OfferStep) => productOfferGroups[0]?.menuable.category ?? '';

const isAnyPizza = (category: string) =>
  isRealPizza(category) || isMakeYourPizzaCategory(category) || isByHalvesCategory(category);

/** What the products of a step are. */
export const productKind = (step: OfferStep) => {
  const category = categoryOf(step);
  if (category === productCategories.DRINK || category === productCategories.DESSERT) return category;
  return isAnyPizza(category) ? productCategories.PIZZA : productCategories.SIDE;
};

export const stepKind = (step: OfferStep) =>
  step.optionalStep ? offerSteps.OPTIONAL_STEP : productKind(step);

export const stepLabel = (step: OfferStep) => getStepCategoryName(stepKind(step)) ?? '';

export const getStepName = (step: OfferStep) => step.name || (getStepCategoryTitle(stepKind(step)) ?? '');

/** A product with its version. */
export const getProductName = ({ menuable: { name, variantName } }: OfferProduct) =>
  [name, variantName].filter(Boolean).join(' ');

/** What choosing a product adds to the price, as far as it adds anything. */
export const getProductDelta = ({ delta }: Pick<OfferProduct, 'delta'>) =>
  delta > 0 ? formatDelta(delta) : '';

/** The version of a product in a few words. */
export const versionText = ({ menuable: { variantName, size, crust } }: OfferProduct) =>
  variantName || [getSize(size), getCrust(crust)].filter(Boolean).join(', ');

/** A product as it is chosen. */
export const pickOf = (product: OfferProduct, side?: SideProduct): GroupProduct => {
  const { name, productId, category, size, crust, variantName } = product.menuable;
  const { menuableId, menuableType, offerGroupId } = product;
  return {
    ...{ offerGroupId, menuableId, menuableType, name, category, size, crust, variantName, side },
    productMenuableId: productId,
    quantity: 1,
  };
};

/** A pizza that the customer has put together for a step. */
export const pickOfPizza = ({ quantity: _, price: __, ...pizza }: NewProductLine, offerGroupId: number) =>
  ({ ...pizza, offerGroupId, quantity: 1 }) as GroupProduct;

/** What a line of the cart has chosen. */
export const picksOf = ({ groupProducts }: Pick<OfferLine, 'groupProducts'>): Picks =>
  Object.fromEntries(groupProducts.map(product => [product.offerGroupId, product]));

/** What has been chosen, in the order of the steps. */
export const orderSelectedOfferItems = ({ groups }: Pick<Offer, 'groups'>, picks: Picks) =>
  groups.flatMap(step => picks[step.id] ?? []);

/** The offer as it is bought. */
export const offerLine = (offer: Offer, picks: Picks): NewOfferLine => ({
  offerId: offer.id,
  offerType: offer.offerType ?? offerTypes.COMBO,
  name: offer.name,
  quantity: 1,
  groupProducts: orderSelectedOfferItems(offer, picks),
});
