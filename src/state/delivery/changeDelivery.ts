import { validateCartItems } from '@services/cart/availability';
import type { CartLine } from '@services/models/cart';
import type { Catalogue } from '@services/models/menu';
import { errorText } from '@translations/home/errorText';
import { cartActions } from '../cart/actions';
import type { Thunk } from '../core/actions';
import { dialogActions } from '../dialog/actions';
import { orderDialogs } from '../dialog/entries/orders';
import { showFailure } from '../dialog/failures';
import { loadCatalogue, replaceCatalogue, servingOf } from '../menu/catalogue';
import { navigate } from '../nav/actions';
import { leavingOfScreen } from '../nav/closing';
import { showHome } from '../nav/resets';
import { commitDelivery, type DeliveryChange } from './commit';
import { servingStore } from './dispatchRules';
import { deliverySlice } from './slice';

const { SET_CHANGE_STORE } = deliverySlice.actions;

const GENERIC_ERROR = 9999;

/** Puts the new store, its catalogue and the cart's new prices in place of the old ones. */
const confirmChange =
  (change: DeliveryChange, catalogue: Catalogue | null, lines: readonly CartLine[]): Thunk =>
  (dispatch, getState) => {
    const store = servingStore(change.choice);
    if (catalogue && store) {
      dispatch(replaceCatalogue(catalogue, { storeId: store.id, type: change.choice.type }));
    }
    dispatch(commitDelivery(change));
    if (!catalogue || getState().cart.prices.items.length === 0) return;
    if (lines.length === 0) dispatch(cartActions.clearCart());
    else dispatch(cartActions.replaceCartItems(lines));
  };

/**
 * Lets the next order go another way. The new store's catalogue comes first; what it lacks of the cart is named before
 * anything changes, and who declines or leaves keeps everything as it was.
 */
export const changeDelivery =
  (change: DeliveryChange, route: 'Home' | 'Cart'): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const store = servingStore(change.choice);
    if (!store) return;
    const hasLeft = dispatch(leavingOfScreen());
    const show = () => {
      dispatch(showHome());
      if (route === 'Cart') dispatch(navigate({ routeName: 'Cart' }));
    };
    const serving = { storeId: store.id, type: change.choice.type };
    const present = servingOf(getState());
    if (present?.storeId === serving.storeId && present.type === serving.type) {
      dispatch(confirmChange(change, null, []));
      show();
      return;
    }
    dispatch(SET_CHANGE_STORE(true));
    const catalogue = await loadCatalogue(serving);
    dispatch(SET_CHANGE_STORE(false));
    if (hasLeft()) return;
    if (!catalogue) {
      dispatch(showFailure(errorText(GENERIC_ERROR)));
      return;
    }
    const { cartItems, missingItems } = validateCartItems(getState().cart.prices.items, catalogue);
    if (missingItems.length === 0) {
      dispatch(confirmChange(change, catalogue, cartItems));
      show();
      return;
    }
    const onAccept = () => {
      dispatch(confirmChange(change, catalogue, cartItems));
      show();
    };
    dispatch(
      dialogActions.showDialog(
        orderDialogs.missingItems({ type: 'changeDelivery', missingItems, cartItems, onAccept }),
      ),
    );
  };
