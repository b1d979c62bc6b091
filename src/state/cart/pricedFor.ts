import type { PricedFor } from '@services/models/cart';
import { isSameServing, servingOf } from '../menu/catalogue';
import type { RootState } from '../rootState';

/** From where, in which way and by whom the cart would be ordered now; null until a store is known. */
export const buyingOf = (state: RootState, serving = servingOf(state)): PricedFor | null =>
  serving && { ...serving, externalId: state.auth.currentUser?.externalId };

/** Whether the cart shows what it costs now. As long as it doesn't, nobody can order it. */
export const isCartPriced = (state: RootState): boolean => {
  const { items, pricedFor = null } = state.cart.prices;
  if (items.length === 0) return true;
  const buying = buyingOf(state);
  return (
    pricedFor !== null && isSameServing(pricedFor, buying) && pricedFor.externalId === buying?.externalId
  );
};
