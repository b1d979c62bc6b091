import type { RouteName } from '@constants/routes';
import type { NewProductLine, ProductLine } from '@services/models/cart';
import type { Thunk } from '../core/actions';
import { navigate } from '../nav/actions';
import { leavingOfScreen } from '../nav/closing';
import { isOpen, showHome } from '../nav/resets';
import { cartActions } from './actions';

/**
 * Shows the cart where the customer left it: on its own screen, in the sheet above the menu, or on the menu's cards.
 */
export const returnToCart =
  (opener: RouteName = 'CheckOrder'): Thunk =>
  (dispatch, getState) => {
    if (isOpen(getState(), 'Cart')) {
      dispatch(navigate({ routeName: 'Cart' }));
      return;
    }
    dispatch(showHome());
    if (opener === 'CheckOrder') dispatch(navigate({ routeName: 'CheckOrder' }));
  };

/** Replaces a pizza of the cart after it was changed in the pizza builder. */
export const replacePizzaFromCart =
  (old: ProductLine, line: NewProductLine): Thunk<Promise<void>> =>
  async dispatch => {
    const hasLeft = dispatch(leavingOfScreen());
    const isReplaced = await dispatch(cartActions.replaceCartItem(old, line));
    if (isReplaced && !hasLeft()) dispatch(returnToCart());
  };
