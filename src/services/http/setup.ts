import { checkSession } from '../directory/checkSession';
import { api, googleMapsApi } from './clients';
import type { ApiResponse } from './response';

const warnOf401 = ({ status }: ApiResponse) => {
  if (status === 401) console.warn('Unhandled session expiration');
};

let isSetUp = false;

/**
 * From now on requests to the backend carry tokens that still count, and its answers are watched:
 * `onMaintenance` runs whenever it says that it is closed. Only the first call does something.
 */
export const apiSetup = (onMaintenance: () => void) => {
  if (isSetUp) return;
  isSetUp = true;
  api.addStep(checkSession);
  api.addMonitor(warnOf401);
  api.addMonitor(response => {
    if (!response.ok && response.problem === 'NETWORK_ERROR')
      console.warn('Unhandled request without connection');
  });
  api.addMonitor(({ status }) => {
    if (status === 503) onMaintenance();
  });
  googleMapsApi.addMonitor(warnOf401);
};
