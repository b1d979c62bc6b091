import type { MenuEntry } from '../models/menu';
import { pizzaOf } from '../pizza/menuPizzas';
import { offeredPizza } from './menu';
import type { StepChoice } from './steps';

const variant = (menuableId: number, size: string) => ({
  menuableId,
  price: 9000,
  menuable: { size, crust: 'thin', hidden: true },
});
const menuable = { id: 9, name: 'Pepperoni', category: 'pizza' };
const entry = { menuable, menuableType: 'Pizza', variants: [variant(1, 'medium'), variant(2, 'family')] };

test.each([
  ['in a size that the menu hides', [entry as MenuEntry]],
  ['in a size that the menu lacks', [{ ...entry, variants: [variant(1, 'medium')] } as MenuEntry]],
  ['that the menu doesn’t list', []],
])('an offer has a pizza %s, for what that adds to it', (_, menu) => {
  const version = { menuableId: 2, delta: 500, menuable: { productId: 9, size: 'family', crust: 'thin' } };
  const choice = { product: version, versions: [version] } as unknown as StepChoice;
  expect(pizzaOf(offeredPizza(menu, choice))).toMatchObject({
    productId: 9,
    variants: [{ menuableId: 2, size: 'family', price: 500 }],
  });
});
