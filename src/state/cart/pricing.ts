import { TYPE_PRODUCT } from '@constants/analytics';
import { CART_ERRORS, COUPON_ERRORS } from '@constants/apiErrors';
import { getErrorMessage, getResponseError } from '@services/apiErrors';
import { cartService } from '@services/cart';
import { shortLabel } from '@services/cart/labels';
import { type LineChange, removingWithRules } from '@services/cart/lineList';
import { normalizeCartResponse } from '@services/cart/normalizeCartResponse';
import { itemsSerializer } from '@services/cart/request';
import { getCartItem } from '@services/cart/sameLine';
import type { ApiError } from '@services/http/response';
import type { Serving } from '@services/menu';
import { isGiftCardLine, type NewLine } from '@services/models/cart';
import { compareTwoObjects } from '@utils/records';
import { logEvent } from '../analytics/actions';
import { EVENTS } from '../analytics/events';
import type { Dispatch, Thunk } from '../core/actions';
import { dialogActions } from '../dialog/actions';
import { messageDialogs } from '../dialog/entries/messages';
import type { RootState } from '../rootState';
import { settingsActions } from '../settings/actions';
import { buyingOf } from './pricedFor';
import { selectedPromoLine } from './selectors';
import { cartFetches, cartSlice } from './slice';

const { CLEAR_VALUE, SET_COUPON, SET_COUPON_REDEEM_ERROR, SET_SELECTED_PROMO } = cartSlice.actions;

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
  const { prices, coupon, selectedPromo } = cart;
  if (auth.currentUser) cartService.setCart({ prices, coupon, selectedPromo });
};

/** Takes the cart to another store or another way to the customer. */
interface CartMove {
  to: Serving;
  /** Whether the customer has given the move up. */
  isAbandoned: () => boolean;
  /** Makes the move count, in one step with the prices that belong to it. */
  commit: () => void;
}

export interface CartChange {
  change: LineChange;
  /** What the change is about, for what is said of it. */
  line?: NewLine;
  /** Where the product comes from; only analytics reads it. */
  typeProduct?: string;
  /** Also while another price is on its way, whose answer then counts for nothing. */
  force?: boolean;
  /** Takes the place of the cart's code, or, as null, takes it off. */
  code?: string | null;
  move?: CartMove;
  /** The customer hasn't asked for it, and isn't told where it fails. */
  isQuiet?: boolean;
}

/** A code is no use where gift cards are bought. */
const codeFor = (lines: readonly NewLine[], code: string | null) =>
  lines.some(isGiftCardLine) ? null : code;

/** Whether the answer is about a cart, a store, a way to the customer or a customer that are gone. */
const leavingOfCart = (getState: () => RootState) => {
  const moment = () => [getState().cart.clearings, buyingOf(getState())];
  const before = moment();
  return () => !compareTwoObjects(moment(), before);
};

type Outcome = 'priced' | 'abandoned' | ApiError;

const askForPrices =
  (
    lines: readonly NewLine[],
    code: string | null,
    { typeProduct = TYPE_PRODUCT.MENU, move }: CartChange,
  ): Thunk<Promise<Outcome>> =>
  async (dispatch, getState) => {
    const pricedFor = buyingOf(getState(), move?.to);
    if (!pricedFor) return { code: 'CONNECTION_ERROR' };
    const pricedAt = Date.now();
    const sent = itemsSerializer(lines);
    const hasLeft = leavingOfCart(getState);
    const answer = await dispatch(
      cartFetches.UPDATE_CART_PRICES({
        service: cartService.getCartPrices,
        payload: { ...pricedFor, lines: sent, code: codeFor(lines, code) },
        isAbandoned: () => hasLeft() || Boolean(move?.isAbandoned()),
        successSelector: ({ data }) => ({
          ...normalizeCartResponse(data, sent),
          typeProduct,
          pricedFor,
          pricedAt,
        }),
        // In one step with the prices that belong to them.
        injections: {
          withPostSuccess: () => {
            dispatch(SET_COUPON(code));
            move?.commit();
          },
          withFailure: () => {},
        },
      }),
    );
    if (!answer) return 'abandoned';
    return answer.ok ? 'priced' : getResponseError(answer);
  };

const isOneOf = (errors: readonly string[], { description }: ApiError) => errors.includes(description ?? '');

const tell =
  (error: ApiError, { line, ...change }: CartChange): Thunk =>
  (dispatch, getState) => {
    if (line && isOneOf(CART_ERRORS, error)) {
      const metadata = { name: line.name, variantName: shortLabel(line) };
      const message = getErrorMessage({ ...error, metadata });
      const removeAll = () => {
        dispatch(updateCart({ ...change, change: removingWithRules(line) }));
      };
      dispatch(dialogActions.showDialog(messageDialogs.deleteItemWithRules(message, removeAll)));
      return;
    }
    const { cart, delivery } = getState();
    const message = getErrorMessage(error, cart.prices.items, delivery.selectedStore);
    dispatch(dialogActions.showDialog(messageDialogs.onFailure(message)));
  };

const settle = (dispatch: Dispatch, getState: () => RootState) => {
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

/**
 * The one way to change the cart: the backend prices the changed lines, and only then they are the cart's. One change
 * runs at a time; others are dropped meanwhile. Tells whether it has come about.
 */
export const updateCart =
  (cartChange: CartChange): Thunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { prices, pricesLoading, coupon } = getState().cart;
    const { code = coupon, line } = cartChange;
    if (pricesLoading && !cartChange.force) return false;
    const lines = cartChange.change(prices.items);
    let outcome = await dispatch(askForPrices(lines, code, cartChange));
    if (code && typeof outcome === 'object' && isOneOf(COUPON_ERRORS, outcome)) {
      // The change counts without the code that was refused, whose field says why.
      const refusal = outcome;
      outcome = await dispatch(askForPrices(lines, null, cartChange));
      dispatch(SET_COUPON_REDEEM_ERROR(refusal));
    }
    if (typeof outcome === 'object' && !cartChange.isQuiet) dispatch(tell(outcome, cartChange));
    if (outcome !== 'priced') return false;
    settle(dispatch, getState);
    if (line) dispatch(reportUpselling(line));
    return true;
  };

/** Asks what the cart costs now, as it is. */
export const priceAnew = (options: Pick<CartChange, 'code' | 'force' | 'isQuiet'> = {}) =>
  updateCart({ ...options, change: lines => lines, typeProduct: TYPE_PRODUCT.CART });
