import { isAvailable, validateCartItems } from '@services/cart/availability';
import type { CartLine } from '@services/models/cart';
import type { Catalogue } from '@services/models/menu';
import { cartActions } from '../cart/actions';
import type { Thunk } from '../core/actions';
import { dialogActions } from '../dialog/actions';
import { orderDialogs } from '../dialog/entries/orders';
import { loadCatalogue, replaceCatalogue, servingOf } from '../menu/catalogue';
import type { RootState } from '../rootState';

export const catalogueOf = ({ menu, pizza, offer }: RootState): Catalogue => ({
  menuList: menu.menuList,
  banners: menu.banners,
  ingredients: pizza.ingredients,
  promotions: offer.promotions,
});

/** Looks what the store sells now; false where that can't be had. */
export const refreshCatalogue = (): Thunk<Promise<boolean>> => async (dispatch, getState) => {
  const serving = servingOf(getState());
  const catalogue = serving && (await loadCatalogue(serving));
  if (!catalogue) return false;
  dispatch(replaceCatalogue(catalogue, serving));
  return true;
};

/** Parts the cart into what is still sold and what isn't, by default after a look at what the store sells now. */
export const refreshAndValidateCartItems =
  (refresh = true): Thunk<Promise<{ cartItems: CartLine[]; missingItems: CartLine[] }>> =>
  async (dispatch, getState) => {
    if (refresh) await dispatch(refreshCatalogue());
    return validateCartItems(getState().cart.prices.items, catalogueOf(getState()));
  };

/** Tells what is no longer sold, and offers to go on without it. */
export const showBlockedItems =
  (missingItems: readonly CartLine[]): Thunk =>
  (dispatch, getState) => {
    const onRemove = () => {
      const state = getState();
      const left = state.cart.prices.items.filter(line => isAvailable(catalogueOf(state), line));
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
