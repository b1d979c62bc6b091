import { combineReducers, type UnknownAction } from '@reduxjs/toolkit';
import { analyticsSlice } from './analytics/slice';
import { type authFetches, authSlice, type sessionFetches } from './auth/slice';
import { type cartFetches, cartSlice } from './cart/slice';
import type { FetchSteps } from './core/fetches';
import type { ActionsOf } from './core/reducers';
import { type deliveryFetches, deliverySlice } from './delivery/slice';
import { dialogSlice } from './dialog/slice';
import { type helpFetches, helpSlice } from './help/slice';
import { type loyaltiesFetches, loyaltiesSlice } from './loyalties/slice';
import { type menuFetches, menuSlice } from './menu/slice';
import type { NavAction } from './nav/actions';
import { navReducer } from './nav/reducer';
import { type offerFetches, offerSlice } from './offer/slice';
import { type orderFetches, orderSlice } from './order/slice';
import { paymentSlice } from './payment/slice';
import { type pizzaFetches, pizzaSlice } from './pizza/slice';
import { type pushNotificationsFetches, pushNotificationsSlice } from './pushNotifications/slice';
import { type settingsFetches, settingsSlice } from './settings/slice';

const slices = combineReducers({
  auth: authSlice.reducer,
  cart: cartSlice.reducer,
  delivery: deliverySlice.reducer,
  dialog: dialogSlice.reducer,
  loyalties: loyaltiesSlice.reducer,
  menu: menuSlice.reducer,
  nav: navReducer,
  offer: offerSlice.reducer,
  order: orderSlice.reducer,
  pizza: pizzaSlice.reducer,
  pushNotifications: pushNotificationsSlice.reducer,
  payment: paymentSlice.reducer,
  help: helpSlice.reducer,
  settings: settingsSlice.reducer,
  analytics: analyticsSlice.reducer,
});

export type RootState = ReturnType<typeof slices>;

/** All actions that can be dispatched, besides thunks and fetches. */
export type AppAction =
  | NavAction
  | ActionsOf<typeof analyticsSlice>
  | ActionsOf<typeof authSlice>
  | ActionsOf<typeof cartSlice>
  | ActionsOf<typeof deliverySlice>
  | ActionsOf<typeof dialogSlice>
  | ActionsOf<typeof helpSlice>
  | ActionsOf<typeof loyaltiesSlice>
  | ActionsOf<typeof menuSlice>
  | ActionsOf<typeof offerSlice>
  | ActionsOf<typeof orderSlice>
  | ActionsOf<typeof paymentSlice>
  | ActionsOf<typeof pizzaSlice>
  | ActionsOf<typeof pushNotificationsSlice>
  | ActionsOf<typeof settingsSlice>
  | FetchSteps<typeof authFetches>
  | FetchSteps<typeof cartFetches>
  | FetchSteps<typeof deliveryFetches>
  | FetchSteps<typeof helpFetches>
  | FetchSteps<typeof loyaltiesFetches>
  | FetchSteps<typeof menuFetches>
  | FetchSteps<typeof offerFetches>
  | FetchSteps<typeof orderFetches>
  | FetchSteps<typeof pizzaFetches>
  | FetchSteps<typeof pushNotificationsFetches>
  | FetchSteps<typeof sessionFetches>
  | FetchSteps<typeof settingsFetches>;

const { LOGOUT, SET_REDIRECT_GUEST_USER } = authSlice.actions;

/** Whether an action ends the session: a sign-out, or a guest who goes to the sign-in without a redirect. */
export const endsSession = (action: unknown) =>
  LOGOUT.match(action) || (SET_REDIRECT_GUEST_USER.match(action) && !action.payload);

/** When a session ends, all slices except `nav` and `settings` are reset before they handle the action. */
export const rootReducer = (state: RootState | undefined, action: UnknownAction): RootState =>
  slices(state && endsSession(action) ? { nav: state.nav, settings: state.settings } : state, action);
