import type { AdvertisingDevice } from './types';

/** Browsers tell nothing of the kind. */
export const readAdvertisingDevice = async (): Promise<AdvertisingDevice> => ({
  advertisingId: '',
  deviceId: '',
  appTrackingTransparency: 'unavailable',
});
