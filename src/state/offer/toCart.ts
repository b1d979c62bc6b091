import type { NewOfferLine } from '@services/models/cart';
import { cartActions } from '../cart/actions';
import type { Thunk } from '../core/actions';
import { navigate } from '../nav/actions';
import { leavingOfScreen } from '../nav/closing';
import { isOpen, showHome } from '../nav/resets';

/** Puts a combo into the cart, and goes on if the customer hasn't left meanwhile. Tells whether it is there. */
const putting =
  (line: NewOfferLine, goOn: () => void): Thunk<Promise<boolean>> =>
  async dispatch => {
    const hasLeft = dispatch(leavingOfScreen());
    const isAdded = await dispatch(cartActions.addCartItem(line));
    if (isAdded && !hasLeft()) goOn();
    return isAdded;
  };

/** Who hasn't given an address yet is asked for one. */
const askForAddress =
  (goToCart: boolean): Thunk<boolean> =>
  (dispatch, getState) => {
    if (getState().auth.activeAddress.textAddress) return false;
    dispatch(navigate({ routeName: 'EditAddress', params: { showCloseButton: true, goToCart } }));
    return true;
  };

/** Goes on with the menu. */
export const putOffer =
  (line: NewOfferLine): Thunk<Promise<boolean>> =>
  dispatch =>
    dispatch(
      putting(line, () => {
        dispatch(showHome());
        dispatch(askForAddress(false));
      }),
    );

/** Goes on to the checkout, from where the way back leads to the menu. */
export const buyOffer =
  (line: NewOfferLine): Thunk<Promise<boolean>> =>
  dispatch =>
    dispatch(
      putting(line, () => {
        dispatch(showHome());
        if (!dispatch(askForAddress(true))) dispatch(navigate({ routeName: 'Cart' }));
      }),
    );

/** Puts a changed combo in the place of the old one, and shows the cart where it was left. */
export const replaceOffer =
  (line: NewOfferLine, index: number): Thunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const hasLeft = dispatch(leavingOfScreen());
    const isReplaced = await dispatch(cartActions.replaceCartItem(line, index));
    if (!isReplaced || hasLeft()) return isReplaced;
    if (isOpen(getState(), 'Cart')) dispatch(navigate({ routeName: 'Cart' }));
    else {
      dispatch(showHome());
      dispatch(navigate({ routeName: 'CheckOrder' }));
    }
    return true;
  };
