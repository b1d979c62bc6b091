import type { CartLine } from '@services/models/cart';
import type { OrderLine } from '@services/models/order';
import { orderItemsToCartItems } from '@services/orders/lines';
import { errorText } from '@translations/home/errorText';
import { cartActions } from '../cart/actions';
import type { Thunk } from '../core/actions';
import { dialogActions } from '../dialog/actions';
import { messageDialogs } from '../dialog/entries/messages';
import { orderDialogs } from '../dialog/entries/orders';
import { showFailure } from '../dialog/failures';
import { catalogueOf, refreshCatalogue } from '../menu/catalogue';
import { navigate } from '../nav/actions';

/** Gives null as soon as the customer waits no longer: until then the button that has started it takes no press. */
const whileLoading =
  <Result>(work: Thunk<Promise<Result>>): Thunk<Promise<Result | null>> =>
  async dispatch => {
    let leave = () => {};
    const leaving = new Promise<null>(resolve => {
      leave = () => resolve(null);
    });
    const loading = messageDialogs.loading(() => leave());
    dispatch(dialogActions.showDialog(loading));
    const result = await Promise.race([dispatch(work), leaving]);
    if (result !== null) dispatch(dialogActions.closeDialog(0, loading));
    return result;
  };

/** Puts these lines in the place of the cart's, and shows them. */
const fillCart =
  (lines: readonly CartLine[], toMenu: boolean): Thunk<Promise<void>> =>
  async dispatch => {
    const isFilled = await dispatch(whileLoading(cartActions.replaceCartItems(lines)));
    if (isFilled === null) dispatch(cartActions.giveUpPricing());
    if (!isFilled) return;
    dispatch(navigate({ routeName: toMenu ? 'Menu' : 'Cart' }));
    if (toMenu) dispatch(dialogActions.showDialog(messageDialogs.topOrderItemsAdded()));
  };

/** Orders once more what was ordered before. What is no longer sold is told first; `onWhole` runs where all of it is. */
export const repeatOrder =
  (items: readonly OrderLine[], toMenu = false, onWhole = () => {}): Thunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    // An app that has opened with the orders hasn't seen the menu yet.
    if (getState().menu.menuList.length === 0) {
      const isLoaded = await dispatch(whileLoading(refreshCatalogue()));
      if (isLoaded === null) return undefined;
      if (!isLoaded) return dispatch(showFailure(errorText(undefined)));
    }
    const { cartItems, missingItems } = orderItemsToCartItems(items, catalogueOf(getState()));
    const repeat = () => dispatch(fillCart(cartItems, toMenu));
    if (missingItems.length > 0) {
      const type = 'repeatOrder';
      return dispatch(
        dialogActions.showDialog(
          orderDialogs.missingItems({ type, missingItems, cartItems, onAccept: repeat }),
        ),
      );
    }
    if (cartItems.length === 0) return undefined;
    onWhole();
    return repeat();
  };
