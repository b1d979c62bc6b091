import { pushNotificationService } from '@services/pushNotifications';
import type { Thunk } from '../core/actions';
import { pushNotificationsFetches, pushNotificationsSlice } from './slice';

const { REGISTER, NOTIFICATION_RECEIVED } = pushNotificationsSlice.actions;
const { UPDATE_TOKEN, DELETE_TOKEN } = pushNotificationsFetches;

export const pushNotificationActions = {
  register:
    (token: string): Thunk =>
    dispatch => {
      pushNotificationService.setDeviceId(token);
      dispatch(REGISTER(token));
    },

  /** The customer has tapped a notification. */
  opened: NOTIFICATION_RECEIVED,

  updateToken: (token: string | null) =>
    UPDATE_TOKEN({ payload: token, service: pushNotificationService.updateDeviceToken }),

  deleteToken: (token: string | null) =>
    DELETE_TOKEN({ payload: token, service: pushNotificationService.deleteDeviceToken }),

  /** Tells the backend that this device is the present customer's. */
  refreshToken: (): Thunk<Promise<void>> => async (dispatch, getState) => {
    const token = await pushNotificationService.getDeviceId();
    if (getState().settings.remoteConfigValues.forceRefreshToken) {
      await dispatch(pushNotificationActions.deleteToken(token));
    }
    await dispatch(pushNotificationActions.updateToken(token));
  },
};
