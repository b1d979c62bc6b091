/*
 * Checks how the type decides between two menu products that share an id.
 */
import { sampleProduct } from '../../../test/samples';
import { findItemById } from './findItemById';

test('a pizza is told from a drink with the same id', () => {
  const drink = sampleProduct({ id: 7 });
  const pizza = sampleProduct({ id: 7, menuableType: 'Pizza' });
  const menu = [drink, pizza];
  expect(findItemById(menu, 7, 'PizzaVariant')).toBe(pizza);
  expect(findItemById(menu, 7, 'Complement')).toBe(drink);
  // Without a type the id alone decides, so the first entry wins.
  expect(findItemById(menu, 7)).toBe(drink);
});
