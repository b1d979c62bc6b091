const { publishBuildKeys } = require('./config/buildKeys');
const { version } = require('./package.json');

const keys = publishBuildKeys();

const green = '#2d5d2a';
const asset = name => `./src/app/assets/app/${name}.png`;

const isProduction = process.env.ENVIRONMENT === 'production';
const applicationId = `com.crustova.${keys.COUNTRY}${isProduction ? '' : '.test'}`;

// An outside service without its key is left out, so that anybody can make a phone build.
const hasFirebase = keys.SENDER_ID !== '' && keys.SENDER_ID !== '0';

const firebase = hasFirebase
  ? {
      android: { googleServicesFile: `./config/firebase/${keys.COUNTRY}.json` },
      ios: { googleServicesFile: `./config/firebase/${keys.COUNTRY}.plist` },
      plugins: ['@react-native-firebase/app', '@react-native-firebase/messaging'],
    }
  : { android: {}, ios: {}, plugins: [] };

/** @type {import('expo/config').ExpoConfig} */
module.exports = {
  name: 'Crustova',
  slug: 'crustova',
  scheme: 'crustova',
  version,
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  platforms: ['android', 'ios', 'web'],
  icon: asset('icon'),
  android: {
    package: applicationId,
    adaptiveIcon: { foregroundImage: asset('android_foreground'), backgroundColor: green },
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        data: [{ scheme: 'https', host: keys.DEEP_LINK_HOST }],
        category: ['BROWSABLE', 'DEFAULT'],
      },
    ],
    ...firebase.android,
  },
  ios: {
    bundleIdentifier: applicationId,
    supportsTablet: false,
    associatedDomains: [`applinks:${keys.DEEP_LINK_HOST}`],
    infoPlist: {
      ...(keys.BUGSNAG_API_KEY && { bugsnag: { apiKey: keys.BUGSNAG_API_KEY } }),
    },
    ...firebase.ios,
  },
  web: { bundler: 'metro', output: 'single', favicon: asset('favicon') },
  plugins: [
    ['expo-splash-screen', { image: asset('splash'), imageWidth: 160, backgroundColor: '#ffffff' }],
    ['expo-notifications', { icon: asset('notification'), color: green }],
    'expo-secure-store',
    'expo-web-browser',
    ...firebase.plugins,
    ...(keys.BUGSNAG_API_KEY ? ['./config/withCrashReports'] : []),
  ],
};
