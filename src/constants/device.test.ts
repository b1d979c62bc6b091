import type { Device } from '@platform/device';

const phone: Device = {
  os: 'android',
  apiLevel: 34,
  name: 'Pixel 8',
  brand: 'google',
  hasNotch: true,
  statusBarHeight: 24,
  window: { width: 360, height: 640 },
  appVersion: '5.9.0',
  applicationId: 'com.crustova',
  getUserAgent: async () => null,
};

const constantsOn = (device: Partial<Device>) => {
  let constants: typeof import('./device') | undefined;
  jest.isolateModules(() => {
    jest.doMock('@platform/device', () => ({ device: { ...phone, ...device } }));
    constants = require('./device') as typeof import('./device');
  });
  return constants;
};

test('an Android phone has no room below its tab bar, notch or not', () => {
  expect(constantsOn({})).toMatchObject({
    TABBAR_HEIGHT: 54,
    TABBAR_WITH_NOTCH_HEIGHT: 54,
    IS_SMALL_DEVICE: true,
  });
});

test('an old Android phone keeps more of its window for its bars', () => {
  expect(constantsOn({})?.VIEWPORT_HEIGHT).toBe(522);
  expect(constantsOn({ apiLevel: 19 })?.VIEWPORT_HEIGHT).toBe(488);
});

test.each([
  ['iPhone 12 Pro Max', false, { IS_NEW_IPHONE: true, NOTCH: true, TABBAR_WITH_NOTCH_HEIGHT: 83 }],
  ['iPhone 13 mini', true, { IS_NEW_IPHONE: false, NOTCH: true, TABBAR_WITH_NOTCH_HEIGHT: 83 }],
  ['iPhone SE', false, { IS_NEW_IPHONE: false, NOTCH: false, TABBAR_WITH_NOTCH_HEIGHT: 49 }],
])('%s', (name, hasNotch, expected) => {
  expect(constantsOn({ os: 'ios', name, hasNotch })).toMatchObject(expected);
});

test.each([
  ['POCO', true],
  ['Xiaomi', true],
  ['Redmi Note', false],
])('whether the brand %s is one of Xiaomi’s', (brand, expected) => {
  expect(constantsOn({ brand })?.IS_XIAOMI).toBe(expected);
});

test('a window 667 points high is small, one point more is not', () => {
  expect(constantsOn({ window: { width: 375, height: 667 } })?.IS_SMALL_DEVICE).toBe(true);
  expect(constantsOn({ window: { width: 375, height: 668 } })?.IS_SMALL_DEVICE).toBe(false);
});
