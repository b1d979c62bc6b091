import type { CartLine } from '@services/models/cart';
import { isOfferLine } from '@services/models/cart';
import type { Thunk } from '../core/actions';
import { openOfferLine } from '../offer/open';
import { verifyCartItems } from '../order/verifyCart';

/** Opens the combo of a line as it was put together, if all of the cart can still be had. */
export const modifyLine =
  (line: CartLine, cartIndex: number, open: () => Thunk): Thunk<Promise<void>> =>
  async dispatch => {
    if (!(await dispatch(verifyCartItems(isOfferLine(line))))) return;
    if (!isOfferLine(line)) {
      dispatch(open());
      return;
    }
    dispatch(openOfferLine(line, cartIndex));
  };
