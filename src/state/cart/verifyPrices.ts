import type { Prices } from '@services/models/cart';
import { ownTexts } from '@translations/tables';
import type { Thunk } from '../core/actions';
import { showFailure } from '../dialog/failures';
import { isCartPriced } from './pricedFor';
import { priceAnew } from './pricing';
import { cartSlice } from './slice';
import { totalPriceSelector } from './totals';

const strings = ownTexts(
  { totalHasChanged: 'El total de tu pedido ha cambiado. Revísalo y confirma de nuevo.' },
  { totalHasChanged: 'O total do teu pedido mudou. Revê-o e confirma de novo.' },
  { cr: { totalHasChanged: 'El total de tu pedido ha cambiado. Revisalo y confirmá de nuevo.' } },
);

/** In milliseconds. Benefits and promotions have their days and hours. */
const PRICES_LAST = 5 * 60_000;

const areOutdated = ({ items, pricedAt = 0 }: Prices) =>
  items.length > 0 && Date.now() - pricedAt > PRICES_LAST;

/**
 * Whether the cart may be ordered for the total that the customer has seen. Who has become another customer on the way,
 * as a visitor does who tells their name, may have another one, and sees it first.
 */
export const verifyPrices = (): Thunk<Promise<boolean>> => async (dispatch, getState) => {
  if (isCartPriced(getState()) && !areOutdated(getState().cart.prices)) return true;
  const seen = totalPriceSelector(getState());
  const isPriced = await dispatch(priceAnew({ force: true }));
  if (isPriced && totalPriceSelector(getState()) === seen) return true;
  dispatch(cartSlice.actions.SET_LOADING_ORDER(false));
  if (isPriced) dispatch(showFailure(strings.TOTAL_HAS_CHANGED()));
  return false;
};
