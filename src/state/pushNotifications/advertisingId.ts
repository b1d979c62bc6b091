import { comesLater } from '../core/comesLater';

/** Tells the backend how advertisers know the device, if the customer lets it. */
export const updateAdvertisingId = comesLater<[]>();
