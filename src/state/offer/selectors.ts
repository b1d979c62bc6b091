import { LOYALTY_LEVELS } from '@constants/loyalty';
import { createSelector } from '@reduxjs/toolkit';
import type { Promotion } from '@services/models/menu';
import { chosenProduct, isStepActive, type OfferStep, offerLine } from '@services/offer/steps';
import { surchargeOf } from '@services/offer/surcharge';
import { isLoggedUserSelector } from '../auth/selectors';
import type { RootState } from '../rootState';
import { shouldShowOrderBuilder } from '../settings/switches';

/** The level of promotions for everybody. Visitors see no others. */
const NO_LEVEL = -1;

const ownLevelSelector = (state: RootState) =>
  isLoggedUserSelector(state) ? (state.auth.currentUser?.loyaltyLevel ?? LOYALTY_LEVELS.GUEST) : NO_LEVEL;

/**
 * The highest level whose promotions are shown. The newer cards also show those of levels above the customer's, marked
 * as such.
 */
const shownLevelSelector = (state: RootState) =>
  isLoggedUserSelector(state) && shouldShowOrderBuilder(state)
    ? LOYALTY_LEVELS.GOLD
    : ownLevelSelector(state);

const promotionsSelector = ({ offer }: RootState) => offer.promotions;

const promotionsUpTo = (promotions: readonly Promotion[], highest: number) =>
  promotions.filter(({ loyaltyLevels }) => (loyaltyLevels?.[0]?.level ?? NO_LEVEL) <= highest);

/** Lists the offers that the customer can buy. */
export const availablePromotionsSelector = createSelector(
  [promotionsSelector, ownLevelSelector],
  promotionsUpTo,
);

export const menuPromotionsSelector = createSelector(
  [promotionsSelector, shownLevelSelector],
  promotionsUpTo,
);

/** The cart line that the builder would add now. */
export const offerLineSelector = ({ offer: { currentOffer, selectedOfferItems, quantity } }: RootState) =>
  currentOffer && { ...offerLine(currentOffer, selectedOfferItems), quantity };

/** The price of one unit. It is the advertised price until a choice makes the offer more expensive. */
export const offerPriceSelector = ({ offer: { currentOffer, price } }: RootState) =>
  Math.max(currentOffer?.price ?? 0, price);

/** The surcharge for the product that was chosen in a step. */
export const surchargeSelector = ({ offer, pizza, settings }: RootState, step: OfferStep) => {
  const { currentOffer, selectedOfferItems } = offer;
  const pick = selectedOfferItems[step.id];
  const product = chosenProduct(step, pick);
  if (!currentOffer || !pick || !product) return 0;
  const larder = { catalogue: pizza.ingredients, settings: settings.settings };
  return surchargeOf(currentOffer, product, pick, larder);
};

const currentOfferSelector = ({ offer }: RootState) => offer.currentOffer;
const picksSelector = ({ offer }: RootState) => offer.selectedOfferItems;

/** Lists the offer's steps, with the customer's progress. A step is active once it can be opened. */
export const stepsSelector = createSelector(currentOfferSelector, picksSelector, (offer, picks) =>
  (offer?.groups ?? []).map((step, position, steps) => {
    const isComplete = picks[step.id] !== undefined;
    return { step, isComplete, isActive: isComplete || isStepActive(steps, picks, position) };
  }),
);

/** Lists the chosen products, each with the index of its step. */
export const offerMonitorSelector = createSelector(currentOfferSelector, picksSelector, (offer, picks) =>
  (offer?.groups ?? []).flatMap((step, position) => {
    const pick = picks[step.id];
    return pick ? { step, position, pick } : [];
  }),
);
