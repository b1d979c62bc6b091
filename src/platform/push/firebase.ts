import { getInAppMessaging, setMessagesDisplaySuppressed } from '@react-native-firebase/in-app-messaging';
import {
  getInitialNotification,
  getMessaging,
  getToken,
  onMessage,
  onNotificationOpenedApp,
  onTokenRefresh,
  type RemoteMessage,
} from '@react-native-firebase/messaging';
import type { PushListeners } from './types';

const recordOf = ({ data, notification }: RemoteMessage, userInteraction: boolean) => ({
  message: notification?.body,
  ...data,
  data: { ...data, userInteraction },
  userInteraction,
});

export const listenToFirebase = async ({ onToken, onNotification }: PushListeners) => {
  const messaging = getMessaging();
  onTokenRefresh(messaging, onToken);
  onMessage(messaging, async message => onNotification(recordOf(message, false)));
  onNotificationOpenedApp(messaging, message => onNotification(recordOf(message, true)));
  const opening = await getInitialNotification(messaging);
  if (opening) onNotification(recordOf(opening, true));
  // Without a connection there is no token yet. The listener above receives it later.
  onToken(await getToken(messaging));
};

export const allowFirebaseMessages = (areAllowed: boolean) =>
  setMessagesDisplaySuppressed(getInAppMessaging(), !areAllowed);
