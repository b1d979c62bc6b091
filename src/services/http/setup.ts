import { inSession } from '../directory/inSession';
import { onRefusedTokenRenewed } from '../directory/renewal';
import { api, googleMapsApi } from './clients';
import type { ApiResponse } from './response';

const warnOf401 = ({ status }: ApiResponse) => {
  if (status === 401) console.warn('Unhandled session expiration');
};

interface Handlers {
  /** Called whenever an answer says that the service is closed. */
  onMaintenance: () => void;
  /** Called when the customer's token was renewed because the backend had refused it. */
  onSessionRenewed: () => void;
}

let isSetUp = false;

/**
 * Prepares the backend's clients: requests get valid tokens, and the handlers are called. Only the first call has an
 * effect.
 */
export const apiSetup = ({ onMaintenance, onSessionRenewed }: Handlers) => {
  if (isSetUp) return;
  isSetUp = true;
  api.setSender(inSession);
  onRefusedTokenRenewed(onSessionRenewed);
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
