import { byCountry } from './countries';

/** The key for visitors in device records that have an entry for each customer. */
export const INVITED_USER_ID = -1;

/** Whether the privacy policy counts as accepted at first. In some countries customers must accept it themselves. */
export const PRIVACY_POLICIES_INITIAL_VALUE = byCountry({ es: false, pt: false }, true);
export const INITIAL_VALUE_NEWSLETTER_SUBSCRIPTION = PRIVACY_POLICIES_INITIAL_VALUE;
export const INITIAL_VALUE_ACCEPT_POLL = true;
