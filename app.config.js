const { publishBuildKeys } = require('./config/buildKeys');
const { version } = require('./package.json');

publishBuildKeys();

/** @type {import('expo/config').ExpoConfig} */
module.exports = {
  name: 'Crustova',
  slug: 'crustova',
  scheme: 'crustova',
  version,
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  platforms: ['android', 'ios', 'web'],
  web: { bundler: 'metro', output: 'single' },
};
