import { chosenProduct, type OfferStep, offerLine } from '@services/offer/steps';
import { surchargeOf } from '@services/offer/surcharge';
import type { RootState } from '../rootState';

/** The offer as it would be bought now. */
export const offerLineSelector = ({ offer: { currentOffer, selectedOfferItems } }: RootState) =>
  currentOffer && offerLine(currentOffer, selectedOfferItems);

/** Until something is chosen that makes it dearer, an offer costs what it is advertised for. */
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
