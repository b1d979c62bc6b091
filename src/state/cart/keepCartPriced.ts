import type { AppStore } from '../appStore';
import { isCartPriced, pricingContextOf } from './pricedFor';
import { priceAnew } from './pricing';

/**
 * Prices the cart again whenever the store, the way of delivery or the customer has changed. While an order is being
 * confirmed it doesn't: the order compares its prices with those that the customer has seen. After a failure it doesn't
 * retry by itself either: the checkout offers that.
 */
export const keepCartPriced = ({ dispatch, getState, subscribe }: AppStore) => {
  let isLooking = false;
  let lastTry: string | undefined;

  const look = () => {
    isLooking = false;
    const state = getState();
    if (isCartPriced(state)) lastTry = undefined;
    else if (!state.cart.pricesLoading && !state.cart.loadingOrder) {
      const buying = JSON.stringify(pricingContextOf(state));
      if (buying === lastTry) return;
      lastTry = buying;
      dispatch(priceAnew({ isQuiet: true }));
    }
  };

  return subscribe(() => {
    // Store and way of delivery often change one after the other, so the cart is priced after both.
    if (!isLooking) queueMicrotask(look);
    isLooking = true;
  });
};
