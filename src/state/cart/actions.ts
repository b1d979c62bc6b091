import { TYPE_PRODUCT } from '@constants/analytics';
import { cartService } from '@services/cart';
import { adding, removingAll, removingOne, replacingAt } from '@services/cart/lineList';
import type { CartLine, NewLine } from '@services/models/cart';
import type { Thunk } from '../core/actions';
import { choosePaymentMethodOfCoupon } from '../payment/choose';
import { changeCart, clearCart, saveCart } from './pricing';
import { cartSlice } from './slice';

const { GET_STORED_CART, SET_COUPON, SET_COUPON_REDEEM_ERROR, SET_LOADING_ORDER, SET_TIP, SET_TIP_VALUE } =
  cartSlice.actions;

const unchanged = (lines: readonly NewLine[]) => lines;

/** Where no price comes, the code that the cart had counts on. */
const priceWithCode =
  (code: string | null): Thunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { coupon, pricesLoading } = getState().cart;
    if (pricesLoading) return false;
    dispatch(SET_COUPON(code));
    const isPriced = await dispatch(changeCart({ change: unchanged, typeProduct: TYPE_PRODUCT.CART }));
    if (!isPriced) dispatch(SET_COUPON(coupon));
    return isPriced;
  };

/** Each change of lines tells whether it has come about. */
export const cartActions = {
  clearCart,
  saveCart,

  addCartItem: (line: NewLine, typeProduct: string = line.typeProduct ?? TYPE_PRODUCT.CART) =>
    changeCart({ change: adding(line), line, typeProduct }),

  removeCartItem: (line: CartLine) =>
    changeCart({ change: removingOne(line), line, typeProduct: TYPE_PRODUCT.CART }),

  removeAllCartItem: (line: CartLine) =>
    changeCart({ change: removingAll(line), line, typeProduct: TYPE_PRODUCT.CART }),

  replaceCartItem: (line: NewLine, index: number) =>
    changeCart({ change: replacingAt(index, line), line, typeProduct: TYPE_PRODUCT.CART }),

  /** Prices exactly these lines, whatever the cart held. */
  replaceCartItems: (lines: readonly NewLine[]) => changeCart({ change: () => lines, force: true }),

  /** Prices the cart with a code. A refused one is gone again, and `couponError` says why. */
  redeemCoupon:
    (code: string): Thunk<Promise<void>> =>
    async (dispatch, getState) => {
      if (getState().cart.pricesLoading) return;
      dispatch(SET_COUPON_REDEEM_ERROR(null));
      if (await dispatch(priceWithCode(code))) dispatch(choosePaymentMethodOfCoupon());
    },

  /** Takes the code off the cart, and prices it again. */
  removeCoupon: () => priceWithCode(null),

  clearRedeemCoupon: () => SET_COUPON(null),
  clearCouponError: () => SET_COUPON_REDEEM_ERROR(null),

  setTip: SET_TIP,
  setTipValue: SET_TIP_VALUE,

  /** Takes up the cart that the device has kept. */
  getStoredCart: (): Thunk<Promise<void>> => async (dispatch, getState) => {
    const stored = await cartService.getCart();
    const { currentUser } = getState().auth;
    // What the customer has put in meanwhile counts more.
    if (!stored || !currentUser || getState().cart.prices.items.length > 0) return;
    dispatch(GET_STORED_CART(stored));
  },

  orderLoading: () => SET_LOADING_ORDER(true),
  orderLoaded: () => SET_LOADING_ORDER(false),
};
