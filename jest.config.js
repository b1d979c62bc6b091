/** The app's tests run on React Native's preset, the local backend's on plain Node. */
const transformed = [
  '(jest-)?react-native',
  '@react-native(-community)?',
  '@react-navigation',
  'expo(nent)?',
  '@expo(nent)?/.*',
  '@reduxjs',
  'immer',
  'react-redux',
  'redux(-thunk)?',
  'reselect',
  'standard-navigation',
  'uuid',
].join('|');

// Away from UTC, so that a mix-up of local and universal time shows.
process.env.TZ = 'America/Santiago';

const shared = {
  roots: ['<rootDir>/src'],
  setupFiles: ['<rootDir>/test/setup.ts'],
  setupFilesAfterEnv: ['<rootDir>/test/ofCountry.ts'],
  moduleNameMapper: {
    '^@react-native-async-storage/async-storage$': '<rootDir>/test/deviceStorage.js',
  },
  transformIgnorePatterns: [`/node_modules/(?!(${transformed}))`],
};

const app = {
  ...shared,
  displayName: 'app',
  preset: 'jest-expo',
  testPathIgnorePatterns: ['\\.phone\\.test\\.'],
  resolver: '<rootDir>/test/resolver.js',
};

/** The app with the files that a phone gets, over stand-ins for what is native. */
const phone = platform => ({
  ...shared,
  displayName: platform,
  preset: `jest-expo/${platform}`,
  testMatch: ['**/*.phone.test.ts?(x)'],
  setupFiles: [...shared.setupFiles, '<rootDir>/test/phone/native.ts'],
});

module.exports = {
  // A busy machine needs more than the usual five seconds.
  testTimeout: 30_000,
  // Modules that are loaded anew fill a worker's memory. If that is too much, freeing it takes longer than Jest waits.
  workerIdleMemoryLimit: '700MB',
  projects: [
    app,
    phone('android'),
    phone('ios'),
    {
      displayName: 'backend',
      testEnvironment: 'node',
      roots: ['<rootDir>/backend', '<rootDir>/scripts'],
      transform: { '\\.[jt]sx?$': 'babel-jest' },
    },
  ],
};
