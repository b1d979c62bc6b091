import { DELIVERY_TYPES } from '@constants/delivery';
import { deliveryService } from '@services/delivery';
import { isPickUp } from '@services/delivery/dispatchTypes';
import { normalizeHotspot } from '@services/delivery/normalizeStore';
import type { Address } from '@services/models/address';
import { onlyGiftCardsInCart } from '../cart/totals';
import type { Thunk } from '../core/actions';
import { loadCatalogue } from '../menu/catalogue';
import type { RootState } from '../rootState';
import { moveCart } from './moveCart';

const { IN_STORE } = DELIVERY_TYPES;

/** Whether somebody would set out with a cart that holds nothing to carry. */
const isDeliveredInVain = (state: RootState) =>
  state.cart.prices.items.length > 0 &&
  onlyGiftCardsInCart(state) &&
  !isPickUp(state.delivery.deliveryType) &&
  Boolean(state.auth.activeAddress.textAddress);

/**
 * Gift cards go by e-mail. A cart of nothing else becomes a pick-up at the next store, so that neither a fee nor the
 * minimum of deliveries applies. Where none is known, the cart stays as it is.
 */
export const pickUpGiftCards = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  if (!isDeliveredInVain(getState())) return;
  const { cart, auth } = getState();
  const { items } = cart.prices;
  const address = auth.activeAddress as Address;
  const isAbandoned = () => {
    const now = getState();
    const isSame = now.cart.prices.items === items && now.auth.activeAddress === address;
    return !isSame || !isDeliveredInVain(now) || now.cart.loadingOrder;
  };
  const answer = await deliveryService.getPointDeliveryTypeByLocation(address);
  const store = answer.ok ? normalizeHotspot(answer.data).pickupStores[0] : undefined;
  const catalogue = store && (await dispatch(loadCatalogue({ storeId: store.id, type: IN_STORE })));
  // What is on its way into the cart may be food.
  if (!catalogue || isAbandoned() || getState().cart.pricesLoading) return;
  const change = { choice: { store, type: IN_STORE }, address, schedule: null };
  await dispatch(moveCart({ change, catalogue, missing: [], isAbandoned, isQuiet: true }));
};
