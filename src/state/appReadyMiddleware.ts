import type { Middleware } from '@reduxjs/toolkit';
import { logEvent } from './analytics/actions';
import { EVENTS } from './analytics/events';
import { setAppReady } from './auth/session/startUp';
import type { Dispatch } from './core/actions';
import type { RootState } from './rootState';

const isBusy = ({ menu, offer, order }: RootState) =>
  menu.menuListLoading || offer.promotionsLoading || menu.bannersLoading || order.quickOrderLoading;

/**
 * The app counts as ready when the first loads of menu, promotions, banners and quick order have all ended:
 * at the first action after that, which then goes its way.
 */
export const appReadyMiddleware: Middleware<unknown, RootState, Dispatch> = ({ dispatch, getState }) => {
  let wasBusy = false;
  return next => action => {
    const state = getState();
    const hasEnded = wasBusy && !isBusy(state);
    wasBusy = isBusy(state);
    if (hasEnded && state.auth.initialLoading) {
      dispatch(logEvent(EVENTS.APP_START_MENU));
      dispatch(setAppReady());
    }
    return next(action);
  };
};
