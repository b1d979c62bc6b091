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

/** Lets the cart have the offer as it stands, and leads on out of its builder. Tells whether the cart has it. */
const handingOver =
  (change: Change, goOn: Thunk): Thunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const builder = builderOnShow(getState())[0]?.key;
    const line = offerLineSelector(getState());
    const isDone = line !== null && (await dispatch(change(line)));
    if (isDone) dispatch(offerSlice.actions.END_OFFER());
    else dispatch(dropUnsold());
    if (isDone && builderOnShow(getState())[0]?.key === builder) dispatch(goOn);
    return isDone;
  };

/** Who hasn't given an address yet is asked for one. */
const askForAddress =
  (goToCart: boolean): Thunk<boolean> =>
  (dispatch, getState) => {
    if (getState().auth.activeAddress.textAddress) return false;
    dispatch(navigate({ routeName: 'EditAddress', params: { showCloseButton: true, goToCart } }));
    return true;
  };

/** Goes on with the menu, or to the checkout, from where the way back leads to the menu. */
export const addOfferToCart = (goToCart = false) =>
  handingOver(
    line => cartActions.addCartItem(line),
    dispatch => {
      dispatch(showHome());
      if (!dispatch(askForAddress(goToCart)) && goToCart) dispatch(navigate({ routeName: 'Cart' }));
    },
  );

/** Puts a changed offer in the place of the old one, as many of it, and returns to where the customer came from. */
export const replaceOfferFromCart = ({ line: old, opener }: OfferOfCart) =>
  handingOver(line => cartActions.replaceCartItem(old, line), returnToCart(opener));
