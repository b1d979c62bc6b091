import { isAvailable } from '@services/cart/availability';
import { type CartLine, isProductLine } from '@services/models/cart';
import { isLoggedUserSelector } from '../auth/selectors';
import { getUserInfo } from '../auth/session/userInfo';
import { cartActions } from '../cart/actions';
import { priceAnew } from '../cart/pricing';
import { takeCart } from '../cart/takeCart';
import type { Thunk } from '../core/actions';
import { deliveryActions } from '../delivery/actions';
import { dialogActions } from '../dialog/actions';
import { orderDialogs } from '../dialog/entries/orders';
import { catalogueOf, refreshCatalogue } from '../menu/catalogue';
import type { RootState } from '../rootState';

/** Reloads the customer's record, because points may have been spent or the phone number changed on another device. */
const refreshCustomer = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  if (isLoggedUserSelector(getState())) await dispatch(getUserInfo());
};

/** Selects the lines that the store sells and for which the customer has enough points. */
const availabilityIn = (state: RootState) => {
  const catalogue = catalogueOf(state);
  const { auth, cart } = state;
  const hasPoints = (cart.prices.pointsSpent ?? 0) <= (auth.currentUser?.totalPoints ?? 0);
  return (line: CartLine) =>
    isAvailable(catalogue, line) && (hasPoints || !(isProductLine(line) && line.withLoyalty));
};

/**
 * Splits the cart into lines that are available and lines that aren't. By default the menu and the customer's record
 * are reloaded first.
 */
export const refreshAndValidateCartItems =
  (refresh = true): Thunk<Promise<{ cartItems: CartLine[]; missingItems: CartLine[] }>> =>
  async (dispatch, getState) => {
    if (refresh)
      await Promise.all([
        dispatch(refreshCatalogue()),
        dispatch(deliveryActions.refreshStore()),
        dispatch(refreshCustomer()),
      ]);
    const { items } = getState().cart.prices;
    const isAvailable = availabilityIn(getState());
    return {
      cartItems: items.filter(isAvailable),
      missingItems: items.filter(line => !isAvailable(line)),
    };
  };

/** Tells the customer what is no longer available, and offers to continue without it. */
export const showBlockedItems =
  (missingItems: readonly CartLine[]): Thunk =>
  (dispatch, getState) => {
    const onRemove = () => {
      const left = getState().cart.prices.items.filter(availabilityIn(getState()));
      return dispatch(cartActions.replaceCartItems(left));
    };
    dispatch(dialogActions.showDialog(orderDialogs.blockedItems({ missingItems, onRemove })));
  };

/** Whether the whole cart is still available. If it isn't, the customer is told. */
export const verifyCartItems =
  (refresh = true): Thunk<Promise<boolean>> =>
  async dispatch => {
    const { missingItems } = await dispatch(refreshAndValidateCartItems(refresh));
    if (missingItems.length > 0) dispatch(showBlockedItems(missingItems));
    return missingItems.length === 0;
  };

/** Tries again to price a cart that has no prices. The reason may be a product that is no longer available. */
export const retryPrices = () =>
  takeCart(async dispatch => {
    if (await dispatch(verifyCartItems())) await dispatch(priceAnew());
    return null;
  });
