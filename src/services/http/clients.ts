import { OS, VERSION } from '@constants/device';
import { INGENICO_ONECLICK, PAYMENT_METHODS } from '@constants/payments';
import { build } from '@platform/build';
import { createClient, type Request } from './client';

/** The headers that depend on the customer. */
export const headers = {
  AUTHORIZATION: 'Authorization',
  /** The token of a long-running job of the backend. */
  JOB_AUTH: 'X-JOB-AUTHORIZATION',
  USER_EMAIL: 'X-USER-EMAIL',
  X_USERID: 'X-USERID',
} as const;

export const api = createClient({
  baseUrl: build.API_BASE_URL,
  timeout: 60_000,
  headers: { 'X-PLATFORM': 'app', 'APP-OS': OS, 'APP-VERSION': VERSION },
});

/** The options of calls that only read. Their limit is shorter, so that the next attempt starts sooner. */
export const lookUp = { timeout: 20_000 };

export const googleMapsApi = createClient({ baseUrl: build.GOOGLE_MAPS_API_URL, timeout: 10_000 });

export const helpCenterApi = createClient({ baseUrl: build.HELP_CENTER_URL, timeout: 10_000 });

/** The client for uploads. Its limit is longer, because large pictures take minutes on a slow connection. */
export const uploadApi = createClient({ baseUrl: build.HELP_CENTER_URL, timeout: 300_000 });

export const contactFormApi = createClient({ baseUrl: build.CONTACT_FORM_URL, timeout: 10_000 });

const SECOND_VERSION_PATHS = [INGENICO_ONECLICK, PAYMENT_METHODS.WEBPAY];

/** Sends two payment calls to the backend's second version, the only one that has them. */
const chooseVersion = (request: Request) => {
  if (SECOND_VERSION_PATHS.some(part => request.path.includes(part))) {
    request.baseUrl = request.baseUrl.replace('/v1/', '/v2/');
  }
};

api.addStep(chooseVersion);

export const bearer = (token: string) => `Bearer ${token}`;

export const setAuthHeader = (token: string) => api.setHeader(headers.AUTHORIZATION, bearer(token));

export const setEmailHeader = (email: string) => api.setHeader(headers.USER_EMAIL, email);

export const removeUserHeaders = () => {
  api.removeHeader(headers.AUTHORIZATION);
  api.removeHeader(headers.USER_EMAIL);
};
