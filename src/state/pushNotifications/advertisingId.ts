import { lateThunk } from '../core/lateThunk';

/** Tells the backend how advertisers know the device, if the customer lets it. */
export const updateAdvertisingId = lateThunk<[]>();
