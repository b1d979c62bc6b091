import { isGiftCardLine } from '../../wire/cartLines';
import type { Cart } from '../../wire/carts';
import type { Way } from './orderSteps';

export const isDigital = ({ items }: Pick<Cart, 'items'>) => items.every(isGiftCardLine);

/** Returns how a cart is delivered, possibly to a public place. */
export function wayOf(cart: Cart, space: { ziduruvar: boolean } | undefined): Way {
  if (isDigital(cart)) return 'email';
  if (space?.ziduruvar) return 'car';
  return cart.dispatch_method === 'kz_delivery' ? 'home' : 'store';
}
