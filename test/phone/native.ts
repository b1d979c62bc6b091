/** Replaces the native modules that an order needs. */
// Replaces the native module that tells swipes from presses.
import 'react-native-gesture-handler/jestSetup';
import { leftOutSdks } from '../../config/outsideSdks';
import { ExpoFetchModule } from './network';

const mockNothing = async () => undefined;

// The build leaves out outside services without a key.
for (const name of leftOutSdks) jest.doMock(name, () => ({}));

// Orders don't need web pages, maps or the date picker.
jest.mock('react-native-webview', () => ({}));
jest.mock('react-native-maps', () => ({}));
jest.mock('@react-native-community/datetimepicker', () => ({}));

// The preset's `Modal` never opens a window, and phones have rules for windows.
jest.mock('react-native/Libraries/Modal/Modal', () =>
  jest.requireActual('react-native/Libraries/Modal/Modal'),
);
jest.mock('react-native/Libraries/Modal/RCTModalHostViewNativeComponent', () => ({
  __esModule: true,
  default: jest.requireActual<typeof import('./window')>('./window').PhoneWindow,
}));

// The phone is always connected.
jest.mock('@react-native-community/netinfo', () =>
  jest.requireActual('@react-native-community/netinfo/jest/netinfo-mock'),
);

// Nothing covers the screen's edges.
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual<{ default: object }>('react-native-safe-area-context/jest/mock').default,
);

// There are no notifications. The package itself would need a dozen native modules.
jest.mock(
  'expo-notifications',
  () =>
    new Proxy(
      { SchedulableTriggerInputTypes: {} },
      { get: (own, name) => Reflect.get(own, name) ?? mockNothing },
    ),
);

Object.assign(globalThis.expo.modules, {
  ExpoFetchModule,
  // The phone has no advertising id, because its owner has refused tracking.
  ExpoApplication: { getIosIdForVendorAsync: mockNothing, getAndroidId: () => null },
  ExpoTrackingTransparency: {
    getAdvertisingId: () => null,
    getPermissionsAsync: async () => ({ status: 'denied' }),
  },
});
