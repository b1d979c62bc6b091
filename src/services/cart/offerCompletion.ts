import { offerTypes } from '@constants/products';
import type { CamelCased } from '@utils/keyCase';
import type * as wire from '@wire/suggestions';
import type { NewLine, NewProductLine } from '../models/cart';
import { adding } from './lineList';
import { isSameProduct } from './sameLine';
import { takeOut } from './takeOut';

export type OfferCompletion = CamelCased<wire.OfferCompletion>;

/** Finds the product that is missing to complete an offer. */
export const findRemainingProductInOffer = ({ offer, remainingGroup }: OfferCompletion) => {
  const wanted = remainingGroup.matchingItems[0];
  return offer.groups
    .find(({ id }) => id === remainingGroup.group.id)
    ?.productOfferGroups.find(product => wanted && isSameProduct(product, wanted));
};

/** Builds the offer's line from products in the cart, one unit for each step, and the missing product. */
export const suggestCombo = (
  lines: readonly NewLine[],
  completion: OfferCompletion,
): readonly NewLine[] | null => {
  const missing = findRemainingProductInOffer(completion);
  const used = completion.usedGroups.flatMap(({ offerGroup, matchingItems }) =>
    matchingItems.slice(0, 1).map(item => ({ ...item, offerGroupId: offerGroup.id })),
  );
  const handed = takeOut(used, lines);
  if (!missing || !handed) return null;
  const { menuable, ...sold } = missing;
  const { name, dropdownText, variantName } = menuable;
  const combo = {
    offerId: completion.offer.id,
    offerType: offerTypes.COMBO,
    name: '',
    quantity: 1,
    groupProducts: [{ ...sold, name, variantName: dropdownText ?? variantName }, ...handed.groupProducts],
  };
  return adding(combo)(handed.rest);
};

/** Makes a cart line of a product that the backend offers at a lower price because of what is in the cart. */
export const ruleCartItem = (rule: CamelCased<wire.RuleOffer>): NewProductLine => ({
  menuableId: rule.ruleableId,
  menuableType: rule.ruleableType,
  ruleId: rule.id,
  name: rule.product,
  variantName: rule.ruleable.dropdownText ?? rule.ruleable.name,
  quantity: 1,
});
