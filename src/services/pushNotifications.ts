import { OS } from '@constants/device';
import { push } from '@platform/push';
import { deviceRecord } from '@platform/storage';
import { strings } from '@translations/app';
import { isText } from '@utils/shapes';
import { api } from './http/clients';

/** Outlives signing out, so that the next customer of the device gets messages too. */
const deviceToken = deviceRecord('@Push:token', isText);

const LEAVE_CART_DELAY = 30 * 60 * 1000;

export const pushNotificationService = {
  updateDeviceToken: (token: string | null) =>
    api.put('/users/add_device_token', { device_type: OS, device_token: token }, { answer: 'unread' }),
  deleteDeviceToken: (token: string | null) =>
    api.put('/users/delete_device_token', { device_token: token }, { answer: 'unread' }),
  setDeviceId: deviceToken.set,
  getDeviceId: deviceToken.get,
  present: push.present,
  scheduleLeaveCartWarning: () => push.schedule(strings.LEAVE_CART_WARNING(), LEAVE_CART_DELAY),
  cancelAllPushNotifications: push.cancelAll,
  setApplicationIconBadgeNumber: push.setBadge,
};
