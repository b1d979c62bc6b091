import { TYPE_PRODUCT } from '@constants/analytics';
import { CART_ERRORS, COUPON_ERRORS } from '@constants/apiErrors';
import { getErrorMessage, getResponseError } from '@services/apiErrors';
import { cartService } from '@services/cart';
import { shortLabel } from '@services/cart/labels';
import { hasBenefit, reducedBy, withoutBenefits } from '@services/cart/lineList';
import { getCartItem, haveSameLine } from '@services/cart/sameLine';
import type { ApiError } from '@services/http/response';
import { type CartLine, isGiftCardLine, type NewLine } from '@services/models/cart';
import { pushNotificationService } from '@services/pushNotifications';
import { logEvent } from '../analytics/actions';
import { EVENTS } from '../analytics/events';
import type { Thunk } from '../core/actions';
import { dialogActions } from '../dialog/actions';
import { messageDialogs } from '../dialog/entries/messages';
import { orderDialogs } from '../dialog/entries/orders';
import { showFailure } from '../dialog/failures';
import { refreshCatalogue } from '../menu/catalogue';
import { tellRefusedLines } from '../menu/unsold';
import { getCurrentRouteName } from '../nav/selectors';
import { settingsActions } from '../settings/actions';
import { availabilityIn, refreshCustomer } from './availability';
import { type CartChange, getPrices, pricingRequestOf } from './cartChange';
import { showLostCode } from './lostCode';
import { selectedPromoLine } from './selectors';
import { cartFetches, cartSlice } from './slice';

const { CLEAR_VALUE, GIVE_UP_PRICING, SET_COUPON, SET_COUPON_REDEEM_ERROR, SET_SELECTED_PROMO } =
  cartSlice.actions;

/** Stores the cart on the device, for the app's next start and for other tabs of the browser. */
export const saveCart = (): Thunk => (_, getState) => {
  const { prices, coupon, selectedPromo, tip, tipValue, wantsBill, billCompany } = getState().cart;
  cartService.setCart({ prices, coupon, selectedPromo, tip, tipValue, wantsBill, billCompany });
};

/** Empties the cart in the store and on the device. The next cart gets new suggestions. */
export const clearCart = (): Thunk => dispatch => {
  dispatch(CLEAR_VALUE());
  dispatch(saveCart());
  pushNotificationService.forgetReminder('cart');
  dispatch(settingsActions.showUpsellingModal());
  dispatch(settingsActions.showCrossSelling());
};

const settle = (): Thunk => (dispatch, getState) => {
  if (getState().cart.prices.items.length === 0) {
    dispatch(clearCart());
    return;
  }
  // A promotion that has left the cart no longer counts as applied: if it comes again, the customer has added it.
  if (!selectedPromoLine(getState())) dispatch(SET_SELECTED_PROMO(null));
  dispatch(saveCart());
};

/** Reports to analytics that an upgrade was offered for a line. */
const reportUpselling =
  (line: NewLine): Thunk =>
  (dispatch, getState) => {
    const priced = getCartItem(line, getState().cart.prices.items);
    if (!priced || isGiftCardLine(priced) || priced.upsellingVariantUndo) return;
    const { upsellingVariant } = priced;
    if (upsellingVariant) dispatch(logEvent(EVENTS.UPSELLING_SHOW({ ...priced, upsellingVariant })));
  };

const isOneOf = (errors: readonly string[], { description }: ApiError) => errors.includes(description ?? '');

/**
 * Removes a code that is no longer valid, and prices the change again. The customer reads the reason below the code's
 * field or, on other screens, in a message.
 */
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

/**
 * Prices the change without promotional prices. If the customer has removed the product that they depend on, they are
 * told first.
 */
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

/** Replaces all lines of the cart, even if another change is still running. A given code replaces the cart's code. */
export const replaceCartItems =
  (lines: readonly NewLine[], code?: string | null): Thunk<Promise<boolean>> =>
  dispatch => {
    dispatch(GIVE_UP_PRICING());
    return dispatch(updateCart({ change: () => lines, code }));
  };

/** Tells the customer what is no longer available, and offers to continue without it. */
export const showBlockedItems =
  (missingItems: readonly CartLine[]): Thunk =>
  (dispatch, getState) => {
    const onRemove = () => {
      const left = getState().cart.prices.items.filter(availabilityIn(getState()));
      return dispatch(replaceCartItems(left));
    };
    dispatch(dialogActions.showDialog(orderDialogs.blockedItems({ missingItems, onRemove })));
  };

/**
 * Tells the customer why the backend refuses a change. As long as the cart holds anything that is no longer available,
 * that is every change, even the removal of another such product. So all of them are offered for removal at once.
 */
const tellRefusedChange =
  (lines: readonly NewLine[], refusal: ApiError): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const [isMenuKnown] = await Promise.all([dispatch(refreshCatalogue()), dispatch(refreshCustomer())]);
    const { cart, delivery } = getState();
    // Without a menu, each product would look sold out.
    if (!isMenuKnown) return dispatch(showFailure(getErrorMessage(refusal, lines, delivery.selectedStore)));
    const isAvailable = availabilityIn(getState());
    const missing = cart.prices.items.filter(line => !isAvailable(line));
    // A cart that was to be replaced as a whole isn't the reason.
    const isReason = haveSameLine(missing, lines);
    dispatch(isReason ? showBlockedItems(missing) : tellRefusedLines(lines, refusal));
  };

/**
 * Handles a refused change: it is priced again without what was refused or, if that is impossible, the customer is told
 * why it failed.
 */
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
    if (refusal.description) await dispatch(tellRefusedChange(lines, refusal));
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
        payload: state => pricingRequestOf(state, cartChange),
        isAbandoned: move?.isAbandoned ?? (() => getState().cart.pricingsGivenUp !== pricingsGivenUp),
        successSelector: ({ data }) => ({ ...data, typeProduct }),
        injections: {
          // This runs in the same step as storing the new prices.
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
 * Changes the cart. This is the only way to do so: the backend prices the changed lines first, and then the cart takes
 * them. If cart, store or customer have changed meanwhile, the change is priced again. Changes that come while another
 * one runs are ignored. Returns whether the change succeeded.
 */
export const updateCart =
  (cartChange: CartChange): Thunk<Promise<boolean>> =>
  async (dispatch, getState) =>
    (!getState().cart.pricesLoading || cartChange.move !== undefined) && dispatch(price(cartChange));

/** Prices the cart again without changing its lines. */
export const priceAnew = (options: Pick<CartChange, 'code' | 'isQuiet'> = {}) =>
  updateCart({ ...options, change: lines => lines, typeProduct: TYPE_PRODUCT.CART });
