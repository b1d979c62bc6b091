import type { PermissionStatus } from '../permissionStatus';

export interface Position {
  latitude: number;
  longitude: number;
}

export interface Location {
  /** Never shows a question. */
  checkPermission: () => Promise<PermissionStatus>;
  requestPermission: () => Promise<PermissionStatus>;
  /** Where the device is now; null where it can't find out in time. */
  getPosition: () => Promise<Position | null>;
}
