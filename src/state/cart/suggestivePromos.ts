import { cartService } from '@services/cart';
import { adding, removingOne } from '@services/cart/lineList';
import { itemsSerializer } from '@services/cart/request';
import {
  type GroupProduct,
  isProductLine,
  type NewLine,
  type OfferProposal,
  type ProductLine,
  type SelectedPromo,
} from '@services/models/cart';
import { getPriceDifference } from '@services/offer/priceDifference';
import { keysToCamelCase } from '@utils/keyCase';
import type { Thunk } from '../core/actions';
import { servingOf } from '../menu/catalogue';
import { cartActions } from './actions';
import { isCartPriced } from './pricedFor';
import { saveCart } from './pricing';
import { selectedPromoLine } from './selectors';
import { cartFetches, cartSlice } from './slice';

const { SET_SELECTED_PROMO } = cartSlice.actions;

/** Asks which promotions would make the cart cheaper. */
export const getSuggestivePromo = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const serving = servingOf(getState());
  const { items } = getState().cart.prices;
  if (!serving || items.length === 0 || !isCartPriced(getState())) return;
  await dispatch(
    cartFetches.GET_SUGGESTIVE_PROMO({
      service: cartService.getSuggestivePromo,
      payload: { ...serving, lines: itemsSerializer(items) },
      // They fit only the cart that they were asked for.
      isAbandoned: () => getState().cart.prices.items !== items,
      successSelector: ({ data }) =>
        keysToCamelCase(data ?? []).map(promo => ({
          ...promo,
          saving: promo.saving || getPriceDifference(promo, items),
        })),
    }),
  );
};

/** Takes each product of the promotion out of the cart, one unit of one line for each. */
const handOver = (items: readonly NewLine[], { matchedItems }: OfferProposal) => {
  const groupProducts: GroupProduct[] = [];
  const taken: ProductLine[] = [];
  let rest = items;
  for (const { menuableId, menuableType, offerGroupId } of matchedItems) {
    const line = rest
      .filter(isProductLine)
      .find(each => each.menuableId === menuableId && each.menuableType === menuableType);
    if (!line) return null;
    rest = removingOne(line)(rest);
    taken.push({ ...line, quantity: 1 } as ProductLine);
    const { name, variantName, ingredients, halves, side } = line;
    const content = { name, variantName, ingredients, halves, side };
    groupProducts.push({ menuableId, menuableType, offerGroupId, ...content });
  }
  return { rest, taken, groupProducts };
};

/** Also for the next start, at which the promotion can still be given back. */
const select =
  (promo: SelectedPromo | null): Thunk =>
  dispatch => {
    dispatch(SET_SELECTED_PROMO(promo));
    dispatch(saveCart());
  };

/** Folds products of the cart into a promotion. */
export const addPromoSellingOfferToCart =
  (promo: OfferProposal): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const handed = handOver(getState().cart.prices.items, promo);
    if (!handed || getState().cart.pricesLoading) return;
    const { rest, taken, groupProducts } = handed;
    const line = {
      offerId: promo.id,
      offerType: promo.offerType,
      name: promo.name,
      groupProducts,
      quantity: 1,
    };
    if (await dispatch(cartActions.replaceCartItems([line, ...rest]))) {
      dispatch(select({ ...promo, taken }));
    }
  };

/** Puts back what the promotion took. */
export const clearCurrentSelectedPromo = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const { selectedPromo, prices, pricesLoading } = getState().cart;
  const line = selectedPromoLine(getState());
  if (!selectedPromo || !line || pricesLoading) return;
  const restored = selectedPromo.taken.reduce<readonly NewLine[]>(
    (lines, each) => adding(each)(lines),
    removingOne(line)(prices.items),
  );
  if (await dispatch(cartActions.replaceCartItems(restored))) dispatch(select(null));
};
