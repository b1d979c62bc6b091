import { FPAY_APP, PAYMENT_METHODS } from '@constants/payments';
import { links } from '@platform/links';
import { getAppUrl } from '@utils/appStores';

/** Whether the chosen method needs the wallet's app and this phone doesn't have it. */
export const isFpayMissing = async (method: string | null) =>
  method === PAYMENT_METHODS.FPAY && !(await links.canOpen(`${FPAY_APP.SCHEME}://`));

export const installFpayApp = () =>
  links.open(getAppUrl({ appId: FPAY_APP.BUNDLE_ID, googlePackageName: FPAY_APP.PACKAGE }));
