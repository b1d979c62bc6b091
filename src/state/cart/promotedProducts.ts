import { cartService } from '@services/cart';
import { inRequestForm } from '@services/cart/request';
import type { Thunk } from '../core/actions';
import { servingOf } from '../menu/catalogue';
import { cartFetches } from './slice';

/** Asks what goes well with the cart. What the menu doesn't have is left out. */
export const getPromotedProducts = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const serving = servingOf(getState());
  if (!serving) return;
  const { menu, cart } = getState();
  await dispatch(
    cartFetches.GET_PROMOTED_PRODUCTS({
      service: cartService.getPromotedProducts,
      payload: { ...serving, lines: cart.prices.items.map(inRequestForm) },
      successSelector: ({ data }) =>
        (data ?? []).flatMap(({ id }) => menu.menuList.find(({ menuableId }) => menuableId === id) ?? []),
    }),
  );
};
