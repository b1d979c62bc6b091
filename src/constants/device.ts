import { build } from '@platform/build';
import { device } from '@platform/device';
import { Platform } from 'react-native';

/** The device's operating system. */
export const OS = device.os;
export const isAndroid = OS === 'android';
export const isIos = OS === 'ios';

/** Whether this is a phone's app. A browser's page isn't, unless it is a local build, which stands in for one. */
export const isPhoneApp = () => Platform.OS !== 'web' || build.LOCAL_SERVICES_URL !== '';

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

export const STATUS_BAR_HEIGHT = device.statusBarHeight;
/**
 * Whether the system alone draws the status bar, so that the app can't show anything behind it. Old Android phones do
 * that.
 */
export const STATUS_BAR_IS_FIXED = isAndroid && device.apiLevel < 21;
export const ACTION_BAR_HEIGHT = STATUS_BAR_IS_FIXED ? 74 : 64;

export const TABBAR_HEIGHT = isIos ? 49 : 54;
export const TABBAR_WITH_NOTCH_HEIGHT = TABBAR_HEIGHT + (isIos && NOTCH ? 34 : 0);

export const WINDOW_WIDTH = device.window.width;
export const WINDOW_HEIGHT = device.window.height;
export const IS_SMALL_DEVICE = WINDOW_HEIGHT <= 667;
/** The window's height without the system's bars. */
export const VIEWPORT_HEIGHT =
  WINDOW_HEIGHT - TABBAR_HEIGHT - ACTION_BAR_HEIGHT - (STATUS_BAR_IS_FIXED ? STATUS_BAR_HEIGHT : 0);

export const DEFAULT_SPACING = 16;

/** The app's states, as the system names them. */
export const ACTIVE = 'active';
export const BACKGROUND = 'background';

export const VERSION = device.appVersion;
export const BUNDLE_ID = device.applicationId;
export const { APPLE_APP_ID } = build;

/** The ids of an app in the two app stores. */
export interface StoreOptions {
  appId: string;
  googlePackageName: string;
}

export const storeOptions: StoreOptions = { appId: APPLE_APP_ID, googlePackageName: BUNDLE_ID };

/** The browser's identification, which some outside pages and payments require. */
export const USER_AGENT =
  'Mozilla/5.0 (iPhone; CPU iPhone OS 13_5 like Mac OS X) AppleWebKit/605.1.15 (KHTML, like Gecko) CriOS/83.0.4103.88 Mobile/15E148 Safari/604.1';

/** The time in which a second press of a button counts as a slip, in milliseconds. */
export const DOUBLE_PRESS = 1000;
