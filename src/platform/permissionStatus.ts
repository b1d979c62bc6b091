import { Platform } from 'react-native';
import type { PermissionStatus } from './location/types';

interface Answer {
  granted: boolean;
  canAskAgain: boolean;
  status: string;
}

/** What the system's answer about a permission means. */
export const permissionStatus = ({ granted, canAskAgain, status }: Answer): PermissionStatus => {
  if (granted) return 'authorized';
  if (status === 'undetermined') return 'undetermined';
  // Android refuses for good where it doesn't ask again.
  return !canAskAgain && Platform.OS === 'android' ? 'restricted' : 'denied';
};
