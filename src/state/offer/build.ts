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

/** Clears the steps whose product can't be had, and leads back to the first of them. Tells whether there were any. */
const dropPicks =
  (isGone: (step: OfferStep, pick: GroupProduct) => boolean): Thunk<boolean> =>
  (dispatch, getState) => {
    const gone = offerMonitorSelector(getState()).filter(({ step, pick }) => isGone(step, pick));
    for (const { step } of gone) dispatch(SET_STEP_ITEM({ groupId: step.id }));
    if (gone[0]) dispatch(returnToStep(gone[0].position));
    return gone.length > 0;
  };

/** Looks what the offer has now, where something that was chosen isn't on the menu any more. */
export const dropUnsold = (): Thunk => (dispatch, getState) => {
  const catalogue = catalogueOf(getState());
  const { currentOffer } = getState().offer;
  const isUnsold = (_: OfferStep, pick: GroupProduct) => unavailableInProduct(catalogue, pick).length > 0;
  // Without a menu nobody knows.
  if (!currentOffer || catalogue.menuList.length === 0 || !dispatch(dropPicks(isUnsold))) return;
  dispatch(loadOffer(currentOffer.id));
};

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

/** An offer that has ended comes at no other try. */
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

/** Loads an offer to put it together, or to change what a line of the cart has of it. */
export const getOffer =
  ({ offerId, ofCart }: Pick<OfferToMake, 'offerId' | 'ofCart'>): Thunk<Promise<void>> =>
  (dispatch, getState) => {
    const customer = getState().auth.currentUser?.id;
    const draft = JSON.stringify({ ...servingOf(getState()), offerId, customer });
    dispatch(START_OFFER({ line: ofCart?.line, draft }));
    return dispatch(loadOffer(offerId));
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
