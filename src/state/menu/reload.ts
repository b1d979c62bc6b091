import type { Thunk } from '../core/actions';
import { deliveryActions } from '../delivery/actions';
import { loyaltyActions } from '../loyalties/actions';
import { getActiveOrders } from '../order/activeOrders';
import { getPastOrders, getQuickOrder } from '../order/pastOrders';
import { settingsActions } from '../settings/actions';
import { fetchRemoteConfig } from '../settings/remoteConfig';
import { shouldShowLoyalty } from '../settings/switches';
import { getCatalogue, servingOf } from './catalogue';

/** Repeats the requests of the app's start that have failed. */
export const retryFailedLoads = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const { settings, order } = getState();
  await Promise.all([
    settings.settingsError && dispatch(settingsActions.getSettings()),
    settings.orderSettingsError && dispatch(settingsActions.getOrderSettings()),
    settings.remoteConfigValuesError && dispatch(fetchRemoteConfig()),
    order.activeOrdersError && dispatch(getActiveOrders()),
    order.pastOrdersError && dispatch(getPastOrders()),
    order.quickOrderError && dispatch(getQuickOrder()),
  ]);
};

/** Reloads the menu, and everything else that is missing. */
export const reloadMenu = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  await Promise.all([
    // Without a store there is no catalogue. Loading the store may have failed when the app started.
    dispatch(servingOf(getState()) ? getCatalogue() : deliveryActions.setUp()),
    shouldShowLoyalty(getState()) && dispatch(loyaltyActions.getLoyaltyLevels()),
    dispatch(retryFailedLoads()),
  ]);
};
