import { build } from '@constants/build';
import { Dimensions } from 'react-native';
import type { Device } from './types';

const { width, height } = Dimensions.get('window');

/** The browser counts as an Android phone, or as an iPhone with `?os=ios` in the address. */
export const device: Device = {
  os: new URLSearchParams(window.location.search).get('os') === 'ios' ? 'ios' : 'android',
  apiLevel: 34,
  name: 'Browser',
  brand: 'Browser',
  hasNotch: false,
  statusBarHeight: 0,
  window: { width, height },
  appVersion: build.APP_VERSION,
  applicationId: window.location.hostname,
};

export type { Device } from './types';
