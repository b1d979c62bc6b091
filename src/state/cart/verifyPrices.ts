import { type Cost, isSameCost } from '@services/cart/cost';
import { signatureOf } from '@services/cart/request';
import { ownTexts } from '@translations/tables';
import { compareTwoObjects } from '@utils/records';
import type { Thunk } from '../core/actions';
import { showFailure } from '../dialog/failures';
import { paymentMethodSelector } from '../payment/selectors';
import type { RootState } from '../rootState';
import { cartDeliveryType, placeSelector, requestedTimeSelector } from './pricedFor';
import { priceAnew } from './pricing';
import { cartSlice } from './slice';
import { costSelector } from './totals';

const strings = ownTexts(
  {
    totalHasChanged: 'El total de tu pedido ha cambiado. Revísalo y confirma de nuevo.',
    costsMorePoints: 'Tu pedido cuesta ahora {{0}} Crusto Puntos. Revísalo y confirma de nuevo.',
    hasChanged: 'Tu pedido ha cambiado. Revísalo y confirma de nuevo.',
  },
  {
    totalHasChanged: 'O total do teu pedido mudou. Revê-o e confirma de novo.',
    costsMorePoints: 'O teu pedido custa agora {{0}} Pontos Crusto. Revê-o e confirma de novo.',
    hasChanged: 'O teu pedido mudou. Revê-o e confirma de novo.',
  },
  {
    cr: {
      totalHasChanged: 'El total de tu pedido ha cambiado. Revisalo y confirmá de nuevo.',
      costsMorePoints: 'Tu pedido cuesta ahora {{0}} Crusto Puntos. Revisalo y confirmá de nuevo.',
      hasChanged: 'Tu pedido ha cambiado. Revisalo y confirmá de nuevo.',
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

/** What the checkout shows about an order. */
export interface ShownOrder {
  cost: Cost;
  /** What is ordered, how it is paid, and how, where and when it arrives. */
  choices: object;
}

export const shownOrder = (state: RootState): ShownOrder => ({
  cost: costSelector(state),
  choices: {
    // Another tab of the browser may have replaced a dish by one of the same price.
    dishes: signatureOf(state.cart.prices.items),
    method: paymentMethodSelector(state)?.key,
    type: cartDeliveryType(state),
    place: placeSelector(state),
    time: requestedTimeSelector(state),
  },
});

/**
 * Whether the cart can be ordered as the customer has seen it when confirming, for the same money and points. Promotions
 * can end at any hour, and a visitor who signs in may have other prices. If anything has changed, the customer sees that
 * first.
 */
export const verifyPrices =
  (shown?: ShownOrder): Thunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const seen = shown ?? shownOrder(getState());
    dispatch(cartSlice.actions.GIVE_UP_PRICING());
    if (!(await dispatch(priceAnew()))) return false;
    const { cost, choices } = shownOrder(getState());
    if (!isSameCost(cost, seen.cost)) dispatch(tellNewCost(seen.cost));
    else if (compareTwoObjects(choices, seen.choices)) return true;
    else dispatch(showFailure(strings.HAS_CHANGED()));
    return false;
  };
