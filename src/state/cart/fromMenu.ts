import { TYPE_PRODUCT } from '@constants/analytics';
import type { NewLine } from '@services/models/cart';
import type { Thunk } from '../core/actions';
import { back, navigate, popToTop } from '../nav/actions';
import { closingOfScreen, leavingOfScreen } from '../nav/closing';
import { cartActions } from './actions';

/** Puts a line into the cart and closes its sheet. Who has given no address yet is asked for one. */
export const addFromMenu =
  (line: NewLine, typeProduct: string = TYPE_PRODUCT.MENU): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const hasLeft = dispatch(leavingOfScreen());
    const isAdded = await dispatch(cartActions.addCartItem(line, typeProduct));
    if (!isAdded || hasLeft()) return;
    dispatch(popToTop());
    if (!getState().auth.activeAddress.textAddress) {
      dispatch(navigate({ routeName: 'EditAddress', params: { showCloseButton: true } }));
    }
  };

/** Puts a changed line in the place of the old one, and closes its sheet. */
export const saveToCart =
  (line: NewLine, index: number): Thunk<Promise<void>> =>
  async dispatch => {
    const close = dispatch(closingOfScreen(back()));
    if (await dispatch(cartActions.replaceCartItem(line, index))) close();
  };
