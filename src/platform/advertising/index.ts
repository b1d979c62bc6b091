import { getAndroidId, getIosIdForVendorAsync } from 'expo-application';
import {
  getAdvertisingId,
  getTrackingPermissionsAsync,
  requestTrackingPermissionsAsync,
} from 'expo-tracking-transparency';
import { Platform } from 'react-native';
import type { AdvertisingDevice } from './types';

/** The advertising id that phones return if the customer refuses tracking. */
const NOBODY = /^[0-]*$/;

const isIos = Platform.OS === 'ios';

const permissionBy = async (answer: typeof getTrackingPermissionsAsync) =>
  isIos ? (await answer()).status : 'unavailable';

const getTrackingPermissions = () => permissionBy(getTrackingPermissionsAsync);

/** Asks whether the app may track the customer, and returns the answer. iPhones show the question only once. */
export const requestTrackingPermissions = () => permissionBy(requestTrackingPermissionsAsync);

export const readAdvertisingDevice = async (): Promise<AdvertisingDevice> => {
  const id = getAdvertisingId() ?? '';
  return {
    advertisingId: NOBODY.test(id) ? '' : id,
    deviceId: (isIos ? await getIosIdForVendorAsync() : getAndroidId()) ?? '',
    appTrackingTransparency: await getTrackingPermissions(),
  };
};
