import { startApp } from './app';
import { moveTo } from './moving';

/** The app of a visitor who looks at the menu of store 7 for a delivery, and can change that. */
export const startShopping = async () => {
  const app = startApp('Menu');
  const move = (id: number, type: 'kz_delivery' | 'in_store') => app.dispatch(moveTo(id, type));
  await move(7, 'kz_delivery');
  return { ...app, move, cart: () => app.getState().cart };
};
