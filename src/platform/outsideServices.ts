import { build } from './build';

/**
 * Which outside services this build has keys for. A service without a key is left out of phone builds, and its calls go
 * to the local backend, which lists them.
 */
export const outsideServices = {
  firebase: build.SENDER_ID !== '',
  appEvents: build.FACEBOOK_APP_ID !== '',
  crashReports: build.BUGSNAG_API_KEY !== '',
  monitoring: build.NEW_RELIC_API_KEY !== '',
};

/** Sends to the local backend what would have gone to an outside service. */
export const reportLocally = (service: string, name: string, data: object = {}) => {
  if (!build.LOCAL_SERVICES_URL) return;
  fetch(`${build.LOCAL_SERVICES_URL}/reports?country=${build.COUNTRY}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ service, name, data }),
  }).catch(() => undefined);
};
