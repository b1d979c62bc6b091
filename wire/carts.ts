import { z } from 'zod';
import { cartLine, isGiftCardLine, isOfferLine } from './cartLines';
import { dispatchMethods } from './sets';

export const cart = z.strictObject({
  store_id: z.int().positive(),
  dispatch_method: z.enum(dispatchMethods),
  coupon: z.string().optional(),
  /** The code of a gift card. A cart has either this or a coupon. */
  gift_card: z.string().optional(),
  items: z.array(cartLine),
});

/** The body of every call under `/shopping_carts/`. */
export const cartRequest = z
  .strictObject({ with_loyalties: z.boolean(), shopping_cart: cart })
  .refine(
    ({ with_loyalties, shopping_cart }) =>
      with_loyalties ===
      shopping_cart.items.some(line => !isOfferLine(line) && !isGiftCardLine(line) && line.with_loyalty),
    { path: ['with_loyalties'], message: "doesn't fit the lines" },
  );

export type Cart = z.infer<typeof cart>;
export type CartRequest = z.infer<typeof cartRequest>;
