import { validateCartItems } from '@services/cart/availability';
import { errorText } from '@translations/home/errorText';
import type { Thunk } from '../core/actions';
import { dialogActions } from '../dialog/actions';
import { orderDialogs } from '../dialog/entries/orders';
import { showFailure } from '../dialog/failures';
import { isSameServing, loadCatalogue, servingOf } from '../menu/catalogue';
import { choosing } from './choosing';
import { commitDelivery, type DeliveryChange } from './commit';
import { servingStore } from './dispatchRules';
import { moveCart } from './moveCart';
import { deliverySlice } from './slice';

const { SET_CHANGE_STORE } = deliverySlice.actions;

const GENERIC_ERROR = 9999;

/** Marks the store as changing while a task runs, so that buttons wait. */
const whileChanging =
  <Result>(run: () => Promise<Result>): Thunk<Promise<Result>> =>
  async dispatch => {
    dispatch(SET_CHANGE_STORE(true));
    try {
      return await run();
    } finally {
      dispatch(SET_CHANGE_STORE(false));
    }
  };

/**
 * Changes the store or the way of delivery. The new store's catalogue is loaded first, and the customer is told which
 * products of the cart it lacks. If the customer declines, leaves or chooses anew, nothing changes. `show` opens the
 * next screen.
 */
export const changeDelivery =
  (change: DeliveryChange, show: Thunk): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const store = servingStore(change.choice);
    if (!store) return;
    const isOutdated = dispatch(choosing());
    const serving = { storeId: store.id, type: change.choice.type };
    if (isSameServing(servingOf(getState()), serving)) {
      dispatch(commitDelivery(change));
      dispatch(show);
      return;
    }
    const catalogue = await dispatch(whileChanging(() => dispatch(loadCatalogue(serving))));
    if (isOutdated()) return;
    if (!catalogue) {
      dispatch(showFailure(errorText(GENERIC_ERROR)));
      return;
    }
    const { cartItems, missingItems } = validateCartItems(getState().cart.prices.items, catalogue);
    const onAccept = async () => {
      const isAbandoned = dispatch(choosing());
      const move = moveCart({ change, catalogue, missing: missingItems, isAbandoned });
      if (await dispatch(whileChanging(() => dispatch(move)))) dispatch(show);
    };
    if (missingItems.length === 0) {
      await onAccept();
      return;
    }
    dispatch(
      dialogActions.showDialog(
        orderDialogs.missingItems({ type: 'changeDelivery', missingItems, cartItems, onAccept }),
      ),
    );
  };
