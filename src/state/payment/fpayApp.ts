import { isIos } from '@constants/device';
import { FPAY_APP, PAYMENT_METHODS } from '@constants/payments';
import { links } from '@platform/links';
import { getAppUrl } from '@utils/appStores';

/** Whether the wallet's app is there. Only iPhones tell. */
const isFpayAppInstalled = async () => !isIos || (await links.canOpen(`${FPAY_APP.SCHEME}://`));

/** Whether the chosen method needs the wallet's app, which isn't there. */
export const isFpayMissing = async (method: string | null) =>
  method === PAYMENT_METHODS.FPAY && !(await isFpayAppInstalled());

export const installFpayApp = () =>
  links.open(getAppUrl({ appId: FPAY_APP.BUNDLE_ID, googlePackageName: FPAY_APP.PACKAGE }));
