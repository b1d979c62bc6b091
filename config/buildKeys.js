/**
 * The build keys of one country in one environment. An environment variable of the same name wins over
 * the files beside this one. The app reads them as `EXPO_PUBLIC_*` (see src/platform/build.ts).
 */
const fs = require('node:fs');
const path = require('node:path');
const countries = require('./countries.json');
const environments = require('./environments.json');
const { version } = require('../package.json');

const KEYS = [
  'COUNTRY',
  'COUNTRY_CODE',
  'PHONE_LENGTH',
  'API_BASE_URL',
  'WEB_BASE_URL',
  'DEEP_LINK_HOST',
  'HELP_CENTER_URL',
  'CONTACT_FORM_URL',
  'GOOGLE_MAPS_API_KEY',
  'GOOGLE_MAPS_API_URL',
  'USE_PLACES_ADDRESS',
  'STORE_ID',
  'USER_POOL_ID',
  'USER_POOL_ENDPOINT',
  'CLIENT_ID',
  'DOMAIN',
  'SENDER_ID',
  'FACEBOOK_APP_ID',
  'FACEBOOK_CLIENT_TOKEN',
  'APPLE_APP_ID',
  'ENABLE_CRUSTO_POINTS',
  'ENABLE_GF_TIP',
  'ENABLE_BILL_CARD',
  'FPAY_APP_SCHEME',
  'FPAY_APP_PACKAGE',
  'FPAY_APP_BUNDLE_ID',
  'FPAY_APP_RETURN_URL',
  'BANK_LINK_HOSTS',
  'NEW_RELIC_API_KEY',
  'BUGSNAG_API_KEY',
  'HUAWEI_APP_ID',
  'HUAWEI_API_KEY',
  'LOCAL_SERVICES_URL',
  'APP_VERSION',
];

/** The keys without which nobody could order. */
const NEEDED_KEYS = [
  'API_BASE_URL',
  'WEB_BASE_URL',
  'GOOGLE_MAPS_API_URL',
  'GOOGLE_MAPS_API_KEY',
  'USER_POOL_ID',
  'CLIENT_ID',
  'DOMAIN',
];

/** The keys that are easily entered wrong, with their form and an example. */
const FORMS = [
  ['USER_POOL_ID', /^[\w-]+_\w+$/, 'eu-west-1_Ab12Cd34E'],
  ['DOMAIN', /^(?!https?:)/, 'login.example.com'],
];

/**
 * @param {Record<string, string | undefined>} env
 * @returns {Record<string, string>}
 */
function buildKeys(env = process.env) {
  const country = env.COUNTRY ?? 'cl';
  const environment = env.ENVIRONMENT ?? 'local';
  if (!(country in countries)) {
    throw new Error(`COUNTRY is "${country}"; it must be one of ${Object.keys(countries).join(', ')}.`);
  }
  if (!(environment in environments)) {
    throw new Error(
      `ENVIRONMENT is "${environment}"; it must be one of ${Object.keys(environments).join(', ')}.`,
    );
  }
  const backendPort = env.BACKEND_PORT ?? '4010';
  const places = {
    country,
    Country: country[0].toUpperCase() + country.slice(1),
    BACKEND_HOST: env.BACKEND_HOST ?? 'localhost',
    BACKEND_PORT: backendPort,
    WEB_PORT: env.WEB_PORT ?? String(Number(backendPort) + 1),
  };
  const files = {
    ...environments[environment],
    ...countries[country],
    COUNTRY: country,
    APP_VERSION: version,
  };
  const entries = KEYS.map(key => {
    const value = env[key] ?? files[key] ?? '';
    return [key, value.replace(/\{(\w+)\}/g, (_, place) => places[place] ?? '')];
  });
  const keys = Object.fromEntries(entries);
  const missing = NEEDED_KEYS.filter(key => keys[key] === '');
  if (missing.length > 0) throw new Error(`A build for ${environment} needs ${missing.join(', ')}.`);
  for (const [key, form, example] of FORMS) {
    if (!form.test(keys[key])) throw new Error(`${key} is "${keys[key]}"; it must look like "${example}".`);
  }
  return keys;
}

/**
 * Hands the keys to the bundler, which puts `EXPO_PUBLIC_*` variables into the app's code.
 * @param {Record<string, string | undefined>} env
 */
function publishBuildKeys(env = process.env) {
  const keys = buildKeys(env);
  for (const [key, value] of Object.entries(keys)) env[`EXPO_PUBLIC_${key}`] = value;
  return keys;
}

/** The file in a native project that contains the keys with which it was created. */
const KEPT_KEYS = 'buildKeys.json';

/**
 * Xcode and Android Studio know nothing of the variables that a native project was made with. Without them the app of
 * one country would get the texts and the backend of another.
 * @param {string} platform
 * @param {Record<string, string>} keys
 */
function checkNativeProject(platform, keys) {
  const file = path.join(__dirname, '..', platform, KEPT_KEYS);
  if (!fs.existsSync(file)) return;
  const kept = JSON.parse(fs.readFileSync(file, 'utf8'));
  const others = Object.keys(keys).filter(key => keys[key] !== kept[key]);
  if (others.length === 0) return;
  throw new Error(
    `The project in ${platform}/ was made for COUNTRY=${kept.COUNTRY}, with another ${others.join(', ')}. ` +
      'Build it with the variables that it was made with, or make it anew: npx expo prebuild --clean',
  );
}

module.exports = { buildKeys, publishBuildKeys, KEPT_KEYS, checkNativeProject };
