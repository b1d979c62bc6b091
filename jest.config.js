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

const app = {
  displayName: 'app',
  preset: 'jest-expo',
  roots: ['<rootDir>/src'],
  testPathIgnorePatterns: ['\\.phone\\.test\\.'],
  setupFiles: ['<rootDir>/test/setup.ts'],
  resolver: '<rootDir>/test/resolver.js',
  moduleNameMapper: {
    '^@react-native-async-storage/async-storage$':
      '@react-native-async-storage/async-storage/jest/async-storage-mock',
  },
  transformIgnorePatterns: [`/node_modules/(?!(${transformed}))`],
};

/** The app with the files that a phone gets, over stand-ins for what is native. */
const phone = platform => ({
  ...app,
  displayName: platform,
  preset: `jest-expo/${platform}`,
  testMatch: ['**/*.phone.test.ts?(x)'],
  testPathIgnorePatterns: [],
  setupFiles: [...app.setupFiles, '<rootDir>/test/phone/native.ts'],
  resolver: 'react-native-worklets/jest/resolver',
});

module.exports = {
  // A busy machine needs more than the usual five seconds.
  testTimeout: 30_000,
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
