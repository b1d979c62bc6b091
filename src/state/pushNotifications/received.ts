import { ACTIVE, isIos } from '@constants/device';
import { orderStatus } from '@constants/orders';
import type { PushRecord } from '@platform/push/types';
import { systemAlert } from '@platform/systemAlert';
import { PUSH_NOTIFICATION_TYPES } from '@services/notifications';
import { pushNotificationService } from '@services/pushNotifications';
import { strings } from '@translations/app';
import { AppState } from 'react-native';
import type { Thunk } from '../core/actions';
import { resetToTab } from '../nav/resets';
import { getActiveOrders } from '../order/activeOrders';
import { getPastOrders } from '../order/pastOrders';
import { isPayingSelector } from '../payment/selectors';
import { pushNotificationsSlice } from './slice';

const { TRACKING, MARKETING, NPS } = PUSH_NOTIFICATION_TYPES;

const isAboutOrder = ({ type }: PushRecord) => type === TRACKING || type === NPS;

const isOver = ({ status }: PushRecord) => status === orderStatus.PICKUP;

const refreshOrders =
  (notification: PushRecord): Thunk =>
  dispatch => {
    if (isOver(notification)) dispatch(getPastOrders());
    dispatch(getActiveOrders());
  };

/** Opens what a tapped message is about. Surveys open with the menu, and offers are shown there. */
const open =
  (notification: PushRecord): Thunk =>
  (dispatch, getState) => {
    const { type } = notification;
    if (type && type !== TRACKING) {
      console.warn(`Push notification with type ${type} is not being handled`);
      return;
    }
    if (!getState().auth.currentUser) return;
    if (type) dispatch(refreshOrders(notification));
    if (!isPayingSelector(getState())) dispatch(resetToTab('Menu'));
  };

/** Shows a message that arrived while the app was in use. iPhones only show offers then. */
const show =
  (notification: PushRecord): Thunk =>
  dispatch => {
    if (!isIos) pushNotificationService.present(notification);
    else if (AppState.currentState !== ACTIVE || notification.type === MARKETING) {
      systemAlert(String(notification.message ?? ''), undefined, {
        denyText: strings.CLOSE(),
        acceptText: strings.OPEN(),
        onAccept: () => dispatch(open(notification)),
      });
    }
  };

/** Handles a message that arrived while the app was in use, or that the customer has tapped. */
export const notificationReceived =
  (notification: PushRecord): Thunk =>
  (dispatch, getState) => {
    if (notification.userInteraction) {
      // An open dialog stays. It may have appeared while the phone was put away, and tell that an order has failed.
      pushNotificationService.cancelAllPushNotifications();
      dispatch(open(notification));
    } else {
      // A message about an order may still arrive after the customer has signed out.
      if (isAboutOrder(notification) && !getState().auth.currentUser) return;
      dispatch(show(notification));
      if (notification.type === TRACKING) dispatch(refreshOrders(notification));
    }
    dispatch(pushNotificationsSlice.actions.NOTIFICATION_RECEIVED(notification));
  };
