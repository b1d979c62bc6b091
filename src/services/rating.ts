import { deviceRecord } from '@platform/storage';
import { isNumber, oneOf, withFields } from '@utils/shapes';

interface RateSettings {
  /** The number of orders placed on this device. */
  orders: number;
  /** Whether the customer has rated the app, or has declined to. */
  rated: boolean;
}

export const rateSettings = deviceRecord(
  '@Rate:settings',
  withFields<RateSettings>({ orders: isNumber, rated: oneOf([true, false]) }),
);
