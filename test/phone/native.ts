/** Stands in for what the app finds below its own code on a phone, as far as an order needs it. */
// Fingers: what tells swipes from presses.
import 'react-native-gesture-handler/jestSetup';
import { leftOutSdks } from '../../config/outsideSdks';
import { ExpoFetchModule } from './network';

const mockNothing = async () => undefined;

// Outside services whose keys this build lacks are left out of it.
for (const name of leftOutSdks) jest.doMock(name, () => ({}));

// Web pages, maps and the choice of a date: no order needs them.
jest.mock('react-native-webview', () => ({}));
jest.mock('react-native-maps', () => ({}));
jest.mock('@react-native-community/datetimepicker', () => ({}));

// Windows: the preset's own `Modal` opens none, and phones have rules for them.
jest.mock('react-native/Libraries/Modal/Modal', () =>
  jest.requireActual('react-native/Libraries/Modal/Modal'),
);
jest.mock('react-native/Libraries/Modal/RCTModalHostViewNativeComponent', () => ({
  __esModule: true,
  default: jest.requireActual<typeof import('./window')>('./window').PhoneWindow,
}));

// The connection: there is one.
jest.mock('@react-native-community/netinfo', () =>
  jest.requireActual('@react-native-community/netinfo/jest/netinfo-mock'),
);

// The screen: nothing covers its edges.
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual<{ default: object }>('react-native-safe-area-context/jest/mock').default,
);

// Notifications: none come, and none show. The package itself would want a dozen native modules.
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
  // The phone's ids: its owner doesn't want to be followed.
  ExpoApplication: { getIosIdForVendorAsync: mockNothing, getAndroidId: () => null },
  ExpoTrackingTransparency: {
    getAdvertisingId: () => null,
    getPermissionsAsync: async () => ({ status: 'denied' }),
  },
});
