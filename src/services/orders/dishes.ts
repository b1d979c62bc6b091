import type * as wire from '@wire/orders';
import { requestLine } from '../cart/request';
import type { NewLine } from '../models/cart';

type Dish =
  | { menuable_id: number; quantity: number }
  | { offer_id: number; quantity: number }
  | { amount: number };

const nameOf = (dish: Dish) => {
  if ('amount' in dish) return `gift card of ${dish.amount}`;
  return 'offer_id' in dish ? `offer ${dish.offer_id}` : `product ${dish.menuable_id}`;
};

/** A text of all dishes with their quantities. It is equal for equal dishes in any order. */
const countOf = (dishes: readonly Dish[]) => {
  const units = new Map<string, number>();
  for (const dish of dishes) {
    const quantity = 'quantity' in dish ? dish.quantity : 1;
    units.set(nameOf(dish), (units.get(nameOf(dish)) ?? 0) + quantity);
  }
  return JSON.stringify([...units].sort());
};

/**
 * Whether an order consists of these lines. Only dishes and quantities are compared, because the backend may write
 * extras differently.
 */
export const isMadeOf = (
  { items = [], offer_items = [], gift_card_items = [] }: Partial<wire.OrderRecord>,
  lines: readonly NewLine[],
) => countOf([...items, ...offer_items, ...gift_card_items]) === countOf(lines.map(requestLine));
