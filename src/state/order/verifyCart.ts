import { authService } from '@services/auth';
import { isAvailable } from '@services/cart/availability';
import { type CartLine, isProductLine } from '@services/models/cart';
import { authSlice } from '../auth/slice';
import { cartActions } from '../cart/actions';
import { priceAnew } from '../cart/pricing';
import { takeCart } from '../cart/takeCart';
import type { Thunk } from '../core/actions';
import { deliveryActions } from '../delivery/actions';
import { dialogActions } from '../dialog/actions';
import { orderDialogs } from '../dialog/entries/orders';
import { catalogueOf, refreshCatalogue } from '../menu/catalogue';
import type { RootState } from '../rootState';

/** Looks how many points the customer has, who may have spent some on another device. */
const refreshPoints = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  if (!getState().cart.prices.pointsSpent) return;
  const answer = await authService.getUserInfo();
  if (answer.ok) dispatch(authSlice.actions.UPDATE_CONFIRMED_POINTS(answer.data.total_points));
};

/** Tells the lines that the store sells, and that the customer's points pay for where they are to. */
const obtainableIn = (state: RootState) => {
  const catalogue = catalogueOf(state);
  const { auth, cart } = state;
  const hasPoints = (cart.prices.pointsSpent ?? 0) <= (auth.currentUser?.totalPoints ?? 0);
  return (line: CartLine) =>
    isAvailable(catalogue, line) && (hasPoints || !(isProductLine(line) && line.withLoyalty));
};

/** Parts the cart into what can still be had and what can't, by default after a look at how things are now. */
export const refreshAndValidateCartItems =
  (refresh = true): Thunk<Promise<{ cartItems: CartLine[]; missingItems: CartLine[] }>> =>
  async (dispatch, getState) => {
    if (refresh)
      await Promise.all([
        dispatch(refreshCatalogue()),
        dispatch(deliveryActions.refreshStore()),
        dispatch(refreshPoints()),
      ]);
    const { items } = getState().cart.prices;
    const isObtainable = obtainableIn(getState());
    return {
      cartItems: items.filter(isObtainable),
      missingItems: items.filter(line => !isObtainable(line)),
    };
  };

/** Tells what can't be had any more, and offers to go on without it. */
export const showBlockedItems =
  (missingItems: readonly CartLine[]): Thunk =>
  (dispatch, getState) => {
    const onRemove = () => {
      const left = getState().cart.prices.items.filter(obtainableIn(getState()));
      return dispatch(cartActions.replaceCartItems(left));
    };
    dispatch(dialogActions.showDialog(orderDialogs.blockedItems({ missingItems, onRemove })));
  };

/** Whether all of the cart can still be had. What can't is told. */
export const verifyCartItems =
  (refresh = true): Thunk<Promise<boolean>> =>
  async dispatch => {
    const { missingItems } = await dispatch(refreshAndValidateCartItems(refresh));
    if (missingItems.length > 0) dispatch(showBlockedItems(missingItems));
    return missingItems.length === 0;
  };

/** Another try for a cart that has no prices: something that can't be had any more may be the reason. */
export const retryPrices = () =>
  takeCart(async dispatch => {
    if (await dispatch(verifyCartItems())) await dispatch(priceAnew());
    return null;
  });
