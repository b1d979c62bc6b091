/*
 * Sets up examples of the suggestions made for a cart, and of single suggested products. For the
 * dialog, a thunk chooses a store, filters its menu and replaces the cart with the entries found.
 * The single products are drawn directly from fixed props and need no such preparation.
 */
import { UpsellingItemDescription } from '@components/ConnectedDialog/components/UpsellingModal/UpsellingItemDescription';
import { menuItemToCartItem } from '@services/cart/menuLines';
import type { MenuEntry } from '@services/models/menu';
import { cartActions } from '@state/cart/actions';
import type { Thunk } from '@state/core/actions';
import { moveTo } from '../../test/moving';
import { opening } from '../opening';

const fillCart =
  (isWanted: (entry: MenuEntry) => boolean): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    // The move is awaited because the next line reads the menu from the store.
    await dispatch(moveTo(7, 'kz_delivery'));
    const wanted = getState().menu.menuList.filter(isWanted);
    await dispatch(cartActions.replaceCartItems(wanted.map(entry => menuItemToCartItem(entry))));
  };

/**
 * The predicate tells what the cart already holds, not what should be suggested. With
 * isOf('drink', 'dessert') the menu's drinks and desserts are in the cart from the start.
 */
const ask = (isInCart: (entry: MenuEntry) => boolean) =>
  opening(() => ({ dialogType: 'upsellingModal' }), fillCart(isInCart));

/**
 * Takes the categories first and returns a test for one entry, which can go straight into filter.
 */
const isOf =
  (...categories: string[]) =>
  ({ menuable }: MenuEntry) =>
    categories.includes(menuable.category);

export const examples = {
  'Something missing': ask(isOf('extra')),
  'Nothing to suggest': ask(isOf('drink', 'dessert')),
  'A product, from its cheapest version on': () => (
    <UpsellingItemDescription
      name="Palitos de ajo"
      description="Recién horneados, con mantequilla de ajo y perejil, y la salsa que prefieras"
      foodType={['vegetarian', 'mild']}
      minPrice={2490}
      pointsSpent={40}
      itemQuantityInCart={2}
    />
  ),
  'Alcohol, while none is sold': () => (
    <UpsellingItemDescription
      name="Cerveza"
      description="Lager de 470 cc"
      isAlcohol
      alcoholSettings={{ canSellAlcohol: false, openingAlcoholTime: '12:00', closingAlcoholTime: '22:00' }}
      price={1990}
      isEnabled={false}
    />
  ),
};
