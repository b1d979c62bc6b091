import { AppEventsLogger, Settings } from 'react-native-fbsdk-next';
import type { Analytics } from './types';

/** Converts parameters to texts and numbers, because app events accept nothing else. */
const flat = (parameters: Readonly<Record<string, unknown>>) =>
  Object.fromEntries(
    Object.entries(parameters).map(([name, value]) => [
      name,
      typeof value === 'number' ? value : String(value),
    ]),
  );

export const logFacebookPurchase: Analytics['logPurchase'] = (amount, currency, parameters) => {
  Settings.initializeSDK();
  AppEventsLogger.logPurchase(amount, currency, flat(parameters));
};
