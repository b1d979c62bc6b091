import { localDeviceToken, subscribeToLocalEvents } from '../localEvents';
import { reportLocally } from '../outsideServices';
import type { Push } from './types';

const reminders = new Set<ReturnType<typeof setTimeout>>();

const show = (message: string) => {
  reportLocally('notifications', 'shown', { message });
  if (globalThis.Notification?.permission === 'granted') new Notification('Crustova', { body: message });
};

export const push: Push = {
  configure: ({ onToken, onNotification }) => {
    onToken(localDeviceToken());
    subscribeToLocalEvents('message', onNotification);
  },
  schedule: (message, delay) => {
    const reminder = setTimeout(() => {
      reminders.delete(reminder);
      show(message);
    }, delay);
    reminders.add(reminder);
  },
  cancelAll: () => {
    reminders.forEach(clearTimeout);
    reminders.clear();
  },
  setBadge: () => undefined,
  allowInAppMessages: () => undefined,
};
