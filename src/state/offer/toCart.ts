import type { RouteName } from '@constants/routes';
import type { NewOfferLine } from '@services/models/cart';
import { cartActions } from '../cart/actions';
import { returnToCart } from '../cart/returnToCart';
import type { Thunk } from '../core/actions';
import { navigate } from '../nav/actions';
import type { OfferOfCart } from '../nav/params';
import { showHome } from '../nav/resets';
import type { RootState } from '../rootState';
import { dropUnsold } from './build';
import { offerLineSelector } from './selectors';
import { offerSlice } from './slice';

type Change = (line: NewOfferLine) => Thunk<Promise<boolean>>;

const BUILDERS: readonly RouteName[] = ['OrderBuilder', 'MakeYourOfferStep'];

/** The builder that the customer is in, on whichever of its steps, or in a sheet above them. */
const builderOnShow = ({ nav }: RootState) => {
  const screens = nav.routes[0]?.state?.routes ?? [];
  const steps = screens.filter(({ name }) => BUILDERS.includes(name));
  return steps.at(-1) === screens.at(-1) ? steps[0]?.key : undefined;
};

/** Lets the cart have the offer as it stands, and leads on out of its builder. Tells whether the cart has it. */
const handingOver =
  (change: Change, goOn: Thunk): Thunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const builder = builderOnShow(getState());
    const line = offerLineSelector(getState());
    const isDone = line !== null && (await dispatch(change(line)));
    if (isDone) dispatch(offerSlice.actions.END_OFFER());
    else dispatch(dropUnsold());
    if (isDone && builderOnShow(getState()) === builder) dispatch(goOn);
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
