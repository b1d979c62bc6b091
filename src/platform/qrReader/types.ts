import type { PermissionStatus } from '../permissionStatus';

export interface CameraPermission {
  /** Never shows a question. */
  checkPermission: () => Promise<PermissionStatus>;
  requestPermission: () => Promise<PermissionStatus>;
}

export interface QrReaderProps {
  /** Gets the text of each code that comes into view. */
  onRead: (text: string) => void;
}
