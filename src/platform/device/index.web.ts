import { Dimensions } from 'react-native';
import { build } from '../build';
import type { Device } from './types';

const { width, height } = Dimensions.get('window');

/** The page's address. It is missing in tests. */
const address: Partial<Location> = globalThis.location ?? {};

/** The browser counts as an Android phone, or as an iPhone if the page's address has `?os=ios`. */
export const device: Device = {
  os: new URLSearchParams(address.search).get('os') === 'ios' ? 'ios' : 'android',
  apiLevel: 34,
  name: 'Browser',
  brand: 'Browser',
  hasNotch: false,
  statusBarHeight: 0,
  window: { width, height },
  appVersion: build.APP_VERSION,
  applicationId: address.hostname ?? '',
  getUserAgent: async () => navigator.userAgent,
};

export type { Device } from './types';
