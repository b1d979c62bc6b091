import { getCartItem } from '@services/cart/sameLine';
import { isOfferLine, isProductLine, type OfferLine, type ProductLine } from '@services/models/cart';
import type { Thunk } from '../core/actions';
import { leavingOfScreen } from '../nav/closing';
import { openOfferLine } from '../offer/open';
import { verifyCartItems } from '../order/verifyCart';

/** Opens a pizza or combo of the cart in the screens where it was designed, if the whole cart is still available. */
export const modifyLine =
  (line: ProductLine | OfferLine, openPizzaLine: (line: ProductLine) => Thunk): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const hasLeft = dispatch(leavingOfScreen());
    const isWhole = await dispatch(verifyCartItems(isOfferLine(line)));
    if (!isWhole || hasLeft()) return;
    // The customer may have changed or removed the line meanwhile.
    const current = getCartItem(line, getState().cart.prices.items);
    if (!current) return;
    if (isOfferLine(current)) dispatch(openOfferLine(current));
    else if (isProductLine(current)) dispatch(openPizzaLine(current));
  };
