import { cartService } from '@services/cart';
import { adding, removingOne } from '@services/cart/lineList';
import { isSameProduct } from '@services/cart/sameLine';
import { takeOut } from '@services/cart/takeOut';
import type { NewLine, OfferProposal } from '@services/models/cart';
import { getPriceDifference } from '@services/offer/priceDifference';
import { keysToCamelCase } from '@utils/keyCase';
import type { Thunk } from '../core/actions';
import type { RootState } from '../rootState';
import { cartActions } from './actions';
import { cartPricingRequest } from './cartChange';
import { saveCart } from './pricing';
import { selectedPromoLine } from './selectors';
import { cartFetches, cartSlice } from './slice';

const { SET_SELECTED_PROMO } = cartSlice.actions;

/** Joins equal lines into one. */
const joinEqualLines = (...lines: readonly NewLine[]) =>
  lines.reduce<readonly NewLine[]>((all, line) => adding(line)(all), []);

/**
 * Takes the promotion's products out of the lines. A promotion names products without their choices, so the first line
 * of each product is used.
 */
const takeOutProductsOf = ({ matchedItems }: OfferProposal, lines: readonly NewLine[]) =>
  takeOut(matchedItems, lines, isSameProduct);

/** Whether a promotion is proposed that the customer can still take. The cart may have changed since. */
export const hasSuggestivePromo = (state: RootState) => {
  const { suggestivePromo, prices } = state.cart;
  return (
    selectedPromoLine(state) === null &&
    suggestivePromo.some(promo => takeOutProductsOf(promo, prices.items) !== null)
  );
};

/** The cart's lines as they would be without the accepted promotion. */
const linesWithoutPromotion = (state: RootState): readonly NewLine[] => {
  const { selectedPromo, prices } = state.cart;
  const line = selectedPromoLine(state);
  return selectedPromo && line
    ? joinEqualLines(...selectedPromo.taken, ...removingOne(line)(prices.items))
    : prices.items;
};

/** Loads the promotions that would make the cart cheaper, and what the accepted one saves now. */
export const getSuggestivePromo = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const { items } = getState().cart.prices;
  const lines = linesWithoutPromotion(getState());
  const payload = cartPricingRequest(getState(), lines);
  if (!payload) return;
  await dispatch(
    cartFetches.GET_SUGGESTIVE_PROMO({
      service: cartService.getSuggestivePromo,
      payload,
      // The answer fits only the cart that was sent.
      isAbandoned: () => getState().cart.prices.items !== items,
      successSelector: ({ data }) =>
        keysToCamelCase(data ?? []).flatMap(promo => {
          const handed = takeOutProductsOf(promo, lines);
          if (!handed) return [];
          return { ...promo, saving: promo.saving || getPriceDifference(promo, handed.taken) };
        }),
    }),
  );
};

/** Replaces products of the cart by a promotion that contains them. */
export const addPromoSellingOfferToCart =
  (promo: OfferProposal): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const handed = takeOutProductsOf(promo, getState().cart.prices.items);
    if (!handed || getState().cart.pricesLoading) return;
    const { taken, groupProducts, rest } = handed;
    const line = {
      offerId: promo.id,
      offerType: promo.offerType,
      name: promo.name,
      groupProducts,
      quantity: 1,
    };
    dispatch(SET_SELECTED_PROMO({ ...promo, taken }));
    const isTaken = await dispatch(cartActions.replaceCartItems(joinEqualLines(line, ...rest)));
    if (!isTaken) dispatch(SET_SELECTED_PROMO(null));
  };

/** Removes the accepted promotion, and puts its products back into the cart. */
export const clearCurrentSelectedPromo = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  if (!selectedPromoLine(getState()) || getState().cart.pricesLoading) return;
  if (!(await dispatch(cartActions.replaceCartItems(linesWithoutPromotion(getState()))))) return;
  dispatch(SET_SELECTED_PROMO(null));
  dispatch(saveCart());
};
