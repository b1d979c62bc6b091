import { checkSession } from '../directory/checkSession';
import { api, googleMapsApi } from './clients';
import type { ApiResponse } from './response';

const warnOf401 = ({ status }: ApiResponse) => {
  if (status === 401) console.warn('Unhandled session expiration');
};

let isSetUp = false;

/**
 * Prepares the backend's clients: requests get valid tokens, and `onMaintenance` runs whenever an answer says that the
 * service is closed. Only the first call has an effect.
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
