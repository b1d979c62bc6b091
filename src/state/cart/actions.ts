import { TYPE_PRODUCT } from '@constants/analytics';
import { cartService, type StoredCart } from '@services/cart';
import { adding, removingAll, removingOne, replacing, without } from '@services/cart/lineList';
import { signatureOf } from '@services/cart/request';
import { haveSameLine } from '@services/cart/sameLine';
import type { CartLine, NewLine } from '@services/models/cart';
import { sentOrders } from '@services/orders/sentOrders';
import { companies } from '../auth/account/companies';
import type { Thunk } from '../core/actions';
import { deliveryActions } from '../delivery/actions';
import { choosePaymentMethodOfCoupon } from '../payment/choose';
import { clearCart, priceAnew, replaceCartItems, saveCart, updateCart } from './pricing';
import { type CartState, cartSlice } from './slice';

const {
  GET_STORED_CART,
  GIVE_UP_PRICING,
  SET_BILL_COMPANY,
  SET_COUPON_REDEEM_ERROR,
  SET_TIP,
  SET_TIP_VALUE,
  SET_WANTS_BILL,
} = cartSlice.actions;

/** Changes the cart by an action that needs no new prices, and stores it. */
const keeping =
  (
    action: ReturnType<
      typeof SET_TIP | typeof SET_TIP_VALUE | typeof SET_WANTS_BILL | typeof SET_BILL_COMPANY
    >,
  ): Thunk =>
  dispatch => {
    dispatch(action);
    dispatch(saveCart());
  };

/**
 * Reads the cart that the device has stored. Sessions are counted anew at each start, so its prices get the current
 * session's number.
 */
const readStoredCart = (): Thunk<Promise<StoredCart | null>> => async (_, getState) => {
  const stored = await cartService.getCart();
  const pricedFor = stored?.prices.pricedFor;
  if (!pricedFor) return stored;
  const session = getState().auth.sessions;
  return { ...stored, prices: { ...stored.prices, pricedFor: { ...pricedFor, session } } };
};

/** Takes over a stored cart, and loads the companies among which that of its bill is found. */
const takeOver =
  (stored: StoredCart): Thunk =>
  (dispatch, getState) => {
    dispatch(GET_STORED_CART(stored));
    if (getState().auth.currentUser && stored.billCompany) dispatch(companies.reloadCompanies());
  };

/** Takes over a stored cart, if it has other contents than this one. Returns whether it has. */
const follow =
  (stored: StoredCart | null): Thunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { items } = getState().cart.prices;
    if (!stored || signatureOf(stored.prices.items) === signatureOf(items)) return false;
    dispatch(takeOver(stored));
    // As in the tab that has ordered, the time goes with its dishes.
    const orders = await sentOrders.get();
    const gone = without(items, stored.prices.items);
    const isOrdered = orders.some(({ isTold, prices }) => isTold && haveSameLine(prices.items, gone));
    if (isOrdered) await dispatch(deliveryActions.dropOrderedTime());
    return true;
  };

/** The changes that screens make to the cart. Those that change its lines return whether that succeeded. */
export const cartActions = {
  clearCart,
  saveCart,
  replaceCartItems,

  addCartItem: (line: NewLine, typeProduct: string = line.typeProduct ?? TYPE_PRODUCT.CART) =>
    updateCart({ change: adding(line), line, typeProduct }),

  removeCartItem: (line: CartLine) =>
    updateCart({ change: removingOne(line), line, typeProduct: TYPE_PRODUCT.CART }),

  removeAllCartItem: (line: CartLine) =>
    updateCart({ change: removingAll(line), line, typeProduct: TYPE_PRODUCT.CART }),

  replaceCartItem: (old: NewLine, line: NewLine) =>
    updateCart({ change: replacing(old, line), line, typeProduct: TYPE_PRODUCT.CART }),

  /** Cancels a running change, so that the cart remains as it is. */
  giveUpPricing: () => GIVE_UP_PRICING(),

  /** Prices the cart with a code. A refused code is removed, and `couponError` holds the reason. */
  redeemCoupon:
    (code: string): Thunk<Promise<void>> =>
    async (dispatch, getState) => {
      if (getState().cart.pricesLoading) return;
      dispatch(SET_COUPON_REDEEM_ERROR(null));
      if (await dispatch(priceAnew({ code }))) dispatch(choosePaymentMethodOfCoupon());
    },

  /** Removes the code, and prices the cart again. */
  removeCoupon: () => priceAnew({ code: null }),

  clearCouponError: () => SET_COUPON_REDEEM_ERROR(null),

  setTip: (tip: number) => keeping(SET_TIP(tip)),
  setTipValue: (value: number | null) => keeping(SET_TIP_VALUE(value)),

  setWantsBill: (isWanted: boolean) => keeping(SET_WANTS_BILL(isWanted)),
  setBillCompany: (id: CartState['billCompany']) => keeping(SET_BILL_COMPANY(id)),

  /** Restores the cart that the device has stored. */
  getStoredCart: (): Thunk<Promise<void>> => async (dispatch, getState) => {
    const stored = await dispatch(readStoredCart());
    // Products that the customer has added meanwhile take precedence.
    if (!stored || getState().cart.prices.items.length > 0) return;
    dispatch(takeOver(stored));
  },

  /**
   * Loads the cart that the customer has changed or ordered in another tab of the browser, so that this tab doesn't
   * overwrite it, or order it again.
   */
  followOtherTab: (): Thunk<Promise<void>> => async (dispatch, getState) => {
    const before = getState().cart.prices;
    const stored = await dispatch(readStoredCart());
    const { prices, pricesLoading, loadingOrder } = getState().cart;
    // What has come into this tab's cart since the reading began isn't in the record.
    if (prices === before && !pricesLoading && !loadingOrder) await dispatch(follow(stored));
  },

  /**
   * Takes over the cart from which another tab of the browser has taken an order's products. Returns false if it hasn't
   * stored it yet.
   */
  followOrderedCart: (): Thunk<Promise<boolean>> => async (dispatch, getState) => {
    const before = getState().cart.prices;
    const stored = await dispatch(readStoredCart());
    // As above, what has come into this tab's cart meanwhile isn't in the record.
    return getState().cart.prices === before && dispatch(follow(stored));
  },
};
