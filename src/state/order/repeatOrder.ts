import type { CartLine } from '@services/models/cart';
import type { OrderLine } from '@services/models/order';
import { holdsJust, orderItemsToCartItems } from '@services/orders/lines';
import { errorText } from '@translations/home/errorText';
import { ownTexts } from '@translations/tables';
import { appStore } from '../appStore';
import { cartActions } from '../cart/actions';
import type { Thunk } from '../core/actions';
import { dialogActions } from '../dialog/actions';
import { messageDialogs } from '../dialog/entries/messages';
import { orderDialogs } from '../dialog/entries/orders';
import { simple } from '../dialog/entries/simple';
import { showFailure } from '../dialog/failures';
import { catalogueOf, refreshCatalogue } from '../menu/catalogue';
import { navigate } from '../nav/actions';

const texts = ownTexts(
  {
    hasOthers: 'Tu carrito tiene otros productos. ¿Quieres reemplazarlos por este pedido?',
    replace: 'Confirmar',
    keep: 'Cancelar',
  },
  {
    hasOthers: 'O teu carrinho tem outros produtos. Queres substituí-los por este pedido?',
    replace: 'Confirmar',
    keep: 'Cancelar',
  },
  { cr: { hasOthers: 'Tu carrito tiene otros productos. ¿Querés reemplazarlos por este pedido?' } },
);

const replacingCart = (onAcceptDialog: () => unknown) =>
  simple({
    message: texts.HAS_OTHERS(),
    acceptText: texts.REPLACE(),
    denyText: texts.KEEP(),
    secondAction: true,
    onAcceptDialog,
  });

/** Runs a task while its button shows that it is loading. Returns null if the customer has left meanwhile. */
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

/** Waits until a running change of the cart has ended. */
const cartSettled = (): Thunk<Promise<void>> => async (_, getState) => {
  while (getState().cart.pricesLoading) {
    await new Promise<void>(resolve => {
      const stop = appStore.subscribe(() => {
        stop();
        // If a code was refused, the cart is priced once more right after this.
        setTimeout(resolve);
      });
    });
  }
};

/** Replaces the lines of the cart. Returns whether that succeeded. */
const replaceCart =
  (lines: readonly CartLine[]): Thunk<Promise<boolean>> =>
  async dispatch => {
    const isFilled = await dispatch(whileLoading(cartActions.replaceCartItems(lines)));
    if (isFilled === null) dispatch(cartActions.giveUpPricing());
    return isFilled ?? false;
  };

/**
 * Fills the cart with exactly these lines, and shows it. The customer is asked first if that would remove other
 * products.
 */
const fillCart =
  (lines: readonly CartLine[], toMenu: boolean): Thunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    const isBusy = getState().cart.pricesLoading;
    if (isBusy && (await dispatch(whileLoading(cartSettled()))) === null) return undefined;
    const show = () => {
      dispatch(navigate({ routeName: toMenu ? 'Menu' : 'Cart' }));
      if (toMenu) dispatch(dialogActions.showDialog(messageDialogs.topOrderItemsAdded()));
    };
    const replace = async () => {
      if (await dispatch(replaceCart(lines))) show();
    };
    const { items } = getState().cart.prices;
    if (items.length === 0) return replace();
    if (holdsJust(items, lines)) return show();
    return dispatch(dialogActions.showDialog(replacingCart(replace)));
  };

/**
 * Orders a past order again. The customer is told first about products that are no longer sold; `onWhole` runs if there
 * are none.
 */
export const repeatOrder =
  (items: readonly OrderLine[], toMenu = false, onWhole = () => {}): Thunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    // If the app was opened on the orders' screen, the menu isn't loaded yet.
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
