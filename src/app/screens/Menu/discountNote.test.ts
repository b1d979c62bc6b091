/*
 * Checks which discount text a pizza gets, with the translations loaded first because the texts
 * are compared in Spanish.
 */
import '../../loadTranslations';
import type { PizzaDiscount } from '@state/loyalties/pizzaDiscount';
import { sampleProduct } from '../../../../test/samples';
import { discountNote } from './discountNote';

const pizza = sampleProduct({ id: 7, menuableType: 'Pizza', menuable: { name: 'Pepperoni' } });
const ofFamily: PizzaDiscount = { id: 7, discount: 25, pizzaSize: 'family' };

// Discounts for id 8 must be ignored, even a higher one. With 10 and 25 for the same pizza the
// text names 25 as the upper limit.
test.each<[string | null, PizzaDiscount[]]>([
  ['25% OFF en Familiar', [ofFamily, { id: 8, discount: 50 }]],
  ['25% OFF en Pepperoni', [{ id: 7, discount: 25 }]],
  ['HASTA 25% OFF', [{ id: 7, discount: 10 }, ofFamily]],
  [null, [{ id: 8, discount: 50 }]],
])('tells of a pizza’s discounts: %s', (note, discounts) => {
  expect(discountNote(discounts, pizza)).toBe(note);
});

// The sample is no pizza unless its type says so, and only the id matches.
test('a drink with the id of a pizza has no discount', () => {
  expect(discountNote([ofFamily], sampleProduct({ id: 7 }))).toBeNull();
});
