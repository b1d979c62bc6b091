import { PAYMENT_ACTIONS } from '@constants/payments';
import { build } from '@platform/build';
import { getQueryParams, getUrlPath } from '@utils/urls';

const parsed = (address: string) => {
  try {
    return new URL(address);
  } catch {
    return null;
  }
};

/** Whether an address is one of those with which outside pages come back to the app. */
export const isReturnAddress = (address: string) => {
  const url = parsed(address);
  return url !== null && url.origin === parsed(build.WEB_BASE_URL)?.origin && url.username === '';
};

/** How a gateway's page has ended: a job or the order itself tells the rest. */
export type PageEnd =
  | { end: 'job'; token: string }
  | { end: 'order' }
  | { end: 'cancelled' }
  | { end: 'failed' };

const text = (value: unknown) => (typeof value === 'string' ? value : '');

const firstWord = (address: string) => getUrlPath(address)[0] ?? '';

const notPaid = (address: string): PageEnd => ({
  end: firstWord(address) === PAYMENT_ACTIONS.EXCEPTION ? 'failed' : 'cancelled',
});

/** Of the gateways that give a token to those who have paid. */
export const readTokenReturn = (address: string): PageEnd => {
  const token = text(getQueryParams(address).token);
  return token ? { end: 'job', token } : { end: 'cancelled' };
};

export const readSodexoReturn = (address: string): PageEnd => {
  const { referenceId, orderId } = getQueryParams(address);
  return text(referenceId) && text(orderId) ? { end: 'order' } : notPaid(address);
};

export const readIngenicoReturn = (address: string): PageEnd =>
  firstWord(address) === PAYMENT_ACTIONS.ACCEPT ? { end: 'order' } : notPaid(address);
