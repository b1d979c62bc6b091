import {
  addNotificationResponseReceivedListener,
  cancelAllScheduledNotificationsAsync,
  dismissAllNotificationsAsync,
  requestPermissionsAsync,
  SchedulableTriggerInputTypes,
  scheduleNotificationAsync,
  setBadgeCountAsync,
} from 'expo-notifications';
import { Platform } from 'react-native';
import { crashReporter } from '../crashReporter';
import { outsideServices } from '../outsideServices';
import { allowFirebaseMessages, listenToFirebase } from './firebase';
import type { Push } from './types';

const inBackground = (work: Promise<unknown>) => {
  work.catch(crashReporter.report);
};

const permissions = { ios: { allowAlert: true, allowBadge: true, allowSound: true } };

export const push: Push = {
  configure: listeners => {
    inBackground(requestPermissionsAsync(permissions));
    addNotificationResponseReceivedListener(({ notification }) => {
      const { body, data } = notification.request.content;
      listeners.onNotification({ message: body, ...data, userInteraction: true });
    });
    if (outsideServices.firebase) inBackground(listenToFirebase(listeners));
  },
  present: notification =>
    inBackground(
      scheduleNotificationAsync({
        content: { body: String(notification.message ?? ''), data: { ...notification } },
        trigger: null,
      }),
    ),
  schedule: (message, delay) =>
    inBackground(
      scheduleNotificationAsync({
        content: { body: message },
        trigger: { type: SchedulableTriggerInputTypes.TIME_INTERVAL, seconds: delay / 1000 },
      }),
    ),
  cancelAll: () => {
    inBackground(cancelAllScheduledNotificationsAsync());
    inBackground(dismissAllNotificationsAsync());
  },
  setBadge: count => {
    if (Platform.OS === 'ios') inBackground(setBadgeCountAsync(count));
  },
  allowInAppMessages: () => {
    if (outsideServices.firebase) inBackground(allowFirebaseMessages());
  },
};
