import { cartService } from '@services/cart';
import { menuService } from '@services/menu';
import type { GroupProduct } from '@services/models/cart';
import { normalizeOffer } from '@services/offer/steps';
import { cartOfOne } from '../cart/cartOfOne';
import type { Thunk } from '../core/actions';
import { servingOf } from '../menu/catalogue';
import type { OfferToMake } from '../nav/params';
import { offerLineSelector } from './selectors';
import { offerFetches, offerSlice } from './slice';

const { START_OFFER, SET_STEP_ITEM } = offerSlice.actions;

/** Asks what the offer costs with what has been chosen. */
export const calculateOfferPrice = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const { selectedOfferItems } = getState().offer;
  const line = offerLineSelector(getState());
  const cart = line && cartOfOne(getState(), line);
  if (!cart) return;
  await dispatch(
    offerFetches.GET_OFFER_PRICE({
      service: cartService.getCartPrices,
      payload: cart,
      isAbandoned: () => getState().offer.selectedOfferItems !== selectedOfferItems,
      successSelector: ({ data }) => data.subtotal,
    }),
  );
};

/** Loads an offer to put it together, or to change what a line of the cart has of it. */
export const getOffer =
  ({ offerId, ofCart }: Pick<OfferToMake, 'offerId' | 'ofCart'>): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    dispatch(START_OFFER(ofCart?.line));
    const serving = servingOf(getState());
    if (!serving) return;
    await dispatch(
      offerFetches.GET_OFFER_BY_ID({
        service: menuService.getOffer,
        payload: { ...serving, offerId },
        successSelector: ({ data }) => normalizeOffer(data),
        injections: {
          withPostSuccess: () => {
            if (ofCart) dispatch(calculateOfferPrice());
          },
        },
      }),
    );
  };

/** Takes a product for a step, in place of another one. */
export const addCurrentStepItem =
  (item: GroupProduct): Thunk<Promise<void>> =>
  dispatch => {
    dispatch(SET_STEP_ITEM({ groupId: item.offerGroupId, item }));
    return dispatch(calculateOfferPrice());
  };

/** Leaves a step without a product. */
export const cleanCurrentStep =
  (groupId: number): Thunk<Promise<void>> =>
  dispatch => {
    dispatch(SET_STEP_ITEM({ groupId }));
    return dispatch(calculateOfferPrice());
  };
