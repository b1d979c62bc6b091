import type { AppStore } from '../appStore';
import { buyingOf, isCartPriced } from './pricedFor';
import { priceAnew } from './pricing';

/**
 * Prices the cart anew as soon as the store, the way to the customer or the customer are others than it was priced for,
 * whoever has changed them. Where that fails it isn't tried again by itself: the checkout offers it.
 */
export const keepCartPriced = ({ dispatch, getState, subscribe }: AppStore) => {
  let isLooking = false;
  let lastTry: string | undefined;

  const look = () => {
    isLooking = false;
    const state = getState();
    if (isCartPriced(state)) lastTry = undefined;
    else if (!state.cart.pricesLoading) {
      const buying = JSON.stringify(buyingOf(state));
      if (buying === lastTry) return;
      lastTry = buying;
      dispatch(priceAnew({ isQuiet: true }));
    }
  };

  return subscribe(() => {
    // Store and way often change one after the other; what counts is where they end.
    if (!isLooking) queueMicrotask(look);
    isLooking = true;
  });
};
