import { type LineChange, removingAll } from '@services/cart/lineList';
import type { CartLine } from '@services/models/cart';
import type { Catalogue } from '@services/models/menu';
import { clearCart, updateCart } from '../cart/pricing';
import type { Thunk } from '../core/actions';
import { replaceCatalogue } from '../menu/catalogue';
import { commitDelivery, type DeliveryChange } from './commit';
import { servingStore } from './dispatchRules';

interface Move {
  change: DeliveryChange;
  /** Of the new store. */
  catalogue: Catalogue;
  /** What it doesn't sell of the cart. */
  missing: readonly CartLine[];
  /** Whether the customer has given the change up. */
  isAbandoned: () => boolean;
  /** Nobody has asked for it, and nobody is told that it has failed. */
  isQuiet?: boolean;
}

/**
 * Puts the new store, its catalogue and the cart's new prices in place of the old ones, all at once. Where no prices
 * come, everything stays as it was. Tells whether the change has come about.
 */
export const moveCart =
  ({ change, catalogue, missing, isAbandoned, isQuiet }: Move): Thunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const store = servingStore(change.choice);
    if (!store) return false;
    const to = { storeId: store.id, type: change.choice.type };
    const commit = () => {
      dispatch(replaceCatalogue(catalogue, to));
      dispatch(commitDelivery(change));
    };
    const { delivery, cart } = getState();
    const { prices } = cart;
    const withoutMissing: LineChange = lines =>
      missing.reduce((rest, line) => removingAll(line)(rest), lines);
    if (withoutMissing(prices.items).length === 0) {
      commit();
      if (prices.items.length > 0) dispatch(clearCart());
      return true;
    }
    // A code belongs to the store where it was redeemed.
    const code = store.id === delivery.selectedStore?.id ? undefined : null;
    const move = { to, commit, isAbandoned };
    return dispatch(updateCart({ change: withoutMissing, code, move, isQuiet }));
  };
