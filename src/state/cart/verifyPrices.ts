import { isSameCost } from '@services/cart/cost';
import { ownTexts } from '@translations/tables';
import type { Thunk } from '../core/actions';
import { showFailure } from '../dialog/failures';
import { priceAnew } from './pricing';
import { cartSlice } from './slice';
import { costSelector } from './totals';

const strings = ownTexts(
  { totalHasChanged: 'El total de tu pedido ha cambiado. Revísalo y confirma de nuevo.' },
  { totalHasChanged: 'O total do teu pedido mudou. Revê-o e confirma de novo.' },
  { cr: { totalHasChanged: 'El total de tu pedido ha cambiado. Revisalo y confirmá de nuevo.' } },
);

export const tellNewTotal = () => showFailure(strings.TOTAL_HAS_CHANGED());

/**
 * Whether the cart can be ordered for the money and points that the customer has seen. Promotions can end at any hour,
 * and a visitor who signs in may have other prices. If the cost has changed, the customer sees the new one first.
 */
export const verifyPrices = (): Thunk<Promise<boolean>> => async (dispatch, getState) => {
  const seen = costSelector(getState());
  dispatch(cartSlice.actions.GIVE_UP_PRICING());
  if (!(await dispatch(priceAnew()))) return false;
  if (isSameCost(costSelector(getState()), seen)) return true;
  dispatch(tellNewTotal());
  return false;
};
