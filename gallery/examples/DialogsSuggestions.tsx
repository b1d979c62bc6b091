import { menuItemToCartItem } from '@services/cart/menuLines';
import type { MenuEntry } from '@services/models/menu';
import { cartActions } from '@state/cart/actions';
import type { Thunk } from '@state/core/actions';
import { moveTo } from '../../test/moving';
import { opening } from '../opening';

const fillCart =
  (isWanted: (entry: MenuEntry) => boolean): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    await dispatch(moveTo(7, 'kz_delivery'));
    const wanted = getState().menu.menuList.filter(isWanted);
    await dispatch(cartActions.replaceCartItems(wanted.map(entry => menuItemToCartItem(entry))));
  };

const ask = (isInCart: (entry: MenuEntry) => boolean) =>
  opening(() => ({ dialogType: 'upsellingModal' }), fillCart(isInCart));

const isOf =
  (...categories: string[]) =>
  ({ menuable }: MenuEntry) =>
    categories.includes(menuable.category);

export const examples = {
  'Something missing': ask(isOf('extra')),
  'Nothing to suggest': ask(isOf('drink', 'dessert')),
};
