import { marketing } from '@platform/marketing';
import { push } from '@platform/push';
import { normalizePushNotification } from '@services/notifications';
import { pushNotificationService } from '@services/pushNotifications';
import type { Thunk } from '../core/actions';
import { pushNotificationActions } from './actions';
import { notificationReceived } from './received';

/** Asks for permission, and stores the device's token. If a customer is signed in, the backend receives it, too. */
export const configurePushNotifications = (): Thunk => (dispatch, getState) =>
  push.configure({
    onToken: token => {
      dispatch(pushNotificationActions.register(token));
      marketing.setFirebaseToken(token);
      if (getState().auth.currentUser) dispatch(pushNotificationActions.refreshToken());
    },
    onNotification: record => {
      const notification = normalizePushNotification(record);
      const badge = Number.parseInt(String(notification.total_notifications), 10);
      dispatch(notificationReceived(notification));
      if (!notification.userInteraction && !Number.isNaN(badge)) {
        pushNotificationService.setApplicationIconBadgeNumber(badge);
      }
    },
  });
