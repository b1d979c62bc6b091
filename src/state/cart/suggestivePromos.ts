import { cartService } from '@services/cart';
import { adding, removingOne } from '@services/cart/lineList';
import { takeOut } from '@services/cart/takeOut';
import type { NewLine, OfferProposal, SelectedPromo } from '@services/models/cart';
import { getPriceDifference } from '@services/offer/priceDifference';
import { keysToCamelCase } from '@utils/keyCase';
import type { Thunk } from '../core/actions';
import { cartActions } from './actions';
import { questionOfCart } from './cartChange';
import { saveCart } from './pricing';
import { selectedPromoLine } from './selectors';
import { cartFetches, cartSlice } from './slice';

const { SET_SELECTED_PROMO } = cartSlice.actions;

/** Asks which promotions would make the cart cheaper. */
export const getSuggestivePromo = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const { items } = getState().cart.prices;
  const payload = questionOfCart(getState());
  if (!payload) return;
  await dispatch(
    cartFetches.GET_SUGGESTIVE_PROMO({
      service: cartService.getSuggestivePromo,
      payload,
      // They fit only the cart that they were asked for.
      isAbandoned: () => getState().cart.prices.items !== items,
      successSelector: ({ data }) =>
        keysToCamelCase(data ?? []).flatMap(promo => {
          const handed = takeOut(promo.matchedItems, items);
          if (!handed) return [];
          return { ...promo, saving: promo.saving || getPriceDifference(promo, handed.taken) };
        }),
    }),
  );
};

/** Also for the next start, at which the promotion can still be given back. */
const select =
  (promo: SelectedPromo | null): Thunk =>
  dispatch => {
    dispatch(SET_SELECTED_PROMO(promo));
    dispatch(saveCart());
  };

const puttingIn = (more: readonly NewLine[], lines: readonly NewLine[]) =>
  more.reduce((all, line) => adding(line)(all), lines);

/** Folds products of the cart into a promotion. */
export const addPromoSellingOfferToCart =
  (promo: OfferProposal): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const handed = takeOut(promo.matchedItems, getState().cart.prices.items);
    if (!handed || getState().cart.pricesLoading) return;
    const { taken, groupProducts, rest } = handed;
    const line = {
      offerId: promo.id,
      offerType: promo.offerType,
      name: promo.name,
      groupProducts,
      quantity: 1,
    };
    if (await dispatch(cartActions.replaceCartItems(puttingIn(rest, [line])))) {
      dispatch(select({ ...promo, taken }));
    }
  };

/** Puts back what the promotion took. */
export const clearCurrentSelectedPromo = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const { selectedPromo, prices, pricesLoading } = getState().cart;
  const line = selectedPromoLine(getState());
  if (!selectedPromo || !line || pricesLoading) return;
  const restored = puttingIn(selectedPromo.taken, removingOne(line)(prices.items));
  if (await dispatch(cartActions.replaceCartItems(restored))) dispatch(select(null));
};
