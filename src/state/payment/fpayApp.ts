import { isIos } from '@constants/device';
import { FPAY_APP, PAYMENT_METHODS } from '@constants/payments';
import { links } from '@platform/links';

/** Whether the chosen method needs the wallet's app, which isn't there. Only iPhones tell. */
export const isFpayMissing = async (method: string | null) =>
  method === PAYMENT_METHODS.FPAY && isIos && !(await links.canOpen(`${FPAY_APP.SCHEME}://`));
