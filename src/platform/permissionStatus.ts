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
  // A browser refuses for good, and Android where it doesn't ask again.
  const isFinal = Platform.OS === 'web' || (Platform.OS === 'android' && !canAskAgain);
  return isFinal ? 'restricted' : 'denied';
};
