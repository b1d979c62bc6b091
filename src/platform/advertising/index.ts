import { getAndroidId, getIosIdForVendorAsync } from 'expo-application';
import { getAdvertisingId, getTrackingPermissionsAsync } from 'expo-tracking-transparency';
import { Platform } from 'react-native';
import type { AdvertisingDevice } from './types';

/** Phones give this to who doesn't want to be followed. */
const NOBODY = /^[0-]*$/;

export const readAdvertisingDevice = async (): Promise<AdvertisingDevice> => {
  const isIos = Platform.OS === 'ios';
  const { status } = await getTrackingPermissionsAsync();
  const id = getAdvertisingId() ?? '';
  return {
    advertisingId: NOBODY.test(id) ? '' : id,
    deviceId: (isIos ? await getIosIdForVendorAsync() : getAndroidId()) ?? '',
    appTrackingTransparency: isIos ? status : 'unavailable',
  };
};
