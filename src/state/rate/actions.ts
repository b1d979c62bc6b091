import { comesLater } from '../core/comesLater';

/** Counts an order, and now and then asks for a rating of the app. */
export const showRateModal = comesLater<[]>();
