import { isIos, type StoreOptions, storeOptions } from '@constants/device';
import { links } from '@platform/links';

const APP_STORE_URL = 'itms-apps://apps.apple.com/app/id';
const GOOGLE_PLAY_URL = 'https://play.google.com/store/apps/details?id=';

/** Returns the address of an app's page in this device's app store. */
export const getAppUrl = ({ appId, googlePackageName }: StoreOptions) =>
  isIos ? APP_STORE_URL + appId : GOOGLE_PLAY_URL + googlePackageName;

/** Opens this app's page in the app store. */
export const goToPlatformStore = () => links.open(getAppUrl(storeOptions));
