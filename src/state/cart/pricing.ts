import { TYPE_PRODUCT } from '@constants/analytics';
import { CART_ERRORS, COUPON_ERRORS } from '@constants/apiErrors';
import { getErrorMessage, getResponseError } from '@services/apiErrors';
import { cartService } from '@services/cart';
import { shortLabel } from '@services/cart/labels';
import { hasBenefit, reducedBy, withoutBenefits } from '@services/cart/lineList';
import { getCartItem } from '@services/cart/sameLine';
import type { ApiError } from '@services/http/response';
import { isGiftCardLine, type NewLine } from '@services/models/cart';
import { pushNotificationService } from '@services/pushNotifications';
import { logEvent } from '../analytics/actions';
import { EVENTS } from '../analytics/events';
import type { Thunk } from '../core/actions';
import { dialogActions } from '../dialog/actions';
import { messageDialogs } from '../dialog/entries/messages';
import { showFailure } from '../dialog/failures';
import { tellUnsold } from '../menu/unsold';
import { getCurrentRouteName } from '../nav/selectors';
import { settingsActions } from '../settings/actions';
import { type CartChange, getPrices, questionOf } from './cartChange';
import { showLostCode } from './lostCode';
import { selectedPromoLine } from './selectors';
import { cartFetches, cartSlice } from './slice';

const { CLEAR_VALUE, SET_COUPON, SET_COUPON_REDEEM_ERROR, SET_SELECTED_PROMO } = cartSlice.actions;

/** Empties the cart, here and on the device; the next one gets its suggestions anew. */
export const clearCart = (): Thunk => dispatch => {
  dispatch(CLEAR_VALUE());
  cartService.removeCart();
  pushNotificationService.forgetReminder('cart');
  dispatch(settingsActions.showUpsellingModal());
  dispatch(settingsActions.showCrossSelling());
};

/** Keeps the cart on the device, so that it outlives the app. */
export const saveCart = (): Thunk => (_, getState) => {
  const { prices, coupon, selectedPromo } = getState().cart;
  cartService.setCart({ prices, coupon, selectedPromo });
};

const settle = (): Thunk => (dispatch, getState) => {
  if (getState().cart.prices.items.length === 0) {
    dispatch(clearCart());
    return;
  }
  // Whoever puts that promotion in again has chosen it themselves.
  if (!selectedPromoLine(getState())) dispatch(SET_SELECTED_PROMO(null));
  dispatch(saveCart());
};

/** A better size or crust that is offered for a line counts as shown with the prices that bring it. */
const reportUpselling =
  (line: NewLine): Thunk =>
  (dispatch, getState) => {
    const priced = getCartItem(line, getState().cart.prices.items);
    if (!priced || isGiftCardLine(priced) || priced.upsellingVariantUndo) return;
    const { upsellingVariant } = priced;
    if (upsellingVariant) dispatch(logEvent(EVENTS.UPSELLING_SHOW({ ...priced, upsellingVariant })));
  };

/** How the backend calls lines that the store doesn't sell any more. */
const SOLD_OUT = 'UNPROCESSABLE_ITEMS';

const isOneOf = (errors: readonly string[], { description }: ApiError) => errors.includes(description ?? '');

/** Leaves out a code that no longer holds. That is told at its field, or else where the customer is. */
const priceWithoutCode =
  (cartChange: CartChange, refusal: ApiError): Thunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { coupon } = getState().cart;
    const isPriced = await dispatch(price({ ...cartChange, code: null }));
    dispatch(SET_COUPON_REDEEM_ERROR(refusal));
    const { nav, delivery } = getState();
    if (isPriced && coupon && cartChange.code === undefined && getCurrentRouteName(nav) !== 'Cart') {
      dispatch(showLostCode(coupon, getErrorMessage(refusal, [], delivery.selectedStore)));
    }
    return isPriced;
  };

const titleOf = (line: NewLine) => [line.name, shortLabel(line)].filter(Boolean).join(' - ');

/** Leaves out what rules have given. Who takes away a product that this hangs on is told first. */
const priceWithoutBenefits =
  (cartChange: CartChange, refusal: ApiError): Thunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { change, move } = cartChange;
    const pricing = price({ ...cartChange, change: lines => withoutBenefits(change(lines)) });
    const reduced = reducedBy(change, getState().cart.prices.items);
    if (move || reduced.length === 0) return dispatch(pricing);
    const message = getErrorMessage({ ...refusal, metadata: { name: reduced.map(titleOf).join(', ') } });
    dispatch(dialogActions.showDialog(messageDialogs.attention(message, () => dispatch(pricing))));
    return false;
  };

/** Prices the change without what is refused, as far as it can do without it, or else tells why it fails. */
const answerRefusal =
  (cartChange: CartChange, refusal: ApiError): Thunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { cart, delivery } = getState();
    const { change, code = cart.coupon, isQuiet } = cartChange;
    const lines = change(cart.prices.items);
    if (code && isOneOf(COUPON_ERRORS, refusal)) return dispatch(priceWithoutCode(cartChange, refusal));
    if (isOneOf(CART_ERRORS, refusal) && lines.some(hasBenefit)) {
      return dispatch(priceWithoutBenefits(cartChange, refusal));
    }
    if (isQuiet) return false;
    if (isOneOf([SOLD_OUT], refusal)) await dispatch(tellUnsold(lines, refusal));
    else dispatch(showFailure(getErrorMessage(refusal, lines, delivery.selectedStore)));
    return false;
  };

const price =
  (cartChange: CartChange): Thunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { code, line, move, typeProduct = TYPE_PRODUCT.MENU } = cartChange;
    const { pricingsGivenUp } = getState().cart;
    const answer = await dispatch(
      cartFetches.UPDATE_CART_PRICES({
        service: getPrices,
        payload: state => questionOf(state, cartChange),
        isAbandoned: move?.isAbandoned ?? (() => getState().cart.pricingsGivenUp !== pricingsGivenUp),
        successSelector: ({ data }) => ({ ...data, typeProduct }),
        injections: {
          // In one step with the prices that belong to them.
          withPostSuccess: () => {
            if (code !== undefined) dispatch(SET_COUPON(code));
            move?.commit();
          },
        },
      }),
    );
    if (!answer) return false;
    if (!answer.ok) return dispatch(answerRefusal(cartChange, getResponseError(answer)));
    dispatch(settle());
    if (line) dispatch(reportUpselling(line));
    return true;
  };

/**
 * The one way to change the cart: the backend prices the changed lines, and only then they are the cart's. Where cart,
 * store or customer are others by then, the change is priced anew. One change runs at a time; others are dropped
 * meanwhile. Tells whether it has come about.
 */
export const updateCart =
  (cartChange: CartChange): Thunk<Promise<boolean>> =>
  async (dispatch, getState) =>
    (!getState().cart.pricesLoading || cartChange.move !== undefined) && dispatch(price(cartChange));

/** Asks what the cart costs now, as it is. */
export const priceAnew = (options: Pick<CartChange, 'code' | 'isQuiet'> = {}) =>
  updateCart({ ...options, change: lines => lines, typeProduct: TYPE_PRODUCT.CART });
