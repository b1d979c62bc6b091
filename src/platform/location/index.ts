import {
  Accuracy,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  type LocationPermissionResponse,
  requestForegroundPermissionsAsync,
} from 'expo-location';
import { Platform } from 'react-native';
import type { Location, PermissionStatus } from './types';

export type { PermissionStatus, Position } from './types';

const POSITION_TIMEOUT = 20_000;

const statusOf = ({ granted, canAskAgain, status }: LocationPermissionResponse): PermissionStatus => {
  if (granted) return 'authorized';
  if (status === 'undetermined') return 'undetermined';
  // Android refuses for good where it doesn't ask again.
  return !canAskAgain && Platform.OS === 'android' ? 'restricted' : 'denied';
};

const late = () => new Promise<null>(resolve => setTimeout(resolve, POSITION_TIMEOUT, null));

export const location: Location = {
  checkPermission: async () => statusOf(await getForegroundPermissionsAsync()),
  requestPermission: async () => statusOf(await requestForegroundPermissionsAsync()),
  getPosition: async () => {
    const accuracy = Platform.OS === 'ios' ? Accuracy.High : Accuracy.Balanced;
    const found = await Promise.race([getCurrentPositionAsync({ accuracy }), late()]).catch(() => null);
    return found && { latitude: found.coords.latitude, longitude: found.coords.longitude };
  },
};
