import {
  addNotificationResponseReceivedListener,
  cancelAllScheduledNotificationsAsync,
  cancelScheduledNotificationAsync,
  dismissAllNotificationsAsync,
  type Notification,
  requestPermissionsAsync,
  SchedulableTriggerInputTypes,
  scheduleNotificationAsync,
  setBadgeCountAsync,
  setNotificationHandler,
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

/** Lets notifications appear while the app is in use. iPhones have a setting of their own for that. */
const showInUse = () =>
  setNotificationHandler({
    handleNotification: async () => ({
      shouldShowBanner: true,
      shouldShowList: true,
      shouldPlaySound: true,
      shouldSetBadge: false,
    }),
  });

const isRemote = ({ request: { trigger } }: Notification) =>
  trigger !== null && 'type' in trigger && trigger.type === 'push';

export const push: Push = {
  configure: listeners => {
    inBackground(requestPermissionsAsync(permissions));
    if (Platform.OS === 'android') showInUse();
    addNotificationResponseReceivedListener(({ notification }) => {
      // Firebase reports these messages itself, with all of their data.
      if (isRemote(notification)) return;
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
  schedule: ({ id, message, delay }) =>
    inBackground(
      scheduleNotificationAsync({
        identifier: id,
        content: { body: message },
        trigger: { type: SchedulableTriggerInputTypes.TIME_INTERVAL, seconds: delay / 1000 },
      }),
    ),
  cancel: id => inBackground(cancelScheduledNotificationAsync(id)),
  cancelAll: () => {
    inBackground(cancelAllScheduledNotificationsAsync());
    inBackground(dismissAllNotificationsAsync());
  },
  setBadge: count => {
    if (Platform.OS === 'ios') inBackground(setBadgeCountAsync(count));
  },
  allowInAppMessages: areAllowed => {
    if (outsideServices.firebase) inBackground(allowFirebaseMessages(areAllowed));
  },
};
