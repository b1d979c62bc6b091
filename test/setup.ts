import { publishBuildKeys } from '../config/buildKeys';

publishBuildKeys();

// Tests don't render into a browser's page, so nothing can have the focus.
jest.mock('../src/platform/focus', () => ({ moveFocusTo: () => undefined }));

// Screens are stacked by a library that still uses what React Native is about to remove.
jest.mock('react-native/Libraries/Utilities/warnOnce', () => {
  const { default: warnOnce } = jest.requireActual<{ default: (key: string, message: string) => void }>(
    'react-native/Libraries/Utilities/warnOnce',
  );
  return {
    __esModule: true,
    default: (key: string, message: string) => {
      if (key !== 'interaction-manager-deprecated') warnOnce(key, message);
    },
  };
});

// Newer versions of Node have a `navigator`. The sign-in's library then takes them for an unknown browser, and chooses
// arithmetic that takes many times as long.
Reflect.deleteProperty(globalThis, 'navigator');
