import { USER_PROPERTIES } from '@constants/analytics';
import { MONEY_CODE } from '@constants/countryConstants';
import { analytics } from '@platform/analytics';
import { crashReporter } from '@platform/crashReporter';
import type { Middleware } from '@reduxjs/toolkit';
import type { Prices } from '@services/models/cart';
import type { Dispatch } from '../core/actions';
import { navTypes } from '../nav/actions';
import type { AppAction, RootState } from '../rootState';
import { addedProduct, BRAND } from './items';
import {
  addCartSerializer,
  addPaymentInfoSerializer,
  beginCheckoutSerializer,
  fbPurchaseSerializer,
  purchaseSerializer,
  screenViewSerializer,
} from './serializers';

/** Runs a report. If it fails, the action and other reports continue, and the error is reported. */
const attempt = (report: () => void) => {
  try {
    report();
  } catch (error) {
    crashReporter.report(error);
  }
};

const reportPurchase = ({ items }: Prices, { order: { newOrder: order } }: RootState) => {
  if (!order) return;
  attempt(() => analytics.logPurchase(order.totalPrice, MONEY_CODE, fbPurchaseSerializer(order)));
  attempt(() => analytics.logEvent('add_payment_info', addPaymentInfoSerializer(items, order)));
  attempt(() => analytics.logEvent('purchase', purchaseSerializer(items, order)));
};

const reportAddedProduct = ({ items, typeProduct }: Prices, { cart }: RootState) => {
  const line = addedProduct(items, cart.prices.items);
  if (line) analytics.logEvent('add_to_cart', addCartSerializer({ ...line, typeProduct }));
};

const report = (action: AppAction, state: RootState) => {
  switch (action.type) {
    case navTypes.NAVIGATE:
    case navTypes.BACK:
    case navTypes.RESET:
    case navTypes.FOLLOW:
      return analytics.logEvent('screen_view', screenViewSerializer(state.nav));
    case '@@PAYMENT/LOG_SUCCESSFUL_PAYMENT':
      return reportPurchase(action.payload, state);
    case '@@CART/UPDATE_CART_PRICES_SUCCESS':
      return reportAddedProduct(action.payload, state);
    case '@@DELIVERY/SET_STORE':
      return action.payload && analytics.setUserProperty(USER_PROPERTIES.STORE, action.payload.name);
    case '@@DELIVERY/CONFIRM_CHOICE': {
      const store = action.payload.selectedStore;
      return store && analytics.setUserProperty(USER_PROPERTIES.STORE, store.name);
    }
    case '@@AUTH/LOGIN_SUCCESS':
      return analytics.logEvent('login', { method: action.payload?.method });
    case '@@AUTH/SIGN_UP_SUCCESS':
      return analytics.logEvent('sign_up', { method: BRAND });
    case '@@ANALYTICS/BEGIN_CHECKOUT':
      return analytics.logEvent('begin_checkout', beginCheckoutSerializer(action.payload));
    case '@@ANALYTICS/LOG_EVENT': {
      const { eventName, ...parameters } = action.payload;
      return analytics.logEvent(eventName, parameters);
    }
  }
};

/**
 * Reports actions to outside services. It reads the state before the action, so that a screen view names the screen
 * that the customer leaves.
 */
export const analyticsMiddleware: Middleware<unknown, RootState, Dispatch> =
  ({ getState }) =>
  next =>
  action => {
    // The action's type was checked where it was dispatched.
    attempt(() => report(action as AppAction, getState()));
    return next(action);
  };
