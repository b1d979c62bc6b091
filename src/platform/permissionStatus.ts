import { Platform } from 'react-native';

/** The states of a permission. `UNDETERMINED` means that the customer hasn't been asked yet. */
export const PERMISSION_STATUS = {
  AUTHORIZED: 'authorized',
  DENIED: 'denied',
  RESTRICTED: 'restricted',
  UNDETERMINED: 'undetermined',
} as const;

export type PermissionStatus = (typeof PERMISSION_STATUS)[keyof typeof PERMISSION_STATUS];

interface Answer {
  granted: boolean;
  canAskAgain: boolean;
  status: string;
}

/** Converts the system's answer about a permission. */
export const permissionStatus = ({ granted, canAskAgain, status }: Answer): PermissionStatus => {
  if (granted) return PERMISSION_STATUS.AUTHORIZED;
  if (status === 'undetermined') return PERMISSION_STATUS.UNDETERMINED;
  // A browser's refusal is final, and so is Android's if it won't ask again.
  const isFinal = Platform.OS === 'web' || (Platform.OS === 'android' && !canAskAgain);
  return isFinal ? PERMISSION_STATUS.RESTRICTED : PERMISSION_STATUS.DENIED;
};
