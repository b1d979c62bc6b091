import { type LineChange, removingAll } from '@services/cart/lineList';
import { codeIsGiftcard } from '@services/cart/request';
import type { CartLine } from '@services/models/cart';
import type { Catalogue } from '@services/models/menu';
import { showLostCode } from '../cart/lostCode';
import { clearCart, updateCart } from '../cart/pricing';
import type { Thunk } from '../core/actions';
import { replaceCatalogue } from '../menu/catalogue';
import { commitDelivery, type DeliveryChange } from './commit';
import { servingStore } from './dispatchRules';

interface Move {
  change: DeliveryChange;
  /** The new store's catalogue. */
  catalogue: Catalogue;
  /** The lines of the cart that the new store doesn't sell. */
  missing: readonly CartLine[];
  /** Whether the customer has cancelled the change. */
  isAbandoned: () => boolean;
}

/**
 * Replaces the store, its catalogue and the cart's prices in one step. If the cart can't be priced, nothing changes.
 * Returns whether the change succeeded.
 */
export const moveCart =
  ({ change, catalogue, missing, isAbandoned }: Move): Thunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const store = servingStore(change.choice);
    if (!store) return false;
    const to = { storeId: store.id, type: change.choice.type };
    const commit = () => {
      dispatch(replaceCatalogue(catalogue, to));
      dispatch(commitDelivery(change));
    };
    const { cart, delivery } = getState();
    const { items } = cart.prices;
    const withoutMissing: LineChange = lines =>
      missing.reduce((rest, line) => removingAll(line)(rest), lines);
    if (withoutMissing(items).length === 0) {
      commit();
      if (items.length > 0) dispatch(clearCart());
      return true;
    }
    // A coupon is only valid at the store where it was redeemed.
    const isOtherStore = store.id !== delivery.selectedStore?.id;
    const lostCoupon = isOtherStore && cart.coupon && !codeIsGiftcard(cart.coupon) ? cart.coupon : null;
    const code = lostCoupon ? null : undefined;
    const move = { to, commit, isAbandoned };
    const hasMoved = await dispatch(updateCart({ change: withoutMissing, code, move }));
    if (hasMoved && lostCoupon) dispatch(showLostCode(lostCoupon));
    return hasMoved;
  };
