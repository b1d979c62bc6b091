const { buildKeys } = require('./buildKeys');

/** The packages of each outside service, by the build key that the service needs. */
const packages = {
  SENDER_ID: [
    '@react-native-firebase/app',
    '@react-native-firebase/analytics',
    '@react-native-firebase/in-app-messaging',
    '@react-native-firebase/messaging',
    '@react-native-firebase/remote-config',
  ],
  FACEBOOK_APP_ID: ['react-native-fbsdk-next'],
  BUGSNAG_API_KEY: ['@bugsnag/react-native'],
  NEW_RELIC_API_KEY: ['newrelic-react-native-agent'],
};

const keys = buildKeys();

/**
 * The packages that this build leaves out because their key is missing. Some of them would end the app at its start.
 * Facebook's would even start by itself on iOS, which `package.json` prevents in all builds.
 */
exports.leftOutSdks = Object.entries(packages).flatMap(([key, names]) => (keys[key] ? [] : names));
