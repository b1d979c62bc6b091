import { offerTypes } from '@constants/products';
import type { CamelCased } from '@utils/keyCase';
import type * as wire from '@wire/suggestions';
import { type GroupProduct, isProductLine, type NewLine, type NewProductLine } from '../models/cart';
import { adding, removingOne } from './lineList';
import { sameThing } from './sameLine';

export type OfferCompletion = CamelCased<wire.OfferCompletion>;

/** What an offer lacks to be complete. */
export const findRemainingProductInOffer = ({ offer, remainingGroup }: OfferCompletion) => {
  const wanted = remainingGroup.matchingItems[0];
  return offer.groups
    .find(({ id }) => id === remainingGroup.group.id)
    ?.productOfferGroups.find(product => wanted && sameThing(product, wanted));
};

/** Puts the offer together from the cart, one unit for each of its steps, and the product that was missing. */
export const suggestCombo = (
  lines: readonly NewLine[],
  completion: OfferCompletion,
): readonly NewLine[] | null => {
  const missing = findRemainingProductInOffer(completion);
  if (!missing) return null;
  const { menuable, ...sold } = missing;
  const { name, dropdownText, variantName } = menuable;
  const groupProducts: GroupProduct[] = [{ ...sold, name, variantName: dropdownText ?? variantName }];
  let rest = lines;
  for (const { offerGroup, matchingItems } of completion.usedGroups) {
    const line = rest.filter(isProductLine).find(each => matchingItems.some(item => sameThing(item, each)));
    if (!line) return null;
    rest = removingOne(line)(rest);
    const { quantity: _, withLoyalty: __, ...product } = line;
    groupProducts.push({ ...product, offerGroupId: offerGroup.id } as GroupProduct);
  }
  const combo = {
    offerId: completion.offer.id,
    offerType: offerTypes.COMBO,
    name: '',
    quantity: 1,
    groupProducts,
  };
  return adding(combo)(rest);
};

/** A product at the price that a rule gives it beside what is in the cart. */
export const ruleCartItem = (rule: CamelCased<wire.RuleOffer>): NewProductLine => ({
  menuableId: rule.ruleableId,
  menuableType: rule.ruleableType,
  ruleId: rule.id,
  name: rule.product,
  variantName: rule.ruleable.dropdownText ?? rule.ruleable.name,
  quantity: 1,
});
