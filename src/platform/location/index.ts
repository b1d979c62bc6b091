import {
  Accuracy,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location';
import { permissionStatus } from '../permissionStatus';
import { currentPositionConfig } from './currentPositionConfig';
import type { Location } from './types';

export type { Position } from './types';

const { enableHighAccuracy, timeout } = currentPositionConfig;

const late = () => new Promise<null>(resolve => setTimeout(resolve, timeout, null));

export const location: Location = {
  checkPermission: async () => permissionStatus(await getForegroundPermissionsAsync()),
  requestPermission: async () => permissionStatus(await requestForegroundPermissionsAsync()),
  getPosition: async () => {
    const accuracy = enableHighAccuracy ? Accuracy.High : Accuracy.Balanced;
    const found = await Promise.race([getCurrentPositionAsync({ accuracy }), late()]).catch(() => null);
    return found && { latitude: found.coords.latitude, longitude: found.coords.longitude };
  },
};
