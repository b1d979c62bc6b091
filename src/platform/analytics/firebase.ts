import { getAnalytics, logEvent, setUserProperty } from '@react-native-firebase/analytics';
import type { Analytics } from './types';

export const firebaseAnalytics: Pick<Analytics, 'logEvent' | 'setUserProperty'> = {
  logEvent: (name, parameters) => logEvent(getAnalytics(), name, { ...parameters }),
  setUserProperty: (name, value) => {
    setUserProperty(getAnalytics(), name, value).catch(() => undefined);
  },
};
