/**
 * The keys of this build. Each one must be written as `process.env.EXPO_PUBLIC_…`, because the bundler replaces that
 * expression by the value.
 */
const text = (value: string | undefined) => value ?? '';
const flag = (value: string | undefined) => value === 'true';

export const build = {
  APP_VERSION: text(process.env.EXPO_PUBLIC_APP_VERSION),
  COUNTRY: text(process.env.EXPO_PUBLIC_COUNTRY),
  COUNTRY_CODE: text(process.env.EXPO_PUBLIC_COUNTRY_CODE),
  PHONE_LENGTH: Number(process.env.EXPO_PUBLIC_PHONE_LENGTH),
  API_BASE_URL: text(process.env.EXPO_PUBLIC_API_BASE_URL),
  WEB_BASE_URL: text(process.env.EXPO_PUBLIC_WEB_BASE_URL),
  DEEP_LINK_HOST: text(process.env.EXPO_PUBLIC_DEEP_LINK_HOST),
  HELP_CENTER_URL: text(process.env.EXPO_PUBLIC_HELP_CENTER_URL),
  CONTACT_FORM_URL: text(process.env.EXPO_PUBLIC_CONTACT_FORM_URL),
  GOOGLE_MAPS_API_KEY: text(process.env.EXPO_PUBLIC_GOOGLE_MAPS_API_KEY),
  GOOGLE_MAPS_API_URL: text(process.env.EXPO_PUBLIC_GOOGLE_MAPS_API_URL),
  USE_PLACES_ADDRESS: flag(process.env.EXPO_PUBLIC_USE_PLACES_ADDRESS),
  STORE_ID: text(process.env.EXPO_PUBLIC_STORE_ID),
  USER_POOL_ID: text(process.env.EXPO_PUBLIC_USER_POOL_ID),
  /** The user directory's address. Only local builds set it; otherwise it follows from the pool's region. */
  USER_POOL_ENDPOINT: text(process.env.EXPO_PUBLIC_USER_POOL_ENDPOINT),
  CLIENT_ID: text(process.env.EXPO_PUBLIC_CLIENT_ID),
  DOMAIN: text(process.env.EXPO_PUBLIC_DOMAIN),
  FACEBOOK_APP_ID: text(process.env.EXPO_PUBLIC_FACEBOOK_APP_ID),
  SENDER_ID: text(process.env.EXPO_PUBLIC_SENDER_ID),
  APPLE_APP_ID: text(process.env.EXPO_PUBLIC_APPLE_APP_ID),
  ENABLE_CRUSTO_POINTS: flag(process.env.EXPO_PUBLIC_ENABLE_CRUSTO_POINTS),
  ENABLE_GF_TIP: flag(process.env.EXPO_PUBLIC_ENABLE_GF_TIP),
  ENABLE_BILL_CARD: flag(process.env.EXPO_PUBLIC_ENABLE_BILL_CARD),
  FPAY_APP_SCHEME: text(process.env.EXPO_PUBLIC_FPAY_APP_SCHEME),
  FPAY_APP_PACKAGE: text(process.env.EXPO_PUBLIC_FPAY_APP_PACKAGE),
  FPAY_APP_BUNDLE_ID: text(process.env.EXPO_PUBLIC_FPAY_APP_BUNDLE_ID),
  FPAY_APP_RETURN_URL: text(process.env.EXPO_PUBLIC_FPAY_APP_RETURN_URL),
  /** The hosts whose links may open the apps of banks and wallets, separated by commas. */
  BANK_LINK_HOSTS: text(process.env.EXPO_PUBLIC_BANK_LINK_HOSTS),
  NEW_RELIC_API_KEY: text(process.env.EXPO_PUBLIC_NEW_RELIC_API_KEY),
  BUGSNAG_API_KEY: text(process.env.EXPO_PUBLIC_BUGSNAG_API_KEY),
  /** The address to which local builds send what would go to outside services, such as analytics. */
  LOCAL_SERVICES_URL: text(process.env.EXPO_PUBLIC_LOCAL_SERVICES_URL),
};
