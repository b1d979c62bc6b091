import { lateThunk } from '../core/lateThunk';

/** What the order flow asks of the rating of the app. */
export const rateActions = {
  /** Counts an order, and now and then asks for a rating. */
  showRateModal: lateThunk<[]>(),
};
