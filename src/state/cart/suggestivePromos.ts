import { cartService } from '@services/cart';
import { adding, removingOne } from '@services/cart/lineList';
import { sameThing } from '@services/cart/sameLine';
import { takeOut } from '@services/cart/takeOut';
import type { NewLine, OfferProposal } from '@services/models/cart';
import { getPriceDifference } from '@services/offer/priceDifference';
import { keysToCamelCase } from '@utils/keyCase';
import type { Thunk } from '../core/actions';
import type { RootState } from '../rootState';
import { cartActions } from './actions';
import { questionOfCart } from './cartChange';
import { saveCart } from './pricing';
import { selectedPromoLine } from './selectors';
import { cartFetches, cartSlice } from './slice';

const { SET_SELECTED_PROMO } = cartSlice.actions;

/** Lines that are alike stand as one. */
const joined = (...lines: readonly NewLine[]) =>
  lines.reduce<readonly NewLine[]>((all, line) => adding(line)(all), []);

/** A promotion tells only which products it takes: the first of each. */
const handOver = ({ matchedItems }: OfferProposal, lines: readonly NewLine[]) =>
  takeOut(matchedItems, lines, sameThing);

/** The cart as it is without the promotion that was taken. */
const linesBefore = (state: RootState): readonly NewLine[] => {
  const { selectedPromo, prices } = state.cart;
  const line = selectedPromoLine(state);
  return selectedPromo && line
    ? joined(...selectedPromo.taken, ...removingOne(line)(prices.items))
    : prices.items;
};

/** Asks which promotions would make the cart cheaper, and how much cheaper the one that was taken still makes it. */
export const getSuggestivePromo = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const { items } = getState().cart.prices;
  const lines = linesBefore(getState());
  const payload = questionOfCart(getState(), lines);
  if (!payload) return;
  await dispatch(
    cartFetches.GET_SUGGESTIVE_PROMO({
      service: cartService.getSuggestivePromo,
      payload,
      // They fit only the cart that they were asked for.
      isAbandoned: () => getState().cart.prices.items !== items,
      successSelector: ({ data }) =>
        keysToCamelCase(data ?? []).flatMap(promo => {
          const handed = handOver(promo, lines);
          if (!handed) return [];
          return { ...promo, saving: promo.saving || getPriceDifference(promo, handed.taken) };
        }),
    }),
  );
};

/** Folds products of the cart into a promotion. */
export const addPromoSellingOfferToCart =
  (promo: OfferProposal): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const handed = handOver(promo, getState().cart.prices.items);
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
    const isTaken = await dispatch(cartActions.replaceCartItems(joined(line, ...rest)));
    if (!isTaken) dispatch(SET_SELECTED_PROMO(null));
  };

/** Puts back what the promotion took. */
export const clearCurrentSelectedPromo = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  if (!selectedPromoLine(getState()) || getState().cart.pricesLoading) return;
  if (!(await dispatch(cartActions.replaceCartItems(linesBefore(getState()))))) return;
  dispatch(SET_SELECTED_PROMO(null));
  dispatch(saveCart());
};
