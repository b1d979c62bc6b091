import type { Location, PermissionStatus, Position } from './types';

export type { PermissionStatus, Position } from './types';

const POSITION_TIMEOUT = 20_000;

/** Once refused, a browser never asks again: only its settings help. */
const statuses: Record<PermissionState, PermissionStatus> = {
  granted: 'authorized',
  denied: 'restricted',
  prompt: 'undetermined',
};

const findPosition = () =>
  new Promise<Position | null>(resolve => {
    navigator.geolocation.getCurrentPosition(
      ({ coords }) => resolve({ latitude: coords.latitude, longitude: coords.longitude }),
      () => resolve(null),
      { timeout: POSITION_TIMEOUT },
    );
  });

/** A browser asks by itself as soon as the position is wanted. */
export const location: Location = {
  checkPermission: async () => {
    const { state } = await navigator.permissions.query({ name: 'geolocation' });
    return statuses[state];
  },
  requestPermission: async () => 'authorized',
  getPosition: findPosition,
};
