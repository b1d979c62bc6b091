import { type ExternalError, externalErrors, type PaymentStatus } from '../../../wire/orders';
import type { IngenicoReturns } from '../../../wire/payments';
import type { Country } from '../../../wire/sets';
import type { Payment } from '../../state/orders';

/** The buttons of a gateway's page. A refusal by the bank has its reason as a name. */
export const ends = ['paid', 'refused', 'given_up', 'broken', ...externalErrors] as const;

type End = (typeof ends)[number];

interface Result {
  status: PaymentStatus;
  error: ExternalError | null;
}

export function resultOf(end: End): Result {
  switch (end) {
    case 'paid':
      return { status: 'completed', error: null };
    case 'given_up':
      return { status: 'cancelled', error: null };
    case 'refused':
    case 'broken':
      return { status: 'failed', error: null };
    default:
      return { status: 'unauthorized', error: end };
  }
}

function withQuery(address: string, query: Record<string, string>) {
  const url = new URL(address);
  for (const [name, value] of Object.entries(query)) url.searchParams.set(name, value);
  return url.href;
}

function ingenicoReturn(end: End, { id, order_id }: Payment, returns: IngenicoReturns, cardNumber: string) {
  if (end === 'given_up') return returns.cancel_url;
  if (end === 'refused') return returns.decline_url;
  if (end === 'broken') return returns.exception_url;
  return withQuery(returns.accept_url, {
    orderID: String(order_id),
    PAYID: id,
    BRAND: 'VISA',
    CARDNO: `XXXXXXXXXXXX${cardNumber.slice(-4)}`,
    ALIAS: id.replaceAll('-', '%2D'),
  });
}

function sodexoReturn(end: End, { id, order_id }: Payment, webOrigin: string) {
  if (end === 'given_up') return `${webOrigin}/cancel`;
  if (end === 'broken') return `${webOrigin}/exception`;
  return withQuery(`${webOrigin}/sodexo`, { referenceId: id, orderId: String(order_id) });
}

interface Way {
  country: Country;
  webOrigin: string;
  cardNumber: string;
  /** Starts a job whose result is the payment's. */
  startJob(): string;
}

function addressOf(end: End, payment: Payment, { webOrigin, cardNumber, startJob }: Way) {
  if (payment.returns) return ingenicoReturn(end, payment, payment.returns, cardNumber);
  if (payment.gateway === 'sodexo') return sodexoReturn(end, payment, webOrigin);
  return end === 'given_up' ? `${webOrigin}/cancelled` : withQuery(`${webOrigin}/pay`, { token: startJob() });
}

/** Returns the address to which the browser goes after a payment. The app recognises the first such address. */
export function returnAddress(end: End, payment: Payment, way: Way) {
  const address = addressOf(end, payment, way);
  return way.country === 'pt' ? withQuery(address, { lang: 'pt' }) : address;
}
