import type { AdvertisingDevice } from './types';

export const requestTrackingPermissions = async () => 'unavailable';

/** Browsers have no advertising id. */
export const readAdvertisingDevice = async (): Promise<AdvertisingDevice> => ({
  advertisingId: '',
  deviceId: '',
  appTrackingTransparency: 'unavailable',
});
