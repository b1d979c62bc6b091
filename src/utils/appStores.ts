import { isIos, type StoreOptions, storeOptions } from '@constants/device';
import { links } from '@platform/links';

const APP_STORE_URL = 'itms-apps://apps.apple.com/app/id';
const GOOGLE_PLAY_URL = 'https://play.google.com/store/apps/details?id=';

/** An app's page in this device's app store. */
export const getAppUrl = ({ appId, googlePackageName }: StoreOptions) =>
  isIos ? APP_STORE_URL + appId : GOOGLE_PLAY_URL + googlePackageName;

/** Opens this app's own page there. */
export const goToPlatformStore = () => links.open(getAppUrl(storeOptions));
