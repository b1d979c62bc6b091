import { PERMISSION_STATUS, type PermissionStatus } from '../permissionStatus';
import { currentPositionConfig } from './currentPositionConfig';
import type { Location, Position } from './types';

export type { Position } from './types';

/**
 * The browser's answers about a permission. After a refusal it never asks again, and only its settings can change that.
 */
const statuses: Record<PermissionState, PermissionStatus> = {
  granted: PERMISSION_STATUS.AUTHORIZED,
  denied: PERMISSION_STATUS.RESTRICTED,
  prompt: PERMISSION_STATUS.UNDETERMINED,
};

const findPosition = () =>
  new Promise<Position | null>(resolve => {
    navigator.geolocation.getCurrentPosition(
      ({ coords }) => resolve({ latitude: coords.latitude, longitude: coords.longitude }),
      () => resolve(null),
      currentPositionConfig,
    );
  });

/** The browser's location. Reading the position also asks for permission. */
export const location: Location = {
  checkPermission: async () => {
    const { state } = await navigator.permissions.query({ name: 'geolocation' });
    return statuses[state];
  },
  requestPermission: async () => PERMISSION_STATUS.AUTHORIZED,
  getPosition: findPosition,
};
