import type { CatalogueIngredient } from '../models/menu';
import { type Composition, changeSize, type PizzaProduct, withSoldHalves, withVersion } from './composition';

const ham = { id: 1, name: 'Jamón', category: 'meat' } as CatalogueIngredient;

const pizzaIn = (productId: number, ...sizes: string[]): PizzaProduct => ({
  productId,
  name: `Pizza ${productId}`,
  category: 'specialty',
  variants: sizes.flatMap((size, index) =>
    ['thin', 'traditional'].map((crust, place) => ({
      menuableId: 100 * productId + 10 * index + place,
      delta: 1000 * index + 100 * place,
      size,
      crust,
    })),
  ),
});

const whole: Composition = {
  ...pizzaIn(1, 'medium', 'family'),
  size: 'medium',
  crust: 'traditional',
  toppings: [{ ...ham, side: 'left', quantity: 1 }],
  recipes: { left: [ham], right: [] },
  halves: { left: pizzaIn(2, 'medium'), right: pizzaIn(3, 'medium', 'family') },
  ownHalf: { pizza: pizzaIn(4, 'medium', 'family'), recipe: [] },
  freeExtras: 0,
  minIngredients: 1,
  maxIngredients: 10,
  lockedCategories: [],
};

test('a new size is priced with its cheapest crust, and may still ask for one', () => {
  const larger = changeSize(whole, 'family', true);
  expect([larger.crust, withVersion(larger).crust]).toEqual([null, 'thin']);
  expect(changeSize(whole, 'family', false).crust).toBe('thin');
  expect(withVersion(whole)).toEqual(whole);
});

test('a half that isn’t sold in a new size becomes the customer’s own, and comes back with the old size', () => {
  const larger = changeSize(whole, 'family', true);
  const { halves, toppings } = withSoldHalves(larger, []);
  expect([halves?.left.productId, halves?.right.productId, toppings]).toEqual([4, 3, []]);
  expect(withSoldHalves(changeSize(larger, 'medium', true), []).halves?.left.productId).toBe(2);
});
