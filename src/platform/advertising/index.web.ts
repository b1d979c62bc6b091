import type { AdvertisingDevice } from './types';

export const requestTrackingPermissions = async () => 'unavailable';

/** Browsers tell nothing of the kind. */
export const readAdvertisingDevice = async (): Promise<AdvertisingDevice> => ({
  advertisingId: '',
  deviceId: '',
  appTrackingTransparency: 'unavailable',
});
