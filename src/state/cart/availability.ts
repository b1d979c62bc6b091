import { isAvailable } from '@services/cart/availability';
import { type CartLine, isProductLine } from '@services/models/cart';
import { isLoggedUserSelector } from '../auth/selectors';
import { getUserInfo } from '../auth/session/userInfo';
import type { Thunk } from '../core/actions';
import { catalogueOf } from '../menu/catalogue';
import { availablePromotionsSelector } from '../offer/selectors';
import type { RootState } from '../rootState';

/** Reloads the customer's record, because points may have been spent or the phone number changed on another device. */
export const refreshCustomer = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  if (isLoggedUserSelector(getState())) await dispatch(getUserInfo());
};

/**
 * Selects the lines that the store sells to this customer: some promotions need a level, and products for points need
 * enough of them. A guest may have taken over the cart of a customer whose session has ended.
 */
export const availabilityIn = (state: RootState) => {
  const catalogue = { ...catalogueOf(state), promotions: availablePromotionsSelector(state) };
  const { auth, cart } = state;
  const hasPoints = (cart.prices.pointsSpent ?? 0) <= (auth.currentUser?.totalPoints ?? 0);
  return (line: CartLine) =>
    isAvailable(catalogue, line) && (hasPoints || !(isProductLine(line) && line.withLoyalty));
};
