import type { DeliveryType } from '@constants/delivery';
import { deliveryService } from '@services/delivery';
import { normalizeStore } from '@services/delivery/normalizeStore';
import { changeDelivery } from '@state/delivery/changeDelivery';
import { startApp } from './app';

const address = { id: 1, textAddress: 'Av. Principal 100', latitude: -33.4372, longitude: -70.6506 };

const storeOf = async (id: number, type: DeliveryType) => {
  const answer = await deliveryService.getStoreById(id, type);
  if (!answer.ok) throw new Error(`There is no store ${id}`);
  return normalizeStore(answer.data, type);
};

/** The app of a visitor who looks at the menu of store 7 for a delivery, and can change that. */
export const startShopping = async () => {
  const app = startApp('Menu');
  const move = async (id: number, type: 'kz_delivery' | 'in_store') => {
    const change = { choice: { store: await storeOf(id, type), type }, address, schedule: null };
    await app.dispatch(changeDelivery(change, 'Home'));
  };
  await move(7, 'kz_delivery');
  return { ...app, move, cart: () => app.getState().cart };
};
