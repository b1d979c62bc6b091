import { isPickUp } from '@services/delivery/dispatchTypes';
import type { PricedFor } from '@services/models/cart';
import { dispatchTitle } from '@translations/dispatchTitle';
import { ownTexts } from '@translations/tables';
import type { AppStore } from '../appStore';
import type { Thunk } from '../core/actions';
import { dialogActions } from '../dialog/actions';
import { messageDialogs } from '../dialog/entries/messages';
import { getCurrentRouteName } from '../nav/selectors';
import { isCartPriced, placeSelector, pricingContextOf } from './pricedFor';
import { priceAnew } from './pricing';
import { onlyGiftCardsInCart } from './totals';

const texts = ownTexts(
  { goesElsewhere: 'Tu pedido cambia a {{0}}: {{1}}.' },
  { goesElsewhere: 'O teu pedido muda para {{0}}: {{1}}.' },
);

const isSameWay = (one: PricedFor, other: PricedFor) =>
  one.type === other.type && (!isPickUp(one.type) || one.storeId === other.storeId);

/**
 * Tells the customer if the cart was filled for another way of delivery, or to be collected at another store. A cart
 * outlives the app, but the choice of a link doesn't. Another store may deliver to the same address.
 */
const tellNewWay = (): Thunk => (dispatch, getState) => {
  const state = getState();
  const before = state.cart.prices.pricedFor;
  const present = pricingContextOf(state);
  const place = placeSelector(state);
  if (!before || !present || !place || isSameWay(before, present) || onlyGiftCardsInCart(state)) return;
  const message = texts.GOES_ELSEWHERE(dispatchTitle(present.type), place);
  dispatch(dialogActions.showDialog(messageDialogs.attention(message)));
};

/**
 * Prices the cart again whenever the store, the way of delivery or the customer has changed. It waits for the end of
 * the start, which may still lead to the store of a link. While an order is being confirmed it doesn't do so either: the
 * order compares its prices with those that the customer has seen. After a failure it doesn't retry by itself: the
 * checkout offers that.
 */
export const keepCartPriced = ({ dispatch, getState, subscribe }: AppStore) => {
  let isLooking = false;
  let lastTry: string | undefined;

  const look = () => {
    isLooking = false;
    const state = getState();
    const isBusy = state.cart.pricesLoading || state.cart.loadingOrder;
    if (isCartPriced(state)) lastTry = undefined;
    else if (!isBusy && getCurrentRouteName(state.nav) !== 'InitialLoading') {
      const buying = JSON.stringify(pricingContextOf(state));
      if (buying === lastTry) return;
      lastTry = buying;
      dispatch(tellNewWay());
      dispatch(priceAnew({ isQuiet: true }));
    }
  };

  return subscribe(() => {
    // Store and way of delivery often change one after the other, so the cart is priced after both.
    if (!isLooking) queueMicrotask(look);
    isLooking = true;
  });
};
