import { offerTypes } from '@constants/products';
import type { CamelCased } from '@utils/keyCase';
import type * as wire from '@wire/suggestions';
import type { NewLine, NewProductLine } from '../models/cart';
import { adding } from './lineList';
import { sameThing } from './sameLine';
import { takeOut } from './takeOut';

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

/** A product at the price that a rule gives it beside what is in the cart. */
export const ruleCartItem = (rule: CamelCased<wire.RuleOffer>): NewProductLine => ({
  menuableId: rule.ruleableId,
  menuableType: rule.ruleableType,
  ruleId: rule.id,
  name: rule.product,
  variantName: rule.ruleable.dropdownText ?? rule.ruleable.name,
  quantity: 1,
});
