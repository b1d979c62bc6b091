import type { MenuEntry } from '../models/menu';
import { pizzaOf } from '../pizza/menuPizzas';
import { offeredPizza } from './menu';
import type { StepChoice } from './steps';

test('an offer has its pizza in a size that the menu hides, for what that adds to it', () => {
  const variant = (menuableId: number, size: string) => ({
    menuableId,
    price: 9000,
    menuable: { size, crust: 'thin', hidden: true },
  });
  const menuable = { id: 9, name: 'Pepperoni', category: 'pizza' };
  const entry = { menuable, menuableType: 'Pizza', variants: [variant(1, 'medium'), variant(2, 'family')] };
  const choice = { product: { menuable: { productId: 9 } }, versions: [{ menuableId: 2, delta: 500 }] };
  const offered = offeredPizza([entry as MenuEntry], choice as unknown as StepChoice);
  expect(offered && pizzaOf(offered).variants).toMatchObject([{ menuableId: 2, size: 'family', price: 500 }]);
});
