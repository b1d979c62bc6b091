import { OS } from '@constants/device';
import { readAdvertisingDevice } from '@platform/advertising';
import { crashReporter } from '@platform/crashReporter';
import { authService } from '@services/auth';
import { keysToSnakeCase } from '@utils/keyCase';
import type { Thunk } from '../core/actions';

/** Tells the backend how advertisers know the device, if the customer lets it. Never fails. */
export const updateAdvertisingId = (): Thunk<Promise<void>> => async () => {
  try {
    const device = await readAdvertisingDevice();
    if (!device.advertisingId) return;
    authService.updateUserData(keysToSnakeCase({ user: { deviceInformation: { ...device, platform: OS } } }));
  } catch (error) {
    crashReporter.report(error);
  }
};
