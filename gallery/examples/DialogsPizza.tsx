/*
 * Sets up examples of the dialog that modifies a pizza, for an entry of the menu and for a line of
 * the cart. The pizzas come from the menu in the store, so moveTo is passed along to prepare it,
 * and a missing entry raises an error.
 */
import { menuItemToCartItem } from '@services/cart/menuLines';
import type { ProductLine } from '@services/models/cart';
import type { MenuEntry } from '@services/models/menu';
import { cartActions } from '@state/cart/actions';
import type { Thunk } from '@state/core/actions';
import { store } from '@state/store';
import { pizzaDialogs } from '../../src/app/unused/pizzaDialogs';
import { moveTo } from '../../test/moving';
import { opening } from '../opening';

const pizzaOf = (category: string): MenuEntry => {
  // Reads the menu as it is at the moment of the call and takes the first entry of the category.
  const entry = store.getState().menu.menuList.find(({ menuable }) => menuable.category === category);
  if (!entry) throw new Error('The backend doesn’t answer');
  return entry;
};

const buyPizza: Thunk<Promise<void>> = async dispatch => {
  // Has to be awaited before the next line, because pizzaOf looks into the menu at once.
  await dispatch(moveTo(7, 'kz_delivery'));
  await dispatch(cartActions.replaceCartItems([menuItemToCartItem(pizzaOf('pizza'))]));
};

export const examples = {
  'From the menu': opening(
    () => pizzaDialogs.modifyPizza({ entry: pizzaOf('pizza') }),
    moveTo(7, 'kz_delivery'),
  ),
  'One’s own': opening(() => pizzaDialogs.modifyPizza({ entry: pizzaOf('byop') }), moveTo(7, 'kz_delivery')),
  'Of the cart': opening(() => {
    // buyPizza replaces the cart with a single pizza, so the first line is the one to modify. The
    // cast below checks nothing at run time.
    const [line] = store.getState().cart.prices.items;
    return pizzaDialogs.modifyPizza({ entry: pizzaOf('pizza'), line: line as ProductLine });
  }, buyPizza),
};
