/*
 * Checks how many toppings a pizza may have, how many extras are free and which categories are
 * locked, on the menu and inside an offer. The tables pass small recipes and offers to menuTerms
 * and offerTerms, and compare only the terms they return.
 */
import type { CatalogueIngredient, Recipe } from '../models/menu';
import type { Offer } from '../offer/steps';
import { menuTerms, offerTerms } from './terms';

const recipeOf = (count: number, unpermittedModifyCheese = false): Recipe => ({
  unpermittedModifyCheese,
  ingredients: Array.from(
    { length: count },
    (_, id) => ({ id, category: 'meat', priceModifier: true }) as CatalogueIngredient,
  ),
});

const settings = { minimumIngredientsForByopPizza: 2, maximumIngredientsForByopPizza: 8 };
const combo = { customizable: true, freeExtras: 3 } as Offer;
const fixed = { ...combo, customizable: false };

// The expected numbers are the minimum, the maximum and the free extras. A recipe of 12 raises the
// menu's limit of 10 to 12, and one of 9 raises the combo's 8 to 9. In a fixed combo, the 3 free
// extras are themselves the maximum.
test.each([
  ['one’s own pizza', menuTerms({ category: 'byop', freeExtras: 2 }, recipeOf(0)), [1, 10, 2]],
  ['a pizza with a rich recipe', menuTerms({ category: 'specialty' }, recipeOf(12)), [1, 12, 0]],
  ['one’s own in a combo', offerTerms({ category: 'byop' }, recipeOf(0), combo, settings), [2, 8, 3]],
  ['one’s own in a fixed combo', offerTerms({ category: 'byop' }, recipeOf(0), fixed, settings), [2, 3, 3]],
  [
    'another pizza in a combo',
    offerTerms({ category: 'specialty' }, recipeOf(9), combo, settings),
    [1, 9, 0],
  ],
])('how much may be on %s, and what is free', (_, terms, expected) => {
  expect([terms.minIngredients, terms.maxIngredients, terms.freeExtras]).toEqual(expected);
});

test.each<[string, string, Partial<Offer>, string[], string[]]>([
  ['a free combo', 'specialty', {}, [], ['base_cheese', 'meat', 'not_ingredient']],
  ['a fixed combo', 'specialty', { customizable: false }, ['meat', 'not_ingredient'], []],
  ['one’s own pizza in a fixed combo', 'byop', { customizable: false }, [], ['meat', 'not_ingredient']],
  [
    'a combo that names what may change',
    'byop',
    { ingredientsEnabled: ['meat'] },
    ['not_ingredient'],
    ['meat'],
  ],
])('%s keeps what it must', (_, category, offer, locked, open) => {
  const { lockedCategories } = offerTerms({ category }, recipeOf(1), { ...combo, ...offer }, settings);
  // An empty list matches here whatever is locked, so such rows rely on the next check.
  expect(lockedCategories).toEqual(expect.arrayContaining(locked));
  expect(lockedCategories.filter(each => open.includes(each))).toEqual([]);
});

// Compares the whole list, so nothing but the cheese may be locked.
test('a recipe can keep its cheese', () => {
  expect(menuTerms({ category: 'specialty' }, recipeOf(1, true)).lockedCategories).toEqual(['base_cheese']);
});
