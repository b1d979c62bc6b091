import { deviceRecord } from '@platform/storage';
import { isNumber, oneOf, withFields } from '@utils/shapes';

interface RateSettings {
  /** How many orders have been given on this device. */
  orders: number;
  /** The customer has rated the app, or doesn't want to. */
  rated: boolean;
}

export const rateSettings = deviceRecord(
  '@Rate:settings',
  withFields<RateSettings>({ orders: isNumber, rated: oneOf([true, false]) }),
);
