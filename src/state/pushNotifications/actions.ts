import { marketing } from '@platform/marketing';
import { pushNotificationService } from '@services/pushNotifications';
import { parseValuestoString } from '@utils/records';
import type { Thunk } from '../core/actions';
import { pushNotificationsFetches, pushNotificationsSlice } from './slice';

const { REGISTER } = pushNotificationsSlice.actions;
const { UPDATE_TOKEN, DELETE_TOKEN } = pushNotificationsFetches;

export const pushNotificationActions = {
  register:
    (token: string): Thunk =>
    dispatch => {
      pushNotificationService.setDeviceId(token);
      dispatch(REGISTER(token));
    },

  updateToken: (token: string | null) =>
    UPDATE_TOKEN({ payload: token, service: pushNotificationService.updateDeviceToken }),

  deleteToken: (token: string | null) =>
    DELETE_TOKEN({ payload: token, service: pushNotificationService.deleteDeviceToken }),

  /** Tells the backend that this device belongs to the current customer. */
  refreshToken: (): Thunk<Promise<void>> => async (dispatch, getState) => {
    const token = await pushNotificationService.getDeviceId();
    const { currentUser } = getState().auth;
    if (currentUser)
      marketing.sendLoginEvent(currentUser.email, parseValuestoString({ externalId: currentUser.id }));
    if (!token) return;
    if (getState().settings.remoteConfigValues.forceRefreshToken) {
      await dispatch(pushNotificationActions.deleteToken(token));
    }
    await dispatch(pushNotificationActions.updateToken(token));
  },
};
