import { deviceRecord } from '@platform/storage';
import type { Prices } from './models/cart';

/** The cart as the app left it, for the next start. */
const storedCart = deviceRecord<{ prices: Prices }>('@Cart:cart');

export const cartService = {
  setCart: storedCart.set,
  removeCart: storedCart.remove,
};
