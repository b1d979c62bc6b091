import { applicationId, nativeApplicationVersion } from 'expo-application';
import Constants from 'expo-constants';
import { brand, modelName, platformApiLevel } from 'expo-device';
import { Dimensions, Platform, StatusBar } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { build } from '../build';
import type { Device } from './types';

/** The height of a plain status bar. A higher one surrounds a notch or a camera. */
const PLAIN_STATUS_BAR = 24;

const IOS_STATUS_BAR = 20;

const { width, height } = Dimensions.get('window');

export const device: Device = {
  os: Platform.OS === 'ios' ? 'ios' : 'android',
  apiLevel: platformApiLevel ?? 0,
  name: modelName ?? '',
  brand: brand ?? '',
  hasNotch: (initialWindowMetrics?.insets.top ?? 0) > PLAIN_STATUS_BAR,
  statusBarHeight: StatusBar.currentHeight ?? IOS_STATUS_BAR,
  window: { width, height },
  appVersion: nativeApplicationVersion ?? build.APP_VERSION,
  applicationId: applicationId ?? '',
  getUserAgent: () => Constants.getWebViewUserAgentAsync(),
};

export type { Device } from './types';
