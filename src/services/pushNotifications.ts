/*
 * Registers the device's push token with the server, and schedules or cancels the reminders shown
 * to customers who leave the app. Storing the token on the device and sending it to the server are
 * separate calls, and neither does the other.
 */
import { OS } from '@constants/device';
import { push } from '@platform/push';
import { deviceRecord } from '@platform/storage';
import { strings } from '@translations/app';
import { ownTexts } from '@translations/tables';
import { isText } from '@utils/shapes';
import { api } from './http/clients';

/** The device's push token. It survives a sign-out, so that the next customer receives messages, too. */
const deviceToken = deviceRecord('@Push:token', isText);

const texts = ownTexts(
  { waitsForPayment: 'Tu pedido espera su pago. Abre la app para completarlo.' },
  { waitsForPayment: 'O teu pedido aguarda o pagamento. Abre a app para o concluir.' },
  { cr: { waitsForPayment: 'Tu pedido espera su pago. Abrí la app para completarlo.' } },
);

/**
 * In milliseconds, so the cart's reminder waits 30 × 60,000 = 1,800,000.
 */
const MINUTE = 60_000;

/** The reminders for customers who have left the app, and the delay of each. */
const reminders = {
  cart: { id: 'cart', message: strings.LEAVE_CART_WARNING, delay: 30 * MINUTE },
  payment: { id: 'payment', message: texts.WAITS_FOR_PAYMENT, delay: MINUTE },
};

type About = keyof typeof reminders;

export const pushNotificationService = {
  updateDeviceToken: (token: string | null) =>
    api.put('/users/add_device_token', { device_type: OS, device_token: token }, { answer: 'unread' }),
  // Leaves the token stored on the device.
  deleteDeviceToken: (token: string | null) =>
    api.put('/users/delete_device_token', { device_token: token }, { answer: 'unread' }),
  setDeviceId: deviceToken.set,
  getDeviceId: deviceToken.get,
  present: push.present,
  // The table holds each message as a function, so its text is looked up when the reminder is
  // scheduled, not when the module loads.
  remindOf: (about: About) => push.schedule({ ...reminders[about], message: reminders[about].message() }),
  // Uses the id that remindOf scheduled under.
  forgetReminder: (about: About) => push.cancel(reminders[about].id),
  cancelAllPushNotifications: push.cancelAll,
  setApplicationIconBadgeNumber: push.setBadge,
};
