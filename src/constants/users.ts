import { byCountry } from './countries';

/** Stands for whoever isn't signed in, where the device keeps something for each customer. */
export const INVITED_USER_ID = -1;

/** In some countries customers say themselves what they agree with. */
export const PRIVACY_POLICIES_INITIAL_VALUE = byCountry({ es: false, pt: false }, true);
export const INITIAL_VALUE_NEWSLETTER_SUBSCRIPTION = PRIVACY_POLICIES_INITIAL_VALUE;
export const INITIAL_VALUE_ACCEPT_POLL = true;
