import { build } from '@platform/build';
import { device } from '@platform/device';

/** What kind of device the app runs on. Read once, at start: rotating or resizing changes nothing here. */
export const OS = device.os;
export const isAndroid = OS === 'android';
export const isIos = OS === 'ios';

const NEW_IPHONES = ['iPhone 12', 'iPhone 13', 'iPhone 14', 'iPhone 15'];
export const IS_NEW_IPHONE =
  NEW_IPHONES.some(model => device.name.includes(model)) && !device.name.includes('mini');
export const NOTCH = device.hasNotch || IS_NEW_IPHONE;

const XIAOMI_BRANDS = [
  'm2002j9g',
  'm2004j19c',
  'm2007j20cg',
  'mi',
  'mix',
  'poco',
  'pocophone',
  'redmi',
  'xiaomi',
];
export const IS_XIAOMI = XIAOMI_BRANDS.includes(device.brand.toLowerCase());

export const TABBAR_HEIGHT = isIos ? 49 : 54;
export const TABBAR_WITH_NOTCH_HEIGHT = TABBAR_HEIGHT + (isIos && NOTCH ? 34 : 0);

export const WINDOW_WIDTH = device.window.width;
export const WINDOW_HEIGHT = device.window.height;
export const IS_SMALL_DEVICE = WINDOW_HEIGHT <= 667;

/** The app's states, as the system names them. */
export const ACTIVE = 'active';
export const BACKGROUND = 'background';

export const VERSION = device.appVersion;
export const BUNDLE_ID = device.applicationId;
export const { APPLE_APP_ID } = build;

/** Of a browser, for outside pages and payments that ask for one. */
export const USER_AGENT =
  'Mozilla/5.0 (iPhone; CPU iPhone OS 13_5 like Mac OS X) AppleWebKit/605.1.15 (KHTML, like Gecko) CriOS/83.0.4103.88 Mobile/15E148 Safari/604.1';
