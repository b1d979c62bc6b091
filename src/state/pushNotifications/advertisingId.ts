import { OS } from '@constants/device';
import { readAdvertisingDevice } from '@platform/advertising';
import { crashReporter } from '@platform/crashReporter';
import { authService } from '@services/auth';
import { keysToSnakeCase } from '@utils/keyCase';
import type { Thunk } from '../core/actions';

/** Sends the device's advertising id to the backend, if the customer allows it. Errors are ignored. */
export const updateAdvertisingId = (): Thunk<Promise<void>> => async () => {
  try {
    const device = await readAdvertisingDevice();
    if (!device.advertisingId) return;
    authService.updateUserData(keysToSnakeCase({ user: { deviceInformation: { ...device, platform: OS } } }));
  } catch (error) {
    crashReporter.report(error);
  }
};
