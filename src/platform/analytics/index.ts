import { outsideServices } from '../outsideServices';
import { logFacebookPurchase } from './facebook';
import { firebaseAnalytics } from './firebase';
import { localAnalytics } from './local';
import type { Analytics } from './types';

export const analytics: Analytics = {
  ...localAnalytics,
  ...(outsideServices.firebase && firebaseAnalytics),
  ...(outsideServices.appEvents && { logPurchase: logFacebookPurchase }),
};
