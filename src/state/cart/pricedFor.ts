import { DELIVERY_TYPES, type DeliveryType } from '@constants/delivery';
import { isDelivery, isPickUp, isPointDeliveryType } from '@services/delivery/dispatchTypes';
import { isGiftCardLine, type NewLine, type PricedFor } from '@services/models/cart';
import { compareTwoObjects } from '@utils/records';
import { requestedTimeOf } from '../delivery/schedule';
import { servingOf } from '../menu/catalogue';
import type { RootState } from '../rootState';

/**
 * The way of delivery that applies to these lines. Gift cards are sent by e-mail: a cart that has nothing else counts
 * as a pick-up, so that no delivery fee or minimum applies.
 */
const deliveryTypeOf = <Chosen extends DeliveryType | ''>(lines: readonly NewLine[], chosen: Chosen) =>
  lines.every(isGiftCardLine) ? DELIVERY_TYPES.IN_STORE : chosen;

/** The way of delivery that applies to the cart. */
export const cartDeliveryType = ({ cart, delivery }: RootState) =>
  deliveryTypeOf(cart.prices.items, delivery.deliveryType);

/** The address to which the order is delivered, or the name of the store or public place that hands it out. */
export const placeSelector = (state: RootState) => {
  const { selectedStore, selectedPointDelivery } = state.delivery;
  const type = cartDeliveryType(state);
  if (isPointDeliveryType(type)) return selectedPointDelivery?.store.name;
  return isPickUp(type) ? selectedStore?.name : state.auth.activeAddress.textAddress;
};

/** The time for which the order is scheduled, in the backend's format. Orders that the customer collects have none. */
export const requestedTimeSelector = (state: RootState) => {
  const { deliveryTime } = state.delivery;
  return isDelivery(cartDeliveryType(state)) && deliveryTime ? requestedTimeOf(deliveryTime) : null;
};

/**
 * What the prices of these lines depend on at the moment: store, way of delivery and customer. Null until a store is
 * known.
 */
export const pricingContextOf = (
  state: RootState,
  lines: readonly NewLine[] = state.cart.prices.items,
  serving = servingOf(state),
): PricedFor | null =>
  serving && {
    storeId: serving.storeId,
    type: deliveryTypeOf(lines, serving.type),
    externalId: state.auth.currentUser?.externalId,
    session: state.auth.sessions,
  };

/** Whether the cart's prices are up to date. It can't be ordered until they are. */
export const isCartPriced = (state: RootState): boolean => {
  const { items, pricedFor } = state.cart.prices;
  return (
    items.length === 0 || (pricedFor !== undefined && compareTwoObjects(pricedFor, pricingContextOf(state)))
  );
};
