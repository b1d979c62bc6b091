import { localDeviceToken, subscribeToLocalEvents } from '../localEvents';
import { reportLocally } from '../outsideServices';
import type { Push, PushRecord } from './types';

const reminders = new Set<ReturnType<typeof setTimeout>>();

let onTap: (notification: PushRecord) => void = () => undefined;

const show = (notification: PushRecord) => {
  const message = String(notification.message ?? '');
  reportLocally('notifications', 'shown', { message });
  if (globalThis.Notification?.permission !== 'granted') return;
  const shown = new Notification('Crustova', { body: message });
  shown.onclick = () => onTap({ ...notification, userInteraction: true });
};

export const push: Push = {
  configure: ({ onToken, onNotification }) => {
    onTap = onNotification;
    onToken(localDeviceToken());
    subscribeToLocalEvents('message', onNotification);
  },
  present: show,
  schedule: (message, delay) => {
    const reminder = setTimeout(() => {
      reminders.delete(reminder);
      show({ message });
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
