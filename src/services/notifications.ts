import type { PushRecord } from '@platform/push/types';
import { isRecord } from '@utils/records';

/** Of which kind a message is; a reminder of the app's own has none. */
export const PUSH_NOTIFICATION_TYPES = { TRACKING: 'tracking', MARKETING: 'marketing', NPS: 'nps' } as const;

/** Some texts come wrapped for Apple's test service. What can't be read stays as it came. */
const unwrapped = (value: unknown, name: 'alert' | 'message') => {
  if (!isRecord(value) || typeof value.APNS_SANDBOX !== 'string') return value;
  try {
    const { aps } = JSON.parse(value.APNS_SANDBOX);
    return aps[name];
  } catch {
    return value;
  }
};

/** A message in the same form whatever phone and service it came by: its data stand in it as well. */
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
