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
  /** What it sells of the cart. */
  lines: readonly CartLine[];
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
  ({ change, catalogue, lines, isAbandoned, isQuiet }: Move): Thunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const store = servingStore(change.choice);
    if (!store) return false;
    const to = { storeId: store.id, type: change.choice.type };
    const commit = () => {
      dispatch(replaceCatalogue(catalogue, to));
      dispatch(commitDelivery(change));
    };
    if (lines.length > 0) {
      // A code belongs to the store where it was redeemed.
      const code = store.id === getState().delivery.selectedStore?.id ? undefined : null;
      const move = { to, commit, isAbandoned };
      return dispatch(updateCart({ change: () => lines, force: true, code, move, isQuiet }));
    }
    commit();
    if (getState().cart.prices.items.length > 0) dispatch(clearCart());
    return true;
  };
