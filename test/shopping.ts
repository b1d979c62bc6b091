import { startApp } from './app';
import { moveTo } from './moving';

/** Opens the app for a visitor who wants a delivery from store 7. `move` changes the store and the way of delivery. */
export const startShopping = async () => {
  const app = startApp('Menu');
  const move = (id: number, type: 'kz_delivery' | 'in_store') => app.dispatch(moveTo(id, type));
  await move(7, 'kz_delivery');
  return { ...app, move, cart: () => app.getState().cart };
};
