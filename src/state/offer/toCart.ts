import type { NewOfferLine } from '@services/models/cart';
import { cartActions } from '../cart/actions';
import { returnToCart } from '../cart/returnToCart';
import type { Thunk } from '../core/actions';
import { navigate } from '../nav/actions';
import type { OfferOfCart } from '../nav/params';
import { showHome } from '../nav/resets';
import { dropUnsold } from './build';
import { builderOnShow } from './onShow';
import { offerLineSelector } from './selectors';
import { offerSlice } from './slice';

type Change = (line: NewOfferLine) => Thunk<Promise<boolean>>;

/** Runs a change that puts the offer into the cart, and then leaves the builder. Returns whether that succeeded. */
const handingOver =
  (change: Change, goOn: Thunk): Thunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const builder = builderOnShow(getState())[0]?.key;
    const { menuList } = getState().menu;
    const line = offerLineSelector(getState());
    const isDone = line !== null && (await dispatch(change(line)));
    if (isDone) dispatch(offerSlice.actions.END_OFFER());
    // After a refusal the menu was reloaded. An older one may lack products that the offer has.
    else if (getState().menu.menuList !== menuList) dispatch(dropUnsold());
    if (isDone && builderOnShow(getState())[0]?.key === builder) dispatch(goOn);
    return isDone;
  };

/** Asks a visitor without an address for one. */
const askForAddress =
  (goToCart: boolean): Thunk<boolean> =>
  (dispatch, getState) => {
    if (getState().auth.activeAddress.textAddress) return false;
    dispatch(navigate({ routeName: 'EditAddress', params: { showCloseButton: true, goToCart } }));
    return true;
  };

/** Adds the offer to the cart, and opens the menu or the checkout. "Back" leads from the checkout to the menu. */
export const addOfferToCart = (goToCart = false) =>
  handingOver(
    line => cartActions.addCartItem(line),
    dispatch => {
      dispatch(showHome());
      if (!dispatch(askForAddress(goToCart)) && goToCart) dispatch(navigate({ routeName: 'Cart' }));
    },
  );

/**
 * Replaces an offer of the cart by the changed one, with the same quantity, and returns to the screen from which it was
 * opened.
 */
export const replaceOfferFromCart = ({ line: old, opener }: OfferOfCart) =>
  handingOver(line => cartActions.replaceCartItem(old, line), returnToCart(opener));
