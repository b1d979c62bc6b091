import type { PermissionStatus } from '../permissionStatus';

export interface CameraPermission {
  /** Checks the permission without asking the customer. */
  checkPermission: () => Promise<PermissionStatus>;
  requestPermission: () => Promise<PermissionStatus>;
}

export interface QrReaderProps {
  /** Receives the text of each code that the camera sees. */
  onRead: (text: string) => void;
}
