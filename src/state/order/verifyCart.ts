import type { CartLine } from '@services/models/cart';
import { availabilityIn, refreshCustomer } from '../cart/availability';
import { priceAnew, showBlockedItems } from '../cart/pricing';
import { takeCart } from '../cart/takeCart';
import type { Thunk } from '../core/actions';
import { deliveryActions } from '../delivery/actions';
import { refreshCatalogue } from '../menu/catalogue';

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
  takeCart(
    async dispatch => {
      if (await dispatch(verifyCartItems())) await dispatch(priceAnew());
      return null;
    },
    { isOrder: false },
  );
