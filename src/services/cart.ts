import { deviceRecord } from '@platform/storage';
import { isNumber, withFields } from '@utils/shapes';
import type { Prices } from './models/cart';

/** The cart as the app left it, for the next start. */
const storedCart = deviceRecord(
  '@Cart:cart',
  withFields<{ prices: Prices }>({ prices: withFields<Prices>({ total: isNumber }) }),
);

export const cartService = {
  setCart: storedCart.set,
  removeCart: storedCart.remove,
};
