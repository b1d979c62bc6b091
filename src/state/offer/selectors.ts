import { LOYALTY_LEVELS } from '@constants/loyalty';
import { createSelector } from '@reduxjs/toolkit';
import type { Promotion } from '@services/models/menu';
import { chosenProduct, isStepActive, type OfferStep, offerLine } from '@services/offer/steps';
import { surchargeOf } from '@services/offer/surcharge';
import { isLoggedUserSelector } from '../auth/selectors';
import type { RootState } from '../rootState';
import { shouldShowOrderBuilder } from '../settings/switches';

/** What is for everybody, and for visitors nothing else. */
const NO_LEVEL = -1;

const ownLevelSelector = (state: RootState) =>
  isLoggedUserSelector(state) ? (state.auth.currentUser?.loyaltyLevel ?? LOYALTY_LEVELS.GUEST) : NO_LEVEL;

/** The newer cards also show customers what is for levels above theirs, and say so. */
const shownLevelSelector = (state: RootState) =>
  isLoggedUserSelector(state) && shouldShowOrderBuilder(state)
    ? LOYALTY_LEVELS.GOLD
    : ownLevelSelector(state);

const promotionsSelector = ({ offer }: RootState) => offer.promotions;

const promotionsUpTo = (promotions: readonly Promotion[], highest: number) =>
  promotions.filter(({ loyaltyLevels }) => (loyaltyLevels?.[0]?.level ?? NO_LEVEL) <= highest);

/** The offers that the customer can have. */
export const availablePromotionsSelector = createSelector(
  [promotionsSelector, ownLevelSelector],
  promotionsUpTo,
);

export const menuPromotionsSelector = createSelector(
  [promotionsSelector, shownLevelSelector],
  promotionsUpTo,
);

/** The offer as it would be bought now. */
export const offerLineSelector = ({ offer: { currentOffer, selectedOfferItems, quantity } }: RootState) =>
  currentOffer && { ...offerLine(currentOffer, selectedOfferItems), quantity };

/** Of one. Until something is chosen that makes it dearer, an offer costs what it is advertised for. */
export const offerPriceSelector = ({ offer: { currentOffer, price } }: RootState) =>
  Math.max(currentOffer?.price ?? 0, price);

/** What the product that was chosen in a step adds to the price of the offer. */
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

/** The steps of the offer, with how far the customer is. One that is active can be gone to. */
export const stepsSelector = createSelector(currentOfferSelector, picksSelector, (offer, picks) =>
  (offer?.groups ?? []).map((step, position, steps) => {
    const isComplete = picks[step.id] !== undefined;
    return { step, isComplete, isActive: isComplete || isStepActive(steps, picks, position) };
  }),
);

/** What has been chosen, with the place of its step. */
export const offerMonitorSelector = createSelector(currentOfferSelector, picksSelector, (offer, picks) =>
  (offer?.groups ?? []).flatMap((step, position) => {
    const pick = picks[step.id];
    return pick ? { step, position, pick } : [];
  }),
);
