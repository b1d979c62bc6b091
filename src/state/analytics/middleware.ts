import { USER_PROPERTIES } from '@constants/analytics';
import { MONEY_CODE } from '@constants/countryConstants';
import { analytics } from '@platform/analytics';
import type { Prices } from '@services/models/cart';
import type { Middleware } from 'redux';
import { authTypes } from '../auth/types';
import { cartTypes } from '../cart/types';
import type { Dispatch } from '../core/actions';
import { deliveryTypes } from '../delivery/types';
import { navTypes } from '../nav/actions';
import { paymentTypes } from '../payment/types';
import type { RootState } from '../rootState';
import { addedProduct, BRAND } from './items';
import type { AnalyticsEvent } from './reducer';
import {
  addCartSerializer,
  addPaymentInfoSerializer,
  beginCheckoutSerializer,
  fbPurchaseSerializer,
  purchaseSerializer,
  screenViewSerializer,
} from './serializers';
import { analyticsTypes } from './types';

type Navigation =
  | typeof navTypes.NAVIGATE
  | typeof navTypes.BACK
  | typeof navTypes.RESET
  | typeof navTypes.FOLLOW;

type ReportedAction =
  | { type: Navigation; payload?: undefined }
  | { type: typeof paymentTypes.LOG_SUCCESSFUL_PAYMENT; payload: Prices }
  | { type: typeof cartTypes.UPDATE_CART_PRICES_SUCCESS; payload: Prices }
  | { type: typeof deliveryTypes.SET_STORE; payload: { name: string } }
  | { type: typeof authTypes.LOGIN_SUCCESS; payload: { method: string } }
  | { type: typeof authTypes.SIGN_UP_SUCCESS; payload?: undefined }
  | { type: typeof analyticsTypes.BEGIN_CHECKOUT; payload: Prices }
  | { type: typeof analyticsTypes.LOG_EVENT; payload: AnalyticsEvent };

/** A report never stops an action, nor another report. */
const attempt = (report: () => void) => {
  try {
    report();
  } catch {
    // What can't be told isn't told.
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

const report = ({ type, payload }: ReportedAction, state: RootState) => {
  switch (type) {
    case navTypes.NAVIGATE:
    case navTypes.BACK:
    case navTypes.RESET:
    case navTypes.FOLLOW:
      return analytics.logEvent('screen_view', screenViewSerializer(state.nav));
    case paymentTypes.LOG_SUCCESSFUL_PAYMENT:
      return reportPurchase(payload, state);
    case cartTypes.UPDATE_CART_PRICES_SUCCESS:
      return reportAddedProduct(payload, state);
    case deliveryTypes.SET_STORE:
      return analytics.setUserProperty(USER_PROPERTIES.STORE, payload.name);
    case authTypes.LOGIN_SUCCESS:
      return analytics.logEvent('login', { method: payload.method });
    case authTypes.SIGN_UP_SUCCESS:
      return analytics.logEvent('sign_up', { method: BRAND });
    case analyticsTypes.BEGIN_CHECKOUT:
      return analytics.logEvent('begin_checkout', beginCheckoutSerializer(payload));
    case analyticsTypes.LOG_EVENT: {
      const { eventName, ...parameters } = payload;
      return analytics.logEvent(eventName, parameters);
    }
  }
};

/**
 * Tells the outside services what happens. It reads the state as it is before the action, so that a screen
 * view names the screen that is being left.
 */
export const analyticsMiddleware: Middleware<unknown, RootState, Dispatch> =
  ({ getState }) =>
  next =>
  action => {
    // What an action of each type carries is settled where it is made.
    attempt(() => report(action as ReportedAction, getState()));
    return next(action);
  };
