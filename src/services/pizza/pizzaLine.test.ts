/*
 * Checks that a pizza becomes a cart line holding only its changes from the recipe, and that the
 * line opens again with the same contents. Each case builds a composition, passes it through
 * buildPizzaForCart and, for whole pizzas, back through reopened. The last test covers toppings
 * that differ between halves.
 */
import type { Ingredient } from '../models/cart';
import type { CatalogueIngredient } from '../models/menu';
import type { Composition, Topping } from './composition';
import { buildPizzaForCart, reopened } from './pizzaLine';

/**
 * Only ingredients that aren't part of the base can cost extra, as isExtra expects.
 */
const ingredient = (id: number, category: string, base = false) =>
  ({ id, name: `Ingrediente ${id}`, category, base, priceModifier: !base }) as CatalogueIngredient;

const sauce = ingredient(1, 'sauce', true);
const cheese = ingredient(2, 'cheese', true);
const [pepperoni, olives, bacon] = [3, 4, 5].map(id => ingredient(id, 'meat'));
const catalogue = [sauce, cheese, pepperoni, olives, bacon] as CatalogueIngredient[];

const topping = (of: CatalogueIngredient | undefined, quantity = 1): Topping =>
  ({ ...of, side: 'all', quantity }) as Topping;

const pizzaWith = (toppings: Topping[]): Composition => ({
  productId: 9,
  name: 'Pepperoni',
  category: 'specialty',
  variants: [{ menuableId: 90, size: 'medium', crust: 'traditional', delta: 0 }],
  size: 'medium',
  crust: 'traditional',
  toppings,
  recipes: { all: [sauce, cheese, pepperoni, olives] as CatalogueIngredient[] },
  freeExtras: 0,
  minIngredients: 1,
  maxIngredients: 10,
  lockedCategories: [],
});

/**
 * Base ingredients are left out of the changes, so these two appear in no expected line.
 */
const plain = [topping(sauce), topping(cheese)];

// The recipe already counts one pepperoni, so a quantity of 2 is told as 1 added, and opens again
// as 1 + 1 = 2.
test.each<[string, Topping[], Partial<Ingredient>[] | undefined]>([
  ['as it is on the menu', [topping(pepperoni), topping(olives)], undefined],
  ['without olives', [topping(pepperoni)], [{ id: 4, action: 'remove' }]],
  [
    'with bacon',
    [topping(pepperoni), topping(olives), topping(bacon)],
    [{ id: 5, action: 'add', quantity: 1 }],
  ],
  ['with more pepperoni', [topping(pepperoni, 2), topping(olives)], [{ id: 3, action: 'add', quantity: 1 }]],
])('a pizza %s is told by its changes, and opens again as it was', (_, toppings, changes) => {
  const pizza = pizzaWith([...plain, ...toppings]);
  const line = buildPizzaForCart(pizza);
  expect(line?.ingredients).toEqual(changes?.map(change => expect.objectContaining(change)));
  // Starts without toppings, so that whatever comes back stems from the recipe and the line.
  const again = reopened(pizzaWith([]), line ?? {}, catalogue);
  // Sorted, because reopened lists the recipe's ingredients before the added ones.
  const contents = ({ toppings: all }: Composition) => all.map(({ id, quantity }) => [id, quantity]).sort();
  expect(contents(again)).toEqual(contents(pizza));
});

test('a pizza with twice its pepperoni on one half, and none on the other, is bought so', () => {
  const onLeft: Topping = { ...topping(pepperoni, 2), side: 'left' };
  const pizza = pizzaWith([...plain, onLeft, topping(olives)]);
  // The pizza in halves needs a variant in the same size and crust, or no line is made.
  const line = buildPizzaForCart({ ...pizza, byHalves: { ...pizza, productId: 8 } });
  expect(line?.halves).toMatchObject({
    left: { ingredients: [{ id: 3, action: 'add', quantity: 1 }] },
    right: { ingredients: [{ id: 3, action: 'remove' }] },
  });
});
