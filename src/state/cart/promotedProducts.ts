import { TYPE_PRODUCT } from '@constants/analytics';
import { cartService } from '@services/cart';
import { menuItemToCartItem } from '@services/cart/menuLines';
import { itemsSerializer } from '@services/cart/request';
import { normalizePromotedProductsResponse } from '@services/cart/suggestedProducts';
import type { PromotedProduct } from '@services/models/menu';
import type { Thunk } from '../core/actions';
import { servingOf } from '../menu/catalogue';
import { cartActions } from './actions';
import { cartFetches, cartSlice } from './slice';

const { ADD_PROMOTED_PRODUCT, CHANGE_PROMOTED_PRODUCT_VARIANT } = cartSlice.actions;

/** Loads the products that are offered before the checkout. */
export const getPromotedProducts = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const serving = servingOf(getState());
  if (!serving) return;
  const { menu, cart } = getState();
  await dispatch(
    cartFetches.GET_PROMOTED_PRODUCTS({
      service: cartService.getPromotedProducts,
      payload: { ...serving, lines: itemsSerializer(cart.prices.items) },
      successSelector: ({ data }) => normalizePromotedProductsResponse(data ?? [], menu.menuList),
    }),
  );
};

/** Adds one unit of an offered product to the cart, in the chosen variant. */
export const addPromotedProductToCart =
  (product: PromotedProduct, selectedVariantId = product.selectedVariantId): Thunk<Promise<void>> =>
  async dispatch => {
    const { id } = product;
    if (selectedVariantId) dispatch(CHANGE_PROMOTED_PRODUCT_VARIANT({ id, selectedVariantId }));
    const line = menuItemToCartItem({ ...product, selectedVariantId });
    if (await dispatch(cartActions.addCartItem(line, TYPE_PRODUCT.CROSS_SELLING))) {
      dispatch(ADD_PROMOTED_PRODUCT(id));
    }
  };
