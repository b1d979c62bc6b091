import {
  Accuracy,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location';
import { Platform } from 'react-native';
import { permissionStatus } from '../permissionStatus';
import type { Location } from './types';

export type { PermissionStatus, Position } from './types';

const POSITION_TIMEOUT = 20_000;

const late = () => new Promise<null>(resolve => setTimeout(resolve, POSITION_TIMEOUT, null));

export const location: Location = {
  checkPermission: async () => permissionStatus(await getForegroundPermissionsAsync()),
  requestPermission: async () => permissionStatus(await requestForegroundPermissionsAsync()),
  getPosition: async () => {
    const accuracy = Platform.OS === 'ios' ? Accuracy.High : Accuracy.Balanced;
    const found = await Promise.race([getCurrentPositionAsync({ accuracy }), late()]).catch(() => null);
    return found && { latitude: found.coords.latitude, longitude: found.coords.longitude };
  },
};
