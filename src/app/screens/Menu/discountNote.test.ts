import '../../loadTranslations';
import type { PizzaDiscount } from '@state/loyalties/pizzaDiscount';
import { discountNote } from './discountNote';

const pizza = { id: 7, name: 'Pepperoni' };
const ofFamily: PizzaDiscount = { id: 7, discount: 25, pizzaSize: 'family' };

test.each<[string | null, PizzaDiscount[]]>([
  ['25% OFF en Familiar', [ofFamily, { id: 8, discount: 50 }]],
  ['25% OFF en Pepperoni', [{ id: 7, discount: 25 }]],
  ['HASTA 25% OFF', [{ id: 7, discount: 10 }, ofFamily]],
  [null, [{ id: 8, discount: 50 }]],
])('tells of a pizza’s discounts: %s', (note, discounts) => {
  expect(discountNote(discounts, pizza)).toBe(note);
});
