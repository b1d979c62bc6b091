import { build } from '@platform/build';
import { byCountry } from './countries';

const page = (path: string) => `${build.WEB_BASE_URL}${path}`;

/** Pages of the chain's web site, which open outside the app. */
export const PRIVACY_POLICIES = page(byCountry({ pt: '/politicas' }, '/politica-de-privacidad'));
export const FRANCHISES = page(byCountry({ pt: '/franquias' }, '/franquicias'));
