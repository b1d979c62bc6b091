/*
 * Fetches the core and order settings from the server on each call, without keeping the answers,
 * and stores the settings that belong to this device in a local record.
 */
import { deviceRecord } from '@platform/storage';
import { withFields } from '@utils/shapes';
import type * as wire from '@wire/settings';
import { api } from './http/clients';
import type { LocalSettings } from './models/settings';

const localSettings = deviceRecord('@Settings:localSettings', withFields<LocalSettings>({}));

export const settingsService = {
  getSettings: () => api.get<wire.CoreSettings>('/core_settings'),
  getOrderSettings: () => api.get<wire.OrdersSettings>('/orders_settings'),
  getLocalSettings: localSettings.get,
  setLocalSettings: localSettings.set,
};
