import { localDeviceToken } from './localEvents';

test('a browser that lets nothing be kept has one name for the whole visit', () => {
  const denied = () => {
    throw new Error('Access is denied');
  };
  Object.defineProperty(globalThis, 'localStorage', { configurable: true, get: denied });
  const token = localDeviceToken();
  expect(token).toMatch(/^browser-/);
  expect(localDeviceToken()).toBe(token);
});
