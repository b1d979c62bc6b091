import { DELIVERY_TYPES, type DeliveryType } from '@constants/delivery';
import { isGiftCardLine, type NewLine, type PricedFor } from '@services/models/cart';
import { isSameServing, servingOf } from '../menu/catalogue';
import type { RootState } from '../rootState';

/**
 * How these lines get to the customer. Gift cards go by e-mail: by themselves they count as fetched, so that neither a fee
 * nor the minimum of deliveries applies, whatever the customer has chosen for their food.
 */
const wayOf = <Chosen extends DeliveryType | ''>(lines: readonly NewLine[], chosen: Chosen) =>
  lines.every(isGiftCardLine) ? DELIVERY_TYPES.IN_STORE : chosen;

/** How the cart gets to the customer. */
export const wayOfCart = ({ cart, delivery }: RootState) => wayOf(cart.prices.items, delivery.deliveryType);

/** From where, in which way and by whom these lines would be ordered now; null until a store is known. */
export const buyingOf = (
  state: RootState,
  lines: readonly NewLine[] = state.cart.prices.items,
  serving = servingOf(state),
): PricedFor | null =>
  serving && {
    ...serving,
    type: wayOf(lines, serving.type),
    externalId: state.auth.currentUser?.externalId,
  };

/** Whether the cart shows what it costs now. As long as it doesn't, nobody can order it. */
export const isCartPriced = (state: RootState): boolean => {
  const { items, pricedFor = null } = state.cart.prices;
  if (items.length === 0) return true;
  const buying = buyingOf(state);
  return (
    pricedFor !== null && isSameServing(pricedFor, buying) && pricedFor.externalId === buying?.externalId
  );
};
