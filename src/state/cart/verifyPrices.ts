import { type Cost, isSameCost } from '@services/cart/cost';
import { ownTexts } from '@translations/tables';
import type { Thunk } from '../core/actions';
import { showFailure } from '../dialog/failures';
import { priceAnew } from './pricing';
import { cartSlice } from './slice';
import { costSelector } from './totals';

const strings = ownTexts(
  {
    totalHasChanged: 'El total de tu pedido ha cambiado. Revísalo y confirma de nuevo.',
    costsMorePoints: 'Tu pedido cuesta ahora {{0}} Crusto Puntos. Revísalo y confirma de nuevo.',
  },
  {
    totalHasChanged: 'O total do teu pedido mudou. Revê-o e confirma de novo.',
    costsMorePoints: 'O teu pedido custa agora {{0}} Pontos Crusto. Revê-o e confirma de novo.',
  },
  {
    cr: {
      totalHasChanged: 'El total de tu pedido ha cambiado. Revisalo y confirmá de nuevo.',
      costsMorePoints: 'Tu pedido cuesta ahora {{0}} Crusto Puntos. Revisalo y confirmá de nuevo.',
    },
  },
);

/** Tells the customer that the cart no longer costs what they have seen. The checkout's total doesn't show points. */
export const tellNewCost =
  (seen: Cost): Thunk =>
  (dispatch, getState) => {
    const { pointsSpent = 0 } = costSelector(getState());
    const costsMorePoints = pointsSpent > (seen.pointsSpent ?? 0);
    dispatch(
      showFailure(costsMorePoints ? strings.COSTS_MORE_POINTS(pointsSpent) : strings.TOTAL_HAS_CHANGED()),
    );
  };

/**
 * Whether the cart can be ordered for the money and points that the customer has seen. Promotions can end at any hour,
 * and a visitor who signs in may have other prices. If the cost has changed, the customer sees the new one first.
 */
export const verifyPrices = (): Thunk<Promise<boolean>> => async (dispatch, getState) => {
  const seen = costSelector(getState());
  dispatch(cartSlice.actions.GIVE_UP_PRICING());
  if (!(await dispatch(priceAnew()))) return false;
  if (isSameCost(costSelector(getState()), seen)) return true;
  dispatch(tellNewCost(seen));
  return false;
};
