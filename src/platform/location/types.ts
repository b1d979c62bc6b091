export interface Position {
  latitude: number;
  longitude: number;
}

/** What the system says of a permission; `undetermined` means that nobody was asked yet. */
export type PermissionStatus = 'authorized' | 'denied' | 'restricted' | 'undetermined';

export interface Location {
  /** Never shows a question. */
  checkPermission: () => Promise<PermissionStatus>;
  requestPermission: () => Promise<PermissionStatus>;
  /** Where the device is now; null where it can't find out in time. */
  getPosition: () => Promise<Position | null>;
}
