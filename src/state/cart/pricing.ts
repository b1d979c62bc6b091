import { TYPE_PRODUCT } from '@constants/analytics';
import { CART_ERRORS, COUPON_ERRORS } from '@constants/apiErrors';
import { type ApiError, getErrorMessage, getResponseError } from '@services/apiErrors';
import { cartService } from '@services/cart';
import { type LineChange, removingWithRules } from '@services/cart/lineList';
import { normalizePrices } from '@services/cart/normalizePrices';
import { inRequestForm } from '@services/cart/request';
import { isGiftCardLine, type NewLine } from '@services/models/cart';
import type { Dispatch, Thunk } from '../core/actions';
import { dialogActions } from '../dialog/actions';
import { messageDialogs } from '../dialog/entries/messages';
import { servingOf } from '../menu/catalogue';
import type { RootState } from '../rootState';
import { settingsActions } from '../settings/actions';
import { cartFetches, cartSlice } from './slice';

const { CLEAR_VALUE, SET_COUPON, SET_COUPON_REDEEM_ERROR } = cartSlice.actions;

/** Empties the cart, here and on the device; the next one gets its suggestions anew. */
export const clearCart = (): Thunk => dispatch => {
  dispatch(CLEAR_VALUE());
  cartService.removeCart();
  dispatch(settingsActions.showUpsellingModal());
  dispatch(settingsActions.showCrossSelling());
};

/** Only those whom the backend knows have a cart that outlives the app. */
export const saveCart = (): Thunk => (_, getState) => {
  const { auth, cart } = getState();
  if (auth.currentUser) cartService.setCart({ prices: cart.prices, coupon: cart.coupon });
};

export interface CartChange {
  change: LineChange;
  /** What the change is about, for what is said of it. */
  line?: NewLine;
  /** Where the product comes from; only analytics reads it. */
  typeProduct?: string;
  /** Also while another price is on its way, whose answer then counts for nothing. */
  force?: boolean;
}

/** A code is no use where gift cards are bought. */
const codeFor = (lines: readonly NewLine[], code: string | null) =>
  lines.some(isGiftCardLine) ? null : code;

/** Whether the answer is about a cart, a store or a way to the customer that are gone. */
const leavingOfCart = (getState: () => RootState) => {
  const momentOf = (state: RootState) =>
    [state.cart.clearings, ...Object.values(servingOf(state) ?? {})].join();
  const before = momentOf(getState());
  return () => momentOf(getState()) !== before;
};

type Outcome = 'priced' | 'abandoned' | ApiError;

const askForPrices =
  (lines: readonly NewLine[], typeProduct: string, code: string | null): Thunk<Promise<Outcome>> =>
  async (dispatch, getState) => {
    const serving = servingOf(getState());
    if (!serving) return { code: 'CONNECTION_ERROR' };
    const sent = lines.map(inRequestForm);
    let outcome: Outcome = 'abandoned';
    await dispatch(
      cartFetches.UPDATE_CART_PRICES({
        service: cartService.getCartPrices,
        payload: { ...serving, lines: sent, code, externalId: getState().auth.currentUser?.externalId },
        isAbandoned: leavingOfCart(getState),
        successSelector: ({ data }) => ({ ...normalizePrices(data, sent), typeProduct }),
        injections: {
          withPostSuccess: () => {
            outcome = 'priced';
          },
          withFailure: (_, response) => {
            outcome = getResponseError(response);
          },
        },
      }),
    );
    return outcome;
  };

const isOneOf = (errors: readonly string[], { description }: ApiError) => errors.includes(description ?? '');

const tell =
  (error: ApiError, { line, ...change }: CartChange): Thunk =>
  (dispatch, getState) => {
    if (line && isOneOf(CART_ERRORS, error)) {
      const { name, variantName } = line;
      const message = getErrorMessage({ ...error, metadata: { name, variantName } });
      const removeAll = () => {
        dispatch(changeCart({ ...change, change: removingWithRules(line) }));
      };
      dispatch(dialogActions.showDialog(messageDialogs.deleteItemWithRules(message, removeAll)));
      return;
    }
    const { cart, delivery } = getState();
    const message = getErrorMessage(error, cart.prices.items, delivery.selectedStore);
    dispatch(dialogActions.showDialog(messageDialogs.onFailure(message)));
  };

const settle = (dispatch: Dispatch, getState: () => RootState) => {
  if (getState().cart.prices.items.length === 0) dispatch(clearCart());
  else dispatch(saveCart());
};

/**
 * The one way to change the cart: the backend prices the changed lines, and only then they are the cart's. One change
 * runs at a time; others are dropped meanwhile. Tells whether it has come about.
 */
export const changeCart =
  (cartChange: CartChange): Thunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { prices, pricesLoading, coupon } = getState().cart;
    if (pricesLoading && !cartChange.force) return false;
    const lines = cartChange.change(prices.items);
    const typeProduct = cartChange.typeProduct ?? TYPE_PRODUCT.MENU;
    const code = codeFor(lines, coupon);
    let outcome = await dispatch(askForPrices(lines, typeProduct, code));
    if (code && typeof outcome === 'object' && isOneOf(COUPON_ERRORS, outcome)) {
      // The change counts without the code that was refused, whose field says why.
      const refusal = outcome;
      dispatch(SET_COUPON(null));
      outcome = await dispatch(askForPrices(lines, typeProduct, null));
      dispatch(SET_COUPON_REDEEM_ERROR(refusal));
    }
    if (typeof outcome === 'object') dispatch(tell(outcome, cartChange));
    if (outcome !== 'priced') return false;
    settle(dispatch, getState);
    return true;
  };
