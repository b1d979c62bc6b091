import type { PermissionStatus } from '../permissionStatus';

export interface Position {
  latitude: number;
  longitude: number;
}

export interface Location {
  /** Checks the permission without asking the customer. */
  checkPermission: () => Promise<PermissionStatus>;
  requestPermission: () => Promise<PermissionStatus>;
  /** Returns the device's position, or null if it can't be found in time. */
  getPosition: () => Promise<Position | null>;
}
