import { reportLocally } from '../outsideServices';
import type { Analytics } from './types';

export const localAnalytics: Analytics = {
  logEvent: (name, parameters) => reportLocally('analytics', name, parameters),
  setUserProperty: (name, value) => reportLocally('analytics', 'user_property', { [name]: value }),
  logPurchase: (amount, currency, parameters) =>
    reportLocally('app_events', 'purchase', { amount, currency, parameters }),
};
