import { location } from '@platform/location';
import type { PermissionStatus } from '@platform/permissionStatus';
import { systemAlert } from '@platform/systemAlert';
import { strings } from '@translations/permissions';
import { safeLocationRequest } from './permissions';

let mockIsIos = false;

jest.mock('@constants/device', () => ({
  get isIos() {
    return mockIsIos;
  },
}));
jest.mock('@platform/qrReader', () => ({ camera: {} }));
jest.mock('@platform/systemAlert', () => ({ systemAlert: jest.fn() }));

const settings = strings.GEOLOCATION_RESTRICTED_ALERT_TITLE();
const blocked = strings.GEOLOCATION_BLOCKED_ALERT_TITLE();

test.each<[os: string, status: PermissionStatus, asks: boolean, alert: string | undefined]>([
  ['android', 'authorized', false, undefined],
  ['android', 'undetermined', true, undefined],
  ['android', 'denied', true, undefined],
  ['android', 'restricted', false, settings],
  ['ios', 'undetermined', true, undefined],
  ['ios', 'denied', false, settings],
  ['ios', 'restricted', false, blocked],
])('on %s, where the location is %s, asking is %s and the alert %s', async (os, status, asks, alert) => {
  mockIsIos = os === 'ios';
  jest.mocked(systemAlert).mockClear();
  jest.spyOn(location, 'checkPermission').mockResolvedValue(status);
  const request = jest.spyOn(location, 'requestPermission').mockClear().mockResolvedValue('authorized');
  expect(await safeLocationRequest()).toBe(asks || status === 'authorized');
  expect(request).toHaveBeenCalledTimes(asks ? 1 : 0);
  expect(jest.mocked(systemAlert).mock.calls[0]?.[0]).toBe(alert);
});
