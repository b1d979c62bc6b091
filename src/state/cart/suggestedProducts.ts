import { TYPE_PRODUCT } from '@constants/analytics';
import { cartService } from '@services/cart';
import { menuItemToCartItem } from '@services/cart/menuLines';
import { itemsSerializer } from '@services/cart/request';
import { normalizeSuggestionsResponse } from '@services/cart/suggestedProducts';
import type { MenuEntry } from '@services/models/menu';
import type { Thunk } from '../core/actions';
import { canSellAlcohol } from '../menu/alcohol';
import { servingOf } from '../menu/catalogue';
import type { RootState } from '../rootState';
import { cartActions } from './actions';
import { cartFetches } from './slice';

/**
 * Whether the customer may buy a product. Alcohol is only for customers who have confirmed their age, at the hours when
 * its sale is allowed.
 */
const mayBuy =
  (state: RootState) =>
  ({ menuable }: MenuEntry) =>
    !menuable.isAlcohol || (Boolean(state.auth.legalAge) && canSellAlcohol(state));

/** Loads products that are suggested because of the cart's contents. */
export const getSuggestions = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const serving = servingOf(getState());
  if (!serving) return;
  const { items } = getState().cart.prices;
  await dispatch(
    cartFetches.GET_SUGGESTIONS({
      service: cartService.getSuggestions,
      payload: { ...serving, lines: itemsSerializer(items) },
      successSelector: ({ data }, state) =>
        normalizeSuggestionsResponse(data ?? [], state.menu.menuList, mayBuy(state)),
    }),
  );
};

/** Adds one unit of a suggested product to the cart, paid with money or with points. */
export const addSuggestedItemToCart = (entry: MenuEntry, withLoyalty = false) =>
  cartActions.addCartItem({ ...menuItemToCartItem(entry), withLoyalty }, TYPE_PRODUCT.UPSELLING);
