import { comesLater } from '../core/comesLater';

/** Goes on with a payment when the customer comes back from the wallet app. */
export const processFpayResult = comesLater<[url: string]>();
