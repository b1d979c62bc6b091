import { TYPE_PRODUCT } from '@constants/analytics';
import { isPizza } from '@constants/products';
import { routes } from '@constants/routes';
import { type CartLine, isProductLine, type NewLine } from '@services/models/cart';
import { logEvent } from '../analytics/actions';
import { EVENTS } from '../analytics/events';
import type { Thunk } from '../core/actions';
import { atSeenPrice } from '../menu/renew';
import { back, navigate, popToTop } from '../nav/actions';
import { closingOfScreen, leavingOfScreen } from '../nav/closing';
import { cartActions } from './actions';

const itemTypeOf = (line: NewLine) =>
  isProductLine(line) && !isPizza(line.menuableType) ? (line.category ?? 'product') : 'pizza';

const add =
  (line: NewLine, typeProduct: string): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const hasLeft = dispatch(leavingOfScreen());
    const isAdded = await dispatch(cartActions.addCartItem(line, typeProduct));
    if (!isAdded) return;
    const { name } = line;
    dispatch(
      logEvent(EVENTS.ADD_ITEM_TO_CART({ currentRoute: routes.Home, itemType: itemTypeOf(line), name })),
    );
    if (hasLeft()) return;
    dispatch(popToTop());
    if (!getState().auth.activeAddress.textAddress) {
      dispatch(navigate({ routeName: 'EditAddress', params: { showCloseButton: true } }));
    }
  };

/** Adds a line to the cart, and closes the product's sheet. A visitor without an address is asked for one first. */
export const addItemToCart = (line: NewLine, typeProduct: string = TYPE_PRODUCT.MENU) =>
  atSeenPrice(line, add(line, typeProduct));

/** Replaces a line of the cart by the changed one, and closes the product's sheet. */
export const saveToCart =
  (old: CartLine, line: NewLine): Thunk<Promise<void>> =>
  async dispatch => {
    const close = dispatch(closingOfScreen(back()));
    if (await dispatch(cartActions.replaceCartItem(old, line))) close();
  };
