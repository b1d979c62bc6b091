const { publishBuildKeys } = require('./config/buildKeys');
const { permissionPlugins } = require('./config/permissions');
const { version } = require('./package.json');

const keys = publishBuildKeys();

const green = '#2d5d2a';
const asset = name => `./src/app/assets/app/${name}.png`;

const language = keys.COUNTRY === 'pt' ? 'pt' : 'es';

const isProduction = process.env.ENVIRONMENT === 'production';
const applicationId = `com.crustova.${keys.COUNTRY}${isProduction ? '' : '.test'}`;

// Outside services without a key are left out, so that anybody can create a phone build.
const firebase = keys.SENDER_ID
  ? {
      android: { googleServicesFile: `./config/firebase/${keys.COUNTRY}.json` },
      ios: { googleServicesFile: `./config/firebase/${keys.COUNTRY}.plist` },
      plugins: ['@react-native-firebase/app', '@react-native-firebase/messaging'],
    }
  : { android: {}, ios: {}, plugins: [] };

const facebook = {
  appID: keys.FACEBOOK_APP_ID,
  clientToken: keys.FACEBOOK_CLIENT_TOKEN,
  displayName: 'Crustova',
  isAutoInitEnabled: true,
};

/** @type {import('expo/config').ExpoConfig} */
module.exports = {
  name: 'Crustova',
  slug: 'crustova',
  scheme: 'crustova',
  version,
  orientation: 'portrait',
  platforms: ['android', 'ios', 'web'],
  icon: asset('icon'),
  android: {
    package: applicationId,
    // Only this app opens links that begin with its id; iPhones do so by themselves. Every country's app opens "crustova".
    scheme: applicationId,
    // The template requests more permissions than the app needs.
    blockedPermissions: ['READ_EXTERNAL_STORAGE', 'WRITE_EXTERNAL_STORAGE', 'SYSTEM_ALERT_WINDOW'],
    adaptiveIcon: { foregroundImage: asset('android_foreground'), backgroundColor: green },
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        data: [{ scheme: 'https', host: keys.DEEP_LINK_HOST }],
        category: ['BROWSABLE', 'DEFAULT'],
      },
    ],
    ...(keys.GOOGLE_MAPS_API_KEY && { config: { googleMaps: { apiKey: keys.GOOGLE_MAPS_API_KEY } } }),
    ...firebase.android,
  },
  ios: {
    bundleIdentifier: applicationId,
    supportsTablet: false,
    userInterfaceStyle: 'light',
    associatedDomains: [`applinks:${keys.DEEP_LINK_HOST}`],
    infoPlist: {
      // The system shows its own texts in the app in these languages.
      CFBundleDevelopmentRegion: language,
      CFBundleLocalizations: [language],
      // iPhones only tell whether an app is installed if it is listed here.
      LSApplicationQueriesSchemes: [
        'comgooglemapsurl',
        'whatsapp',
        'fb',
        ...(keys.FPAY_APP_SCHEME ? [keys.FPAY_APP_SCHEME] : []),
      ],
      NSUserActivityTypes: [`${applicationId}.MyTopOrder`],
      ...(keys.BUGSNAG_API_KEY && { bugsnag: { apiKey: keys.BUGSNAG_API_KEY } }),
    },
    ...firebase.ios,
  },
  web: { bundler: 'metro', output: 'single', lang: language, themeColor: green, favicon: asset('favicon') },
  plugins: [
    ['expo-splash-screen', { image: asset('splash'), imageWidth: 160, backgroundColor: '#ffffff' }],
    [
      'expo-notifications',
      {
        icon: asset('notification'),
        color: green,
        mode: isProduction ? 'production' : 'development',
      },
    ],
    ['expo-secure-store', { faceIDPermission: false }],
    'expo-web-browser',
    ...permissionPlugins(language),
    ...firebase.plugins,
    ...(keys.FACEBOOK_APP_ID ? [['react-native-fbsdk-next', facebook]] : []),
    ...(keys.NEW_RELIC_API_KEY ? ['newrelic-react-native-agent'] : []),
    './config/withNativeCode',
  ],
};
