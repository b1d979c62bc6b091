import { getResponseError } from '@services/apiErrors';
import { cartService } from '@services/cart';
import { unavailableInProduct } from '@services/cart/availability';
import { isRefusal } from '@services/http/response';
import { menuService } from '@services/menu';
import type { GroupProduct } from '@services/models/cart';
import { chosenProduct, normalizeOffer, type OfferStep } from '@services/offer/steps';
import { strings } from '@translations/home';
import { cartOfOne } from '../cart/cartOfOne';
import type { Thunk } from '../core/actions';
import { showFailure } from '../dialog/failures';
import { catalogueOf, refreshCatalogue, servingOf } from '../menu/catalogue';
import { tellUnsold } from '../menu/unsold';
import { back } from '../nav/actions';
import type { OfferToMake } from '../nav/params';
import { getCurrentRouteName } from '../nav/selectors';
import { returnToStep } from './onShow';
import { offerLineSelector, offerMonitorSelector } from './selectors';
import { offerFetches, offerSlice } from './slice';

const { START_OFFER, SET_STEP_ITEM } = offerSlice.actions;

/**
 * Clears steps whose product is no longer available, and returns to the first of them. Returns whether there were any.
 */
const dropPicks =
  (isGone: (step: OfferStep, pick: GroupProduct) => boolean): Thunk<boolean> =>
  (dispatch, getState) => {
    const gone = offerMonitorSelector(getState()).filter(({ step, pick }) => isGone(step, pick));
    for (const { step } of gone) dispatch(SET_STEP_ITEM({ groupId: step.id }));
    if (gone[0]) dispatch(returnToStep(gone[0].position));
    return gone.length > 0;
  };

/** Checks whether the chosen products are still on the menu, and reloads the offer if one isn't. */
export const dropUnsold = (): Thunk => (dispatch, getState) => {
  const catalogue = catalogueOf(getState());
  const { currentOffer } = getState().offer;
  const isUnsold = (_: OfferStep, pick: GroupProduct) => unavailableInProduct(catalogue, pick).length > 0;
  // Without a menu this can't be checked.
  if (!currentOffer || catalogue.menuList.length === 0 || !dispatch(dropPicks(isUnsold))) return;
  dispatch(loadOffer(currentOffer.id));
};

/** Loads the price of the offer with the chosen products. */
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
      injections: {
        withPostFailure: async (_, answer) => {
          if (!isRefusal(answer.problem)) return;
          await dispatch(tellUnsold([line], getResponseError(answer)));
          dispatch(dropUnsold());
        },
      },
    }),
  );
};

/** Closes the builder of an offer that has ended, because trying again wouldn't help. */
const leaveBuilder = (): Thunk => (dispatch, getState) => {
  const routeName = getCurrentRouteName(getState().nav);
  if (routeName === 'OrderBuilder' || routeName === 'MakeYourOfferStep') dispatch(back());
  dispatch(showFailure(strings.PROMO_DOES_NOT_EXIST()));
  dispatch(refreshCatalogue());
};

const loadOffer =
  (offerId: number): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const serving = servingOf(getState());
    if (!serving) return;
    await dispatch(
      offerFetches.GET_OFFER_BY_ID({
        service: menuService.getOffer,
        payload: { ...serving, offerId },
        successSelector: ({ data }) => normalizeOffer(data),
        injections: {
          withPostSuccess: () => {
            dispatch(dropPicks((step, pick) => !chosenProduct(step, pick)));
            if (Object.keys(getState().offer.selectedOfferItems).length > 0) dispatch(calculateOfferPrice());
          },
          withPostFailure: (_, { problem }) => {
            if (isRefusal(problem)) dispatch(leaveBuilder());
          },
        },
      }),
    );
  };

/** Loads an offer for the builder. If it is in the cart, the products of its line are selected. */
export const getOffer =
  ({ offerId, ofCart }: Pick<OfferToMake, 'offerId' | 'ofCart'>): Thunk<Promise<void>> =>
  (dispatch, getState) => {
    const customer = getState().auth.currentUser?.id;
    const draft = JSON.stringify({ ...servingOf(getState()), offerId, customer });
    dispatch(START_OFFER({ line: ofCart?.line, draft }));
    return dispatch(loadOffer(offerId));
  };

/** Selects a product for a step. */
export const addCurrentStepItem =
  (item: GroupProduct): Thunk<Promise<void>> =>
  dispatch => {
    dispatch(SET_STEP_ITEM({ groupId: item.offerGroupId, item }));
    return dispatch(calculateOfferPrice());
  };

/** Clears the selection of a step. */
export const cleanCurrentStep =
  (groupId: number): Thunk<Promise<void>> =>
  dispatch => {
    dispatch(SET_STEP_ITEM({ groupId }));
    return dispatch(calculateOfferPrice());
  };
