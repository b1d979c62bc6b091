import { localDeviceToken, subscribeToLocalEvents } from '../localEvents';
import { reportLocally } from '../outsideServices';
import type { Push, PushRecord } from './types';

const reminders = new Map<string, ReturnType<typeof setTimeout>>();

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
  schedule: ({ id, message, delay }) => {
    push.cancel(id);
    reminders.set(
      id,
      setTimeout(() => show({ message }), delay),
    );
  },
  cancel: id => clearTimeout(reminders.get(id)),
  cancelAll: () => {
    reminders.forEach(clearTimeout);
    reminders.clear();
  },
  setBadge: () => undefined,
  allowInAppMessages: () => undefined,
};
