import type { PushRecord } from '@platform/push/types';
import { pushNotificationService } from '@services/pushNotifications';
import type { Thunk } from '../core/actions';
import { sliceActions } from '../core/sliceActions';
import type { PushNotificationsState } from './reducer';
import { pushNotificationsTypes as types } from './types';

const { set, fetch } = sliceActions<PushNotificationsState>();

export const pushNotificationActions = {
  register:
    (token: string): Thunk =>
    dispatch => {
      pushNotificationService.setDeviceId(token);
      dispatch(set(types.REGISTER, 'token', token));
    },

  /** The customer has tapped a notification. */
  opened: (notification: PushRecord) => ({
    type: types.NOTIFICATION_RECEIVED,
    target: 'readNotifications',
    payload: notification,
  }),

  updateToken: (token: string | null) =>
    fetch({
      type: types.UPDATE_TOKEN,
      target: 'user',
      payload: token,
      service: pushNotificationService.updateDeviceToken,
    }),

  deleteToken: (token: string | null) =>
    fetch({
      type: types.DELETE_TOKEN,
      target: 'user',
      payload: token,
      service: pushNotificationService.deleteDeviceToken,
    }),

  /** Tells the backend that this device is the present customer's. */
  refreshToken: (): Thunk<Promise<void>> => async (dispatch, getState) => {
    const token = await pushNotificationService.getDeviceId();
    if (getState().settings.remoteConfigValues.forceRefreshToken) {
      await dispatch(pushNotificationActions.deleteToken(token));
    }
    await dispatch(pushNotificationActions.updateToken(token));
  },
};
