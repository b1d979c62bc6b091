import { outsideServices } from '../outsideServices';
import { firebaseAnalytics } from './firebase';
import { localAnalytics } from './local';

export const analytics = outsideServices.firebase ? firebaseAnalytics : localAnalytics;
