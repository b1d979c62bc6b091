import { push } from '@platform/push';
import { pushNotificationService } from '@services/pushNotifications';
import type { Thunk } from '../core/actions';
import { pushNotificationActions } from './actions';

/** Asks for permission and keeps the device's token known, here and for a customer who is signed in. */
export const configurePushNotifications = (): Thunk => (dispatch, getState) =>
  push.configure({
    onToken: token => {
      dispatch(pushNotificationActions.register(token));
      if (getState().auth.currentUser) dispatch(pushNotificationActions.refreshToken());
    },
    onNotification: notification => {
      const badge = Number.parseInt(String(notification.total_notifications), 10);
      if (notification.userInteraction) dispatch(pushNotificationActions.opened(notification));
      else if (!Number.isNaN(badge)) pushNotificationService.setApplicationIconBadgeNumber(badge);
    },
  });
