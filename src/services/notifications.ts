import type { PushRecord } from '@platform/push/types';
import { isRecord } from '@utils/records';

/** The kinds of push messages. The app's own reminders have none. */
export const PUSH_NOTIFICATION_TYPES = { TRACKING: 'tracking', MARKETING: 'marketing', NPS: 'nps' } as const;

/** Unwraps texts that come in the format of Apple's test service. Others are returned unchanged. */
const unwrapped = (value: unknown, name: 'alert' | 'message') => {
  if (!isRecord(value) || typeof value.APNS_SANDBOX !== 'string') return value;
  try {
    const { aps } = JSON.parse(value.APNS_SANDBOX);
    return aps[name];
  } catch {
    return value;
  }
};

/** Converts a push message to one form for all phones and services, with its data as fields of the message. */
export const normalizePushNotification = (record: PushRecord): PushRecord => {
  const data = isRecord(record.data) ? record.data : {};
  const details = { ...data, ...(isRecord(data.aps) ? data.aps : {}) };
  return {
    ...details,
    ...record,
    url: record.url || details.url,
    alert: unwrapped(record.alert, 'alert'),
    message: unwrapped(record.message, 'message'),
    userInteraction: Boolean(record.userInteraction || data.userInteraction),
    data: details,
  };
};
