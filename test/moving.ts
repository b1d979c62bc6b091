import type { DeliveryType } from '@constants/delivery';
import { deliveryService } from '@services/delivery';
import { normalizeStore } from '@services/delivery/normalizeStore';
import type { Thunk } from '@state/core/actions';
import { changeDelivery } from '@state/delivery/changeDelivery';
import { showHome } from '@state/nav/resets';

const address = { id: 1, textAddress: 'Av. Principal 100', latitude: -33.4372, longitude: -70.6506 };

const storeOf = async (id: number, type: DeliveryType) => {
  const answer = await deliveryService.getStoreById(id, type);
  if (!answer.ok) throw new Error(`There is no store ${id}`);
  return normalizeStore(answer.data, type);
};

/** Moves the customer to the menu of a store. */
export const moveTo =
  (id: number, type: 'kz_delivery' | 'in_store'): Thunk<Promise<void>> =>
  async dispatch => {
    const change = { choice: { store: await storeOf(id, type), type }, address, schedule: null };
    await dispatch(changeDelivery(change, showHome()));
  };
