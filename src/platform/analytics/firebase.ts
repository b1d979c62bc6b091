import { getAnalytics, logEvent, setUserProperty } from '@react-native-firebase/analytics';
import { AppEventsLogger } from 'react-native-fbsdk-next';
import type { Analytics } from './types';

/** App events take flat texts and numbers only. */
const flat = (parameters: Readonly<Record<string, unknown>>) =>
  Object.fromEntries(
    Object.entries(parameters).map(([name, value]) => [
      name,
      typeof value === 'number' ? value : String(value),
    ]),
  );

export const firebaseAnalytics: Analytics = {
  logEvent: (name, parameters) => logEvent(getAnalytics(), name, { ...parameters }),
  setUserProperty: (name, value) => {
    setUserProperty(getAnalytics(), name, value).catch(() => undefined);
  },
  logPurchase: (amount, currency, parameters) =>
    AppEventsLogger.logPurchase(amount, currency, flat(parameters)),
};
