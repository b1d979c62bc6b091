import { combineReducers } from 'redux';
import { analyticsReducer } from './analytics/reducer';
import { authReducer } from './auth/reducer';
import { authTypes } from './auth/types';
import { cartReducer } from './cart/reducer';
import type { PlainAction } from './core/actions';
import { deliveryReducer } from './delivery/reducer';
import { dialogReducer } from './dialog/reducer';
import { helpReducer } from './help/reducer';
import { loyaltiesReducer } from './loyalties/reducer';
import { menuReducer } from './menu/reducer';
import { navReducer } from './nav/reducer';
import { offerReducer } from './offer/reducer';
import { orderReducer } from './order/reducer';
import { paymentReducer } from './payment/reducer';
import { pizzaReducer } from './pizza/reducer';
import { pushNotificationsReducer } from './pushNotifications/reducer';
import { settingsReducer } from './settings/reducer';

const slices = combineReducers({
  auth: authReducer,
  cart: cartReducer,
  delivery: deliveryReducer,
  dialog: dialogReducer,
  loyalties: loyaltiesReducer,
  menu: menuReducer,
  nav: navReducer,
  offer: offerReducer,
  order: orderReducer,
  pizza: pizzaReducer,
  pushNotifications: pushNotificationsReducer,
  payment: paymentReducer,
  help: helpReducer,
  settings: settingsReducer,
  analytics: analyticsReducer,
});

export type RootState = ReturnType<typeof slices>;

/** Signing out, and sending a guest on to sign in without a step to take afterwards. */
const endsSession = ({ type, payload }: PlainAction) =>
  type === authTypes.LOGOUT || (type === authTypes.SET_REDIRECT_GUEST_USER && !payload);

/** When a session ends, every slice but `nav` and `settings` starts anew before it sees the action. */
export const rootReducer = (state: RootState | undefined, action: PlainAction): RootState =>
  slices(state && endsSession(action) ? { nav: state.nav, settings: state.settings } : state, action);
