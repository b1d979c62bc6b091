import type { Middleware } from '@reduxjs/toolkit';
import { logEvent } from './analytics/actions';
import { EVENTS } from './analytics/events';
import { authActions } from './auth/actions';
import type { Dispatch } from './core/actions';
import { isMenuOfStore } from './menu/catalogue';
import { isOpen } from './nav/resets';
import type { RootState } from './rootState';

const isLoading = ({ auth, menu, offer, order }: RootState) =>
  auth.currentUserLoading ||
  auth.cardsLoading ||
  menu.menuListLoading ||
  offer.promotionsLoading ||
  menu.bannersLoading ||
  order.quickOrderLoading;

/** Marks the app as ready when the menu is open and everything that the start loads for it has arrived or failed. */
export const appReadyMiddleware: Middleware<unknown, RootState, Dispatch> =
  ({ dispatch, getState }) =>
  next =>
  action => {
    const result = next(action);
    const state = getState();
    if (state.auth.initialLoading && isOpen(state, 'Home') && isMenuOfStore(state) && !isLoading(state)) {
      dispatch(authActions.setAppReady());
      dispatch(logEvent(EVENTS.APP_START_MENU));
    }
    return result;
  };
