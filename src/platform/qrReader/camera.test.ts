import { Platform } from 'react-native';
import { camera } from '.';

jest.mock('./decoder', () => ({}));
jest.mock('expo-camera', () => ({
  Camera: {
    getCameraPermissionsAsync: async () => ({ granted: false, canAskAgain: true, status: 'undetermined' }),
  },
}));

test.each([
  ['a camera', [{ kind: 'audioinput' }, { kind: 'videoinput' }], 'undetermined'],
  ['a microphone only', [{ kind: 'audioinput' }], 'restricted'],
])('a browser with %s', async (_, devices, status) => {
  jest.replaceProperty(Platform, 'OS', 'web');
  const mediaDevices = { enumerateDevices: async () => devices };
  Object.defineProperty(globalThis, 'navigator', { value: { mediaDevices }, configurable: true });
  expect(await camera.checkPermission()).toBe(status);
});
