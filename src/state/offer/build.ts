import { cartService } from '@services/cart';
import { isRefusal } from '@services/http/response';
import { menuService } from '@services/menu';
import type { GroupProduct } from '@services/models/cart';
import { normalizeOffer } from '@services/offer/steps';
import { strings } from '@translations/home';
import { cartOfOne } from '../cart/cartOfOne';
import type { Thunk } from '../core/actions';
import { showFailure } from '../dialog/failures';
import { refreshCatalogue, servingOf } from '../menu/catalogue';
import { back } from '../nav/actions';
import type { OfferToMake } from '../nav/params';
import { getCurrentRouteName } from '../nav/selectors';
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

/** An offer that has ended comes at no other try. */
const leaveBuilder = (): Thunk => (dispatch, getState) => {
  const routeName = getCurrentRouteName(getState().nav);
  if (routeName === 'OrderBuilder' || routeName === 'MakeYourOfferStep') dispatch(back());
  dispatch(showFailure(strings.PROMO_DOES_NOT_EXIST()));
  dispatch(refreshCatalogue());
};

/** Loads an offer to put it together, or to change what a line of the cart has of it. */
export const getOffer =
  ({ offerId, ofCart }: Pick<OfferToMake, 'offerId' | 'ofCart'>): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const serving = servingOf(getState());
    const customer = getState().auth.currentUser?.id;
    dispatch(START_OFFER({ line: ofCart?.line, draft: JSON.stringify({ ...serving, offerId, customer }) }));
    if (!serving) return;
    await dispatch(
      offerFetches.GET_OFFER_BY_ID({
        service: menuService.getOffer,
        payload: { ...serving, offerId },
        successSelector: ({ data }) => normalizeOffer(data),
        injections: {
          withPostSuccess: () => {
            if (Object.keys(getState().offer.selectedOfferItems).length > 0) dispatch(calculateOfferPrice());
          },
          withPostFailure: (_, { problem }) => {
            if (isRefusal(problem)) dispatch(leaveBuilder());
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
