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

/** Whether an address is one to which a gateway's page returns in the app. */
export const isReturnAddress = (address: string) => {
  const url = parsed(address);
  return url !== null && url.origin === parsed(build.WEB_BASE_URL)?.origin && url.username === '';
};

/** The result that a gateway's page reports. The details come from a job or from the order itself. */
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

/** Reads the result of gateways that return with a token if the customer has paid. */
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
