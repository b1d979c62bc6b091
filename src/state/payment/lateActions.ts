import { lateThunk } from '../core/lateThunk';

/** Goes on with a payment when the customer comes back from the wallet app. */
export const processFpayResult = lateThunk<[url: string]>();
